import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HelperText } from '../../../vostrell_ui/text/text';

/** An element, and what is special about it here. */
export const Example = ({ of, children }: { of: string; children: ReactNode }) => (
  <View style={styles.example}>
    <HelperText text={of} />
    {children}
  </View>
);

const styles = StyleSheet.create({ example: { gap: 12 } });
