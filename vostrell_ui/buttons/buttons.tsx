import { Pressable, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon, type IconName } from '../icons';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { type Theme, useTheme } from '../theme/theme';

interface ButtonProps {
  text: string;
  /** Stands before the text. */
  icon?: IconName;
  onPressed?(): void;
  color?: string;
  fontWeight?: TextStyle['fontWeight'];
  isDisabled?: boolean;
  /** What a screen reader says instead of the text. */
  semanticLabel?: string;
}

const { white, transparent, neutralCool3 } = VLColors;
const looks = {
  primary: ({ primary }: Theme, color = primary) => ({ fill: color, line: color, caption: white }),
  secondary: ({ secondary }: Theme, color = secondary) => ({ fill: color, line: color, caption: white }),
  outline: ({ primary }: Theme, color = primary) => ({ fill: transparent, line: color, caption: color }),
  light: ({ primary }: Theme, color = primary) => ({ fill: white, line: white, caption: color }),
};
const disabled = { fill: white, line: neutralCool3, caption: neutralCool3 };

interface Kind {
  look: keyof typeof looks;
  isSmall?: boolean;
}

function Button({
  text,
  icon,
  onPressed,
  color,
  fontWeight = '700',
  isDisabled,
  semanticLabel,
  look,
  isSmall,
}: ButtonProps & Kind) {
  const theme = useTheme();
  const { fill, line, caption } = isDisabled ? disabled : looks[look](theme, color);
  return (
    <Pressable
      role="button"
      aria-label={semanticLabel}
      disabled={isDisabled}
      onPress={onPressed}
      style={isSmall && styles.smallTarget}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.button,
            isSmall ? styles.small : styles.large,
            { backgroundColor: fill, borderColor: line, opacity: pressed ? 0.8 : 1 },
          ]}
        >
          {icon && <Icon name={icon} color={caption} />}
          <Copy text={text} color={caption} fontSize={14} fontWeight={fontWeight} style={styles.caption} />
        </View>
      )}
    </Pressable>
  );
}

export const VLPrimaryButton = (button: ButtonProps) => <Button {...button} look="primary" />;
export const VLSecondaryButton = (button: ButtonProps) => <Button {...button} look="secondary" />;
export const VLOutlineButton = (button: ButtonProps) => <Button {...button} look="outline" />;
export const VLTertiaryButton = (button: ButtonProps) => <Button {...button} look="outline" isSmall />;
export const VLLightButton = (button: ButtonProps) => <Button {...button} look="light" />;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
  },
  large: { minWidth: 88, minHeight: 46, paddingVertical: 8 },
  small: { minHeight: 30, paddingVertical: 4 },
  /** The finger has 44 points, of which 30 are drawn. */
  smallTarget: { paddingVertical: 7, marginVertical: -7 },
  caption: { flexShrink: 1, textAlign: 'center', userSelect: 'none' },
});
