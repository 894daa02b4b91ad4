import { type ReactNode, useState } from 'react';
import { PanResponder, Platform, StyleSheet, View } from 'react-native';

/** iPhones have no Back key, and their own swipe is off on a page that guards Back. This one takes its place. */
export function BackSwipe({ onSwipe, children }: { onSwipe(): void; children: ReactNode }) {
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Platform.OS === 'ios' && dx > 30 && dx > 2 * Math.abs(dy),
      onPanResponderRelease: (_, { vx }) => vx > 0 && onSwipe(),
    }),
  );
  return (
    <View style={styles.fill} {...panHandlers}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
