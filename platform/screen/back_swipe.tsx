import { type ReactNode, useState } from 'react';
import { PanResponder, Platform, StyleSheet, View } from 'react-native';

const edgeWidth = 30;

interface BackSwipeProps {
  /** Leaves alone what begins elsewhere, such as the move of a map. */
  fromEdge?: boolean;
  onSwipe(): void;
  children: ReactNode;
}

/**
 * iPhones have no Back key, and their own swipe is off on a page that guards Back or has a drag control. This one takes
 * its place, and cannot take the knob's drag.
 */
export function BackSwipe({ fromEdge = false, onSwipe, children }: BackSwipeProps) {
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { moveX, dx, dy }) =>
        Platform.OS === 'ios' && dx > 30 && dx > 2 * Math.abs(dy) && (!fromEdge || moveX - dx < edgeWidth),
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
