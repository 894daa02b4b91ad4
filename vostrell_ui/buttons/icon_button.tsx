import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons';

interface IconButtonProps {
  icon: IconName;
  /** What a screen reader calls it. */
  semanticLabel: string;
  size?: number;
  color?: string;
  style?: ViewStyle;
  onPressed(): void;
}

/** A glyph with room for a finger around it. */
export const IconButton = ({ icon, semanticLabel, size, color, style, onPressed }: IconButtonProps) => (
  <Pressable role="button" aria-label={semanticLabel} onPress={onPressed} style={[styles.target, style]}>
    <Icon name={icon} size={size} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  target: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
