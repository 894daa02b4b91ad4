import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { showOverlay } from '../../base/overlay';
import { Icon } from '../icons';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';

interface ConfirmationModalProps {
  /** The diameter of the mark. */
  size: number;
  color?: string;
}

/** The sign of success: a check mark is drawn in a circle. */
export function ConfirmationModal({ size, color = VLColors.green }: ConfirmationModalProps) {
  const [drawn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const drawing = Animated.timing(drawn, { toValue: 1, duration: 700, useNativeDriver: false });
    drawing.start();
    return () => drawing.stop();
  }, [drawn]);
  const moveRight = drawn.interpolate({ inputRange: [0, 1], outputRange: [0, size] });
  const grow = drawn.interpolate({ inputRange: [0, 1], outputRange: [0.45, 1.35] });
  return (
    <View style={styles.area} role="status">
      <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2, borderColor: color }]}>
        <Icon name="check" size={size - 100} color={color} />
        <Animated.View style={[StyleSheet.absoluteFill, styles.cover, { transform: [{ translateX: moveRight }] }]} />
      </View>
      <Animated.View style={{ transform: [{ scale: grow }] }}>
        <Copy text="Success!" color={color} fontSize={20} fontWeight="500" />
      </Animated.View>
    </View>
  );
}

/** Fills the screen with the sign of success for two seconds, and tells whether it still stood then. */
export async function showSuccess({ size = 250, color }: Partial<ConfirmationModalProps> = {}): Promise<boolean> {
  const close = showOverlay(<ConfirmationModal size={size} color={color} />, { at: 'full' });
  await new Promise(resolve => setTimeout(resolve, 2000));
  return close();
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: VLColors.white },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, overflow: 'hidden' },
  cover: { backgroundColor: VLColors.white },
});
