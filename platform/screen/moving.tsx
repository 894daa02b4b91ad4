import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { type MovingProps, timing } from './moving_props';

/** Moves, but not for customers who want less motion. */
export function Moving(props: MovingProps) {
  const motion = { ...timing(props), animationName: props.keyframes as CSSAnimationKeyframes };
  return <Animated.View style={[props.style, !useReducedMotion() && motion]}>{props.children}</Animated.View>;
}
