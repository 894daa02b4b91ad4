import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Polygon } from 'react-native-svg';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Moving } from './moving';

/** An even number, so that after half a turn the star looks as before and goes on without a jump. */
const points = 16;
const outline = Array.from({ length: 2 * points }, (_, corner) => {
  const radius = corner % 2 ? 42 : 50;
  const angle = (Math.PI * corner) / points;
  return `${radius * Math.sin(angle)},${radius * Math.cos(angle)}`;
}).join(' ');

const halfTurn = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '180deg' }] } };

/** Something in the middle of the square, above what was drawn before. */
export const Layer = ({ children }: { children: ReactNode }) => <View style={styles.layer}>{children}</View>;

/** The star behind the pictures. */
export const TurningStar = ({ size }: { size: number }) => (
  <Layer>
    <Moving keyframes={halfTurn} duration={13_000} delay={300}>
      <Svg width={size} height={size} viewBox="-50 -50 100 100">
        <Polygon points={outline} fill={VLColors.white} fillOpacity={0.14} />
        <Circle r={37} fill={VLColors.white} fillOpacity={0.12} />
      </Svg>
    </Moving>
  </Layer>
);

const grow = { from: { transform: [{ scale: 0.5 }] }, to: { transform: [{ scale: 1 }] } };

/** A glyph that comes forward in front of the turning star. */
export const GlyphOnStar = ({ icon, size, starSize }: { icon: IconName; size: number; starSize: number }) => (
  <>
    <TurningStar size={starSize} />
    <Layer>
      <Moving keyframes={grow} duration={300} delay={300} once>
        <Icon name={icon} size={size} />
      </Moving>
    </Layer>
  </>
);

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
