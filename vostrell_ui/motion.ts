import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** A value that moves to its target whenever that changes, from where it stands. */
export function useMotion(target: number, duration: number, easing = Easing.linear): Animated.Value {
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => {
    Animated.timing(value, { toValue: target, duration, easing, useNativeDriver: false }).start();
  }, [value, target, duration, easing]);
  return value;
}

interface Run {
  duration: number;
  easing?: (part: number) => number;
  /** Starts again and again. */
  isEndless?: boolean;
}

/** A value that runs from 0 to 1 from the first drawing on. */
export function useRun({ duration, easing = Easing.linear, isEndless = false }: Run): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const once = Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver: false });
    const run = isEndless ? Animated.loop(once) : once;
    run.start();
    return () => run.stop();
  }, [value, duration, easing, isEndless]);
  return value;
}
