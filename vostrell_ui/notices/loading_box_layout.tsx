import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useRun } from '../motion';

const shades: Partial<Record<string, [base: string, band: string]>> = {
  teal: ['#E0F2F1', '#B2DFDB'],
  blue: ['#E3F2FD', '#BBDEFB'],
  green: ['#E8F5E9', '#C8E6C9'],
};

const easeOut = Easing.out(Easing.ease);

interface LoadingBoxLayoutProps {
  height: number;
  /** The available width unless given. */
  width?: number;
  /** "teal", "blue" or "green"; grey otherwise. */
  colorName?: string;
}

/** Holds the place of what is being loaded; a band of light sweeps over it. */
export function LoadingBoxLayout({ height, width, colorName = '' }: LoadingBoxLayoutProps) {
  const [base, band] = shades[colorName] ?? ['#F5F5F5', '#EEEEEE'];
  const sweep = useRun({ duration: 1000, easing: easeOut, isEndless: true });
  const left = sweep.interpolate({ inputRange: [0, 1], outputRange: ['-24%', '104%'] });
  return (
    <View aria-hidden style={[styles.box, { height, width: width ?? '100%', backgroundColor: base }]}>
      <Animated.View style={[styles.band, { left }, gradient(band, base)]} />
    </View>
  );
}

/** Phones and browsers know it by different names. */
const gradient = (from: string, to: string) => {
  const image = `linear-gradient(to right, ${from}, ${to})`;
  return { experimental_backgroundImage: image, backgroundImage: image };
};

const styles = StyleSheet.create({
  box: { borderRadius: 10, overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, width: '20%' },
});
