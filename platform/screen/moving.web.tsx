/*
 * Hands the keyframes and their timing to the browser as a CSS animation, so that no script has to
 * run for each frame. Moving builds one style from its props, with transformations written as CSS
 * text, and leaves it out for customers who want less motion.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { MovingProps } from './moving_props';

/**
 * Read once as the module loads; a later change of the setting counts from the next load.
 */
const wantsLessMotion = matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Browsers move elements by themselves. */
export function Moving(props: MovingProps) {
  const frames = Object.entries(props.keyframes).map(([at, frame]) => [at, inCss(frame)]);
  const { motion } = StyleSheet.create({
    motion: { ...timing(props), animationKeyframes: Object.fromEntries(frames) } as ViewStyle,
  });
  return <View style={[props.style, !wantsLessMotion && motion]}>{props.children}</View>;
}

const timing = ({ duration, delay, easing = 'linear', once, isPaused }: MovingProps) =>
  ({
    animationDuration: `${duration}ms`,
    animationDelay: `${delay}ms`,
    animationTimingFunction: easing,
    animationIterationCount: once ? 1 : 'infinite',
    animationFillMode: 'both',
    animationPlayState: isPaused ? 'paused' : 'running',
  }) as const;

/** Within keyframes the toolkit leaves transformations as they are. */
function inCss({ transform, ...frame }: ViewStyle) {
  if (!Array.isArray(transform)) return frame;
  // [{ translateX: 10 }, { rotate: '5deg' }] becomes "translateX(10px) rotate(5deg)". The order
  // must stay, since each transformation builds on the one before.
  const steps = transform.flatMap(step => Object.entries(step));
  return { ...frame, transform: steps.map(([name, value]) => `${name}(${inUnits(name, value)})`).join(' ') };
}
const inUnits = (name: string, value: unknown) =>
  name.startsWith('translate') && typeof value === 'number' ? `${value}px` : value;
