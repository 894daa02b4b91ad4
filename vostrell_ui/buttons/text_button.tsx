import { StyleSheet } from 'react-native';
import { Copy } from '../text/text';
import { useTheme } from '../theme/theme';
import { FadingButton } from './fading_button';

interface TextButtonProps {
  text: string;
  onPressed(): void;
  color?: string;
}

/** A button without line or fill, for bars and asides. */
export function TextButton({ text, onPressed, color }: TextButtonProps) {
  const { primary } = useTheme();
  return (
    <FadingButton onPressed={onPressed} style={styles.target}>
      <Copy text={text} color={color ?? primary} fontWeight="500" maxFontSizeMultiplier={1.5} />
    </FadingButton>
  );
}

const styles = StyleSheet.create({
  target: { minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
});
