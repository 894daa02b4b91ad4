import { StyleSheet, View, type ViewStyle } from 'react-native';
import { type MovingProps, timing } from './moving_props';

const wantsLessMotion = matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Browsers move elements by themselves, without the large library that phones need for it. */
export function Moving(props: MovingProps) {
  const frames = Object.entries(props.keyframes).map(([at, frame]) => [at, inCss(frame)]);
  const { motion } = StyleSheet.create({
    motion: { ...timing(props), animationKeyframes: Object.fromEntries(frames) } as ViewStyle,
  });
  return <View style={[props.style, !wantsLessMotion && motion]}>{props.children}</View>;
}

/** Within keyframes the toolkit leaves transformations as they are. */
function inCss({ transform, ...frame }: ViewStyle) {
  if (!Array.isArray(transform)) return frame;
  const steps = transform.flatMap(step => Object.entries(step));
  return { ...frame, transform: steps.map(([name, value]) => `${name}(${inUnits(name, value)})`).join(' ') };
}
const inUnits = (name: string, value: unknown) =>
  name.startsWith('translate') && typeof value === 'number' ? `${value}px` : value;
