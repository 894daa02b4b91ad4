import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { announce } from '../../platform/accessibility/screen_reader';
import { VLFieldError, type VLFormFieldProps, useVLFormField } from '../forms/field';
import { Icon } from '../icons';
import { useMotion } from '../motion';
import { pressable } from '../pressable';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';

interface VLCheckboxProps extends Pick<VLFormFieldProps<boolean>, 'name' | 'initialValue' | 'onChanged'> {
  /** The statement that the customer agrees to. */
  text: string;
  /** Whether it has to be ticked. */
  isRequired?: boolean;
}

export function VLCheckbox({ text, isRequired = false, initialValue = false, ...props }: VLCheckboxProps) {
  const theme = useTheme();
  const { view, value, errorText, errorId, accessibility, didChange } = useVLFormField<boolean>({
    ...props,
    initialValue,
    isRequired,
    semanticLabel: text,
    validator: isTicked => (isTicked || !isRequired ? null : 'Field Required'),
  });
  const isTicked = value === true;
  const opacity = useMotion(isTicked ? 1 : 0, 100);
  const toggle = () => {
    didChange(!isTicked);
    announce(isTicked ? 'not checked' : 'checked');
  };
  return (
    <Pressable
      ref={view}
      role="checkbox"
      {...accessibility}
      aria-checked={isTicked}
      {...pressable(toggle)}
      style={styles.whole}
    >
      <View style={styles.row}>
        <View style={[styles.box, { borderColor: theme.isDark ? VLColors.white : theme.primary }]}>
          <Animated.View style={[styles.check, { opacity }]}>
            <Icon name="check" size={30} />
          </Animated.View>
        </View>
        <Copy text={text} style={styles.text} />
      </View>
      <VLFieldError message={errorText} id={errorId} gap={15} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  whole: { maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 15 },
  box: { width: 24, height: 24, borderWidth: 1, borderRadius: 3 },
  /** The mark is drawn over the edge of its box. */
  check: { position: 'absolute', left: -2, bottom: -2 },
  text: { flex: 1 },
});
