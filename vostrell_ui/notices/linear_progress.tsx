/*
 * Draws a bar that tells nothing of how far the work is: a block crosses a clipped track every 1.5
 * seconds.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useRun } from '../motion';
import { useTheme } from '../theme/theme';

/** A thin bar that runs for as long as it is shown. */
export function LinearProgress({ label }: { label: string }) {
  const { primary, surface } = useTheme();
  const run = useRun({ duration: 1500, isEndless: true });
  // The block is 40% wide, so it starts and ends just out of sight, which hides the jump back;
  // halfway it stands at 30%.
  const left = run.interpolate({ inputRange: [0, 1], outputRange: ['-40%', '100%'] });
  return (
    <View role="progressbar" aria-label={label} accessible style={[styles.track, { backgroundColor: surface }]}>
      <Animated.View style={[styles.bar, { backgroundColor: primary, left }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flex: 1, height: 4, overflow: 'hidden' },
  bar: { position: 'absolute', width: '40%', height: '100%' },
});
