/*
 * Plays keyframes by driving one number from 0 to 1 and interpolating each style value from it.
 * The effect starts and stops that number, while rendering turns the frames into interpolations
 * over the same stops. Both get the positions of the frames from partsOf, so the keys must stand
 * in ascending order.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, type ViewStyle } from 'react-native';
import type { MovingProps } from './moving_props';

/** Moves, but not for customers who want less motion. */
export function Moving({ keyframes, duration, delay, easing, once, isPaused, style, children }: MovingProps) {
  const [round] = useState(() => new Animated.Value(0));
  const wantsLessMotion = useWantsLessMotion();
  const frames = Object.values(keyframes);
  // Joined into one text because the effect compares its dependencies by identity: a new keyframes
  // object with the same stops does not restart the motion.
  const stops = Object.keys(keyframes).join();

  useEffect(() => {
    if (isPaused || wantsLessMotion) return;
    const ease = easing === 'ease-in-out' ? easedBetween(partsOf(stops)) : Easing.linear;
    const run = Animated.timing(round, { toValue: 1, duration, easing: ease, useNativeDriver: true });
    const motion = once ? run : Animated.loop(run);
    const start = setTimeout(() => motion.start(), delay);
    return () => {
      clearTimeout(start);
      motion.stop();
    };
  }, [round, stops, duration, delay, easing, once, isPaused, wantsLessMotion]);

  /** The first frame's style, each of its values on its way through those of the other frames. */
  const moving = (values: any[]): any => {
    const [first] = values;
    if (typeof first !== 'object') return round.interpolate({ inputRange: partsOf(stops), outputRange: values });
    // A transform is a list of objects, so the recursion goes through its indices and names down
    // to plain values.
    const entries = Object.keys(first).map(key => [key, moving(values.map(value => value[key]))]);
    return Array.isArray(first) ? entries.map(([, value]) => value) : Object.fromEntries(entries);
  };
  return <Animated.View style={[style, !wantsLessMotion && (moving(frames) as ViewStyle)]}>{children}</Animated.View>;
}

/** Where the frames stand in a round, from 0 to 1. */
const partsOf = (stops: string) => stops.split(',').map(stop => ({ from: 0, to: 1 })[stop] ?? parseFloat(stop) / 100);

/** Slows down at every frame. */
const easedBetween = (parts: number[]) => (time: number) => {
  // With stops 0, 0.5 and 1, a time of 0.6 gives next = 2, start 0.5 and length 0.5: the ease gets
  // 0.2.
  const next = parts.findIndex(part => part > time);
  // At time 1 no later stop is found (-1), and before the first stop next is 0; neither lies
  // between two frames.
  if (next < 1) return time;
  const [start, length] = [parts[next - 1], parts[next] - parts[next - 1]];
  return start + length * Easing.inOut(Easing.ease)((time - start) / length);
};

function useWantsLessMotion() {
  const [wants, setWants] = useState(false);
  useEffect(() => void AccessibilityInfo.isReduceMotionEnabled().then(isOn => isOn && setWants(true)), []);
  return wants;
}
