/*
 * Draws a tickable row whose value lives in the enclosing form. A press writes the opposite value
 * through `didChange`, the form renders the row anew with it, and a failed check puts the error
 * line below.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { announce } from '../../platform/screen_reader';
import { Icon } from '../icons';
import { Copy } from '../text/text';
import { useTheme } from '../theme/theme';
import { VLFieldError, type VLFormFieldProps, useVLFormField } from './form';

interface VLCheckboxProps extends Omit<VLFormFieldProps<boolean>, 'validator' | 'semanticLabel'> {
  text: string;
}

/** A statement that the customer agrees to or not; a required one must be ticked. */
export function VLCheckbox({ text, isRequired = false, initialValue = false, ...props }: VLCheckboxProps) {
  const { icon } = useTheme();
  const { value, errorText, errorId, view, accessibility, didChange } = useVLFormField<boolean>({
    ...props,
    initialValue,
    semanticLabel: text,
    // An unticked box holds false, which the field's own check for empty values doesn't count as
    // empty. Without this validator a required box would pass unticked.
    validator: ticked => (isRequired && !ticked ? 'Field Required' : null),
  });
  // A value that is undefined counts as not ticked, so the next press gives true.
  const isTicked = value === true;
  const toggle = () => {
    didChange(!isTicked);
    // `isTicked` is still the state before the press, hence the words are the other way round: a
    // box that was ticked is announced as not checked.
    announce(isTicked ? 'not checked' : 'checked');
  };
  return (
    <View ref={view}>
      <Pressable {...accessibility} role="checkbox" aria-checked={isTicked} onPress={toggle} style={styles.row}>
        <View style={[styles.box, { borderColor: icon }]}>{isTicked && <Icon name="check" size={22} />}</View>
        <Copy text={text} style={styles.text} />
      </Pressable>
      {errorText ? <VLFieldError message={errorText} id={errorId} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, minHeight: 44 },
  box: { width: 24, height: 24, borderWidth: 1, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
});
