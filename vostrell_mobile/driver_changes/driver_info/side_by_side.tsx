import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Fields that share a row. */
export const SideBySide = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    {Children.map(children, child => (
      <View style={styles.share}>{child}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 20 }, share: { flex: 1 } });
