import { Pressable, StyleSheet } from 'react-native';
import { Copy } from '../text/text';
import { useTheme } from '../theme/theme';

interface TextButtonProps {
  text: string;
  onPressed(): void;
  color?: string;
}

/** A button without line or fill, for bars and asides. */
export function TextButton({ text, onPressed, color }: TextButtonProps) {
  const { primary } = useTheme();
  return (
    <Pressable role="button" onPress={onPressed} style={({ pressed }) => [styles.target, pressed && styles.pressed]}>
      <Copy text={text} color={color ?? primary} fontWeight="500" maxFontSizeMultiplier={1.5} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: { minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
