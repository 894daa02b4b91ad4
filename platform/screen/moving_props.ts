import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export interface MovingProps {
  /** Styles by "from", "to" or percent, in their order; each names the same things. */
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
