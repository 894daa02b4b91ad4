import { StyleSheet, View } from 'react-native';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';

export interface SummaryRow {
  label: string;
  value: string | undefined;
  /** What shows for an absent or empty value; without it such a row is left out. */
  otherwise?: string;
  /** A long value stands under its label. */
  isLong?: boolean;
}

interface SummaryRowsProps {
  /** `condition && row` leaves a row out. */
  rows: readonly (SummaryRow | false | undefined)[];
  /** How much of the width the labels take. */
  labelShare?: number;
}

/** Answers beside their questions, with a rule between the rows. */
export function SummaryRows({ rows, labelShare = 0.5 }: SummaryRowsProps) {
  const shown = rows.filter((row): row is SummaryRow => !!row && (row.value || row.otherwise) !== undefined);
  return (
    <View role="list">
      {shown.map(({ label, value, otherwise = '', isLong }, index) => (
        <View key={index} role="listitem" style={[styles.row, !isLong && styles.sideBySide, index > 0 && styles.ruled]}>
          <Copy text={label} fontWeight="700" style={!isLong && share(labelShare)} />
          <Copy text={value || otherwise} style={!isLong && share(1 - labelShare)} />
        </View>
      ))}
    </View>
  );
}

const share = (part: number) => ({ flex: part * 100, maxWidth: '100%' }) as const;

const styles = StyleSheet.create({
  row: { marginHorizontal: 10, paddingHorizontal: 6, paddingVertical: 12, rowGap: 6, columnGap: 12 },
  /** Wraps, or a long word would push the value out of sight. */
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap' },
  ruled: { borderTopWidth: 1, borderTopColor: VLColors.neutralCool2 },
});
