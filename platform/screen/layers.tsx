import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

/** What lies beneath an open overlay; out of reach, for screen readers too. */
export const Beneath = ({ covered, children }: { covered: boolean; children: ReactNode }) => (
  <View style={styles.fill} aria-hidden={covered}>
    {children}
  </View>
);

/** What stands above the pages and takes every touch. The keyboard of the page beneath would cover it. */
export function Above({ covered, onEscape, children }: { covered: boolean; onEscape(): void; children: ReactNode }) {
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View
      style={StyleSheet.absoluteFill}
      aria-hidden={covered}
      accessibilityViewIsModal={!covered}
      onAccessibilityEscape={onEscape}
    >
      {children}
    </View>
  );
}

/** Phones keep it by themselves. */
export const useKeptFocus = (_isOpen: boolean) => {};

const styles = StyleSheet.create({ fill: { flex: 1 } });
