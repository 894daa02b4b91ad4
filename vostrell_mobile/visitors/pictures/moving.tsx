import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { usePageInView } from '../../common/pager/pager';

interface MovingProps {
  keyframes: CSSAnimationKeyframes;
  /** Of one round, in milliseconds. */
  duration: number;
  delay: number;
  easing?: 'linear' | 'ease-in-out';
  /** Stops at the last frame instead of starting again. */
  once?: boolean;
  /** How it looks where nothing moves. */
  style?: ViewStyle;
  children?: ReactNode;
}

/** Moves while its page is in view, and not at all for visitors who want less motion. */
export function Moving({ keyframes, duration, delay, easing = 'linear', once, style, children }: MovingProps) {
  const isInView = usePageInView();
  const motion = {
    animationName: keyframes,
    animationDuration: duration,
    animationDelay: delay,
    animationTimingFunction: easing,
    animationIterationCount: once ? 1 : 'infinite',
    animationFillMode: 'both',
    animationPlayState: isInView ? 'running' : 'paused',
  } as const;
  return <Animated.View style={[style, !useReducedMotion() && motion]}>{children}</Animated.View>;
}
