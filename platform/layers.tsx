import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What lies beneath an open overlay; out of reach, for screen readers too. */
export const Beneath = ({ covered, children }: { covered: boolean; children: ReactNode }) => (
  <View style={styles.fill} aria-hidden={covered}>
    {children}
  </View>
);

/** What stands above the pages and takes every touch. */
export const Above = ({ covered, children }: { covered: boolean; onEscape(): void; children: ReactNode }) => (
  <View style={StyleSheet.absoluteFill} aria-hidden={covered} accessibilityViewIsModal={!covered}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
