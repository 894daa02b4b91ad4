/*
 * Plays a success animation over the whole screen and reports how it ended. `showSuccess` opens
 * `ConfirmationModal` in an overlay, and either its timer or the closing of the overlay settles
 * the promise, whichever comes first.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { showOverlay } from '../../base/overlay';
import { Icon } from '../icons';
import { useRun } from '../motion';
import { useSpoken } from '../notices/spoken';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';

/**
 * `size` has to be above 100, because the check mark is drawn 100 smaller than the circle: 150 in
 * one of 250.
 */
interface ConfirmationModalProps {
  /** The diameter of the mark. */
  size: number;
  color?: string;
}

const message = 'Success!';
const easeInOut = Easing.inOut(Easing.ease);

/** The sign of success: a check mark is drawn in a circle. */
export function ConfirmationModal({ size, color = VLColors.green }: ConfirmationModalProps) {
  useSpoken(message);
  const drawn = useRun({ duration: 700, easing: easeInOut });
  // The check mark is there from the start under a white cover, which slides out to the right by
  // one diameter. The circle clips the cover, so the mark appears from left to right.
  const moveRight = drawn.interpolate({ inputRange: [0, 1], outputRange: [0, size] });
  const grow = drawn.interpolate({ inputRange: [0, 1], outputRange: [0.45, 1.35] });
  return (
    <View style={styles.area} role="status">
      <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2, borderColor: color }]}>
        <Icon name="check" size={size - 100} color={color} />
        <Animated.View style={[StyleSheet.absoluteFill, styles.cover, { transform: [{ translateX: moveRight }] }]} />
      </View>
      <Animated.View style={{ transform: [{ scale: grow }] }}>
        <Copy text={message} color={color} fontSize={20} fontWeight="500" />
      </Animated.View>
    </View>
  );
}

/** Fills the screen with the sign of success for a moment, and tells whether it still stood then. */
export const showSuccess = ({ color, seconds = 2 }: { color?: string; seconds?: number } = {}) =>
  new Promise<boolean>(resolve => {
    const timer = setTimeout(() => {
      // Has to come before `close()`: a promise settles only once, so the `resolve(false)` of
      // `onClose` can then change nothing.
      resolve(true);
      close();
    }, 1000 * seconds);
    const onClose = () => {
      // Otherwise the timer would still fire and call `close` on an overlay that is already gone.
      clearTimeout(timer);
      resolve(false);
    };
    const close = showOverlay(<ConfirmationModal size={250} color={color} />, { at: 'full', onClose });
  });

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: VLColors.white },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, overflow: 'hidden' },
  cover: { backgroundColor: VLColors.white },
});
