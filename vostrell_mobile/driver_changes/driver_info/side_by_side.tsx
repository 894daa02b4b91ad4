import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTextScale } from '../../../platform/screen/fonts';

/** Fields that share a row, as long as each has the width that keeps its caption in one line. */
export function SideBySide({ width = 150, children }: { width?: number; children: ReactNode }) {
  const share = { flexGrow: 1, flexBasis: width * useTextScale() };
  return (
    <View style={styles.row}>
      {Children.map(children, child => (
        <View style={share}>{child}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 } });
