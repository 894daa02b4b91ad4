import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export interface MovingProps {
  /** Styles by "from", "to" or percent. */
  keyframes: Record<string, ViewStyle>;
  /** Of one round, in milliseconds. */
  duration: number;
  delay: number;
  easing?: 'linear' | 'ease-in-out';
  /** Stops at the last frame instead of starting again. */
  once?: boolean;
  isPaused: boolean;
  /** How it looks where nothing moves. */
  style?: ViewStyle;
  children?: ReactNode;
}

/** When and how often, in the words that phones and browsers share. */
export const timing = ({ duration, delay, easing = 'linear', once, isPaused }: MovingProps) =>
  ({
    animationDuration: `${duration}ms`,
    animationDelay: `${delay}ms`,
    animationTimingFunction: easing,
    animationIterationCount: once ? 1 : 'infinite',
    animationFillMode: 'both',
    animationPlayState: isPaused ? 'paused' : 'running',
  }) as const;
