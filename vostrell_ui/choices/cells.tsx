import { Children, type ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useTextScale } from '../../platform/screen/fonts';
import { VLColors } from '../theme/colors';

/**
 * Choices side by side, as many as have room; with `gridColumns` in a grid, with thin lines between the cells once it
 * has a second row. On a small phone, or with large letters, two columns have room.
 */
export function Cells({ gridColumns, children }: { gridColumns?: number; children: ReactNode }) {
  const cells = Children.toArray(children);
  const textScale = useTextScale();
  const mostColumns = useWindowDimensions().width / textScale < 350 ? 2 : Infinity;
  if (!gridColumns) {
    return (
      <View style={[styles.row, styles.wrapped]}>
        {cells.map((cell, index) => (
          <View key={index} style={[styles.share, { flexBasis: 64 * textScale }]}>
            {cell}
          </View>
        ))}
      </View>
    );
  }
  const columns = Math.min(gridColumns, mostColumns, cells.length);
  const rows = Math.ceil(cells.length / columns);
  return Array.from({ length: rows }, (_, row) => (
    <View key={row} style={styles.row}>
      {Array.from({ length: columns }, (_, column) => {
        const cell = cells[row * columns + column];
        return (
          <View
            key={column}
            style={[
              styles.cell,
              cell !== undefined && column < columns - 1 && rows > 1 && styles.lineRight,
              cell !== undefined && row < rows - 1 && styles.lineBelow,
            ]}
          >
            {cell}
          </View>
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrapped: { flexWrap: 'wrap', rowGap: 20 },
  share: { flexGrow: 1, paddingHorizontal: 5 },
  cell: { flex: 1, paddingHorizontal: 2, paddingVertical: 20, borderColor: VLColors.neutralCool2 },
  lineRight: { borderRightWidth: 1 },
  lineBelow: { borderBottomWidth: 1 },
});
