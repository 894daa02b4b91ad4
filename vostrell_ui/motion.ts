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
