import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons';

interface Props {
  icon?: IconName;
  color?: string;
  /** Of the ring. */
  borderColor: string;
  fill?: string;
  size?: number;
  /** What lies between the fill and the glyph. */
  children?: ReactNode;
}

export const circleSize = 60;

/** The round mark of a choice or an action. */
export const GlyphCircle = ({ icon, color, borderColor, fill, size = circleSize, children }: Props) => (
  <View style={[styles.circle, { width: size, height: size, borderColor, backgroundColor: fill }]}>
    {children}
    {icon && <Icon name={icon} size={0.57 * size} color={color} />}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    borderRadius: 1000,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
