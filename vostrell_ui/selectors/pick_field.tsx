/*
 * Renders a pressable field that shows the label of the form's current value and gets a new one
 * from a chooser passed in. The value belongs to the form; the component's own state is only
 * whether the chooser is open. A press awaits the chooser, and a choice goes to the form first and
 * then to the caller's callback.
 */
import { dequal } from 'dequal';
import { useState } from 'react';
import { Pressable, StyleSheet, type TextStyle } from 'react-native';
import { onKeys } from '../../platform/accessibility/keys';
import { withRole } from '../../platform/accessibility/with_role';
import { type VLFormFieldProps, useVLFormField } from '../forms/field';
import { FieldBox } from '../forms/field_box';
import { Icon } from '../icons';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { type ListOption, labelOf } from './list_dialog';

export interface PickFieldProps<T> extends VLFormFieldProps<T> {
  options: readonly ListOption<T>[];
  /** Shows the options; undefined when it was closed without a choice. */
  choose(selected: T | undefined): Promise<T | undefined>;
  /** Called for a choice only, and not for a value that the form enters. */
  onSelected?(value: T): void;
  hintText?: string;
  readOnly?: boolean;
  style?: TextStyle;
  iconColor?: string;
}

/** A field that nobody types into: it opens what there is to choose from. */
export function PickField<T>(props: PickFieldProps<T>) {
  const { options, choose, onSelected, hintText, readOnly = false, style, iconColor, ...fieldProps } = props;
  const theme = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const field = useVLFormField<T>(fieldProps);
  const { value, accessibility, didChange } = field;
  // Compared by content, so { perPerson: 100 } finds an option that holds an equal but separate
  // object.
  const option = options.find(other => dequal(other.value, value)); // the form keeps copies
  // A value that matches no option is shown as its plain string; undefined gives an empty text,
  // which lets the hint take its place.
  const shown = option ? labelOf(option) : value === undefined ? '' : String(value);
  const open = async () => {
    setIsOpen(true);
    // The chooser starts from the matching option's value, or from undefined when there is no
    // match.
    const chosen = await choose(option?.value);
    setIsOpen(false);
    // Only undefined means no choice, so false, 0 and '' are still written.
    if (chosen === undefined) return;
    didChange(chosen);
    onSelected?.(chosen);
  };
  return (
    <FieldBox field={field} enabled={!readOnly}>
      <Pressable
        {...withRole('combobox', shown)}
        {...accessibility}
        aria-expanded={isOpen}
        aria-disabled={readOnly}
        disabled={readOnly}
        onPress={() => void open()}
        {...(!readOnly && onKeys({ ' ': open, ArrowDown: open }))}
        style={styles.field}
      >
        <Copy
          text={shown || hintText || ' '}
          style={[styles.text, { color: shown ? theme.text : theme.hint }, style]}
        />
        <Icon name="dropDown" color={readOnly ? VLColors.neutralCool3 : (iconColor ?? theme.icon)} />
      </Pressable>
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 8 },
  text: { flex: 1, fontSize: 20 },
});
