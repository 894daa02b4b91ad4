/*
 * Hands the keyframes to Reanimated as a CSS animation, or leaves them out where less motion is
 * wanted.
 */
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import type { MovingProps } from './moving_props';

/** Moves, but not for customers who want less motion. */
export function Moving({
  keyframes,
  duration,
  delay,
  easing = 'linear',
  once,
  isPaused,
  style,
  children,
}: MovingProps) {
  // With "both", the first frame already shows during the delay, and the last one stays after a
  // single run.
  const motion = {
    animationName: keyframes as CSSAnimationKeyframes,
    animationDuration: duration,
    animationDelay: delay,
    animationTimingFunction: easing,
    animationIterationCount: once ? 1 : 'infinite',
    animationFillMode: 'both',
    animationPlayState: isPaused ? 'paused' : 'running',
  } as const;
  // Without motion only the given style is left, so it has to look complete by itself.
  return <Animated.View style={[style, !useReducedMotion() && motion]}>{children}</Animated.View>;
}
