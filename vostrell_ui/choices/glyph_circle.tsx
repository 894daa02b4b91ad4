import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons';

interface Props {
  icon?: IconName;
  color?: string;
  /** Of the ring. */
  borderColor: string;
  fill?: string;
  /** What lies between the fill and the glyph. */
  children?: ReactNode;
}

export const circleSize = 60;

/** The round mark of a choice or an action. */
export const GlyphCircle = ({ icon, color, borderColor, fill, children }: Props) => (
  <View style={[styles.circle, { borderColor, backgroundColor: fill }]}>
    {children}
    {icon && <Icon name={icon} size={34} color={color} />}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
