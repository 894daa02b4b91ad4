import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useTheme } from '../../../vostrell_ui/theme/theme';

/** A thin bar that runs for as long as it is shown. */
export function LinearProgress({ label }: { label: string }) {
  const { primary, surface } = useTheme();
  const [run] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(run, { toValue: 1, duration: 1500, easing: Easing.linear, useNativeDriver: false }),
    );
    loop.start();
    return () => loop.stop();
  }, [run]);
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
