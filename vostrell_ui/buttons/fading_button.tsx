import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';

interface FadingButtonProps {
  onPressed(): void;
  /** What a screen reader says instead of the texts in it. */
  semanticLabel?: string;
  style?: ViewStyle;
  children: ReactNode;
}

/** A button of any look, which fades under the finger. */
export const FadingButton = ({ onPressed, semanticLabel, style, children }: FadingButtonProps) => (
  <Pressable
    role="button"
    aria-label={semanticLabel}
    onPress={onPressed}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
