/*
 * Rewrites the keyframes as CSS: lists of transformations become strings, and times get their
 * unit. The result joins the given style unless the browser asks for less motion.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { MovingProps } from './moving_props';

/**
 * Read once, when the module loads; a later change of the setting counts after a reload.
 */
const wantsLessMotion = matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Browsers move elements by themselves, without the large library that phones need for it. */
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
  // Created while rendering, because the keyframes and times come from the props.
  const { motion } = StyleSheet.create({
    motion: {
      animationKeyframes: Object.fromEntries(Object.entries(keyframes).map(([at, frame]) => [at, inCss(frame)])),
      animationDuration: `${duration}ms`,
      animationDelay: `${delay}ms`,
      animationTimingFunction: easing,
      animationIterationCount: once ? 1 : 'infinite',
      animationFillMode: 'both',
      animationPlayState: isPaused ? 'paused' : 'running',
    } as ViewStyle,
  });
  return <View style={[style, !wantsLessMotion && motion]}>{children}</View>;
}

/** Within keyframes the toolkit leaves transformations as they are. */
function inCss({ transform, ...frame }: ViewStyle) {
  if (!Array.isArray(transform)) return frame;
  // [{ translateX: 10 }, { rotate: '45deg' }] becomes "translateX(10px) rotate(45deg)". The order
  // stays, since another order would move the element differently.
  const steps = transform.flatMap(step => Object.entries(step));
  return { ...frame, transform: steps.map(([name, value]) => `${name}(${inUnits(name, value)})`).join(' ') };
}
/**
 * A scale stays a plain number, and a string such as "50%" brings its own unit.
 */
const inUnits = (name: string, value: unknown) =>
  name.startsWith('translate') && typeof value === 'number' ? `${value}px` : value;
