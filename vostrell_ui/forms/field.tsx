import { type RefObject, useContext, useEffect, useEffectEvent, useId, useLayoutEffect, useRef } from 'react';
import { useController } from 'react-hook-form';
import { type AccessibilityProps, StyleSheet, type TextInput, View } from 'react-native';
import { described } from '../../platform/accessibility/described';
import { useScrollIntoView } from '../frame/page_scroll';
import { Copy } from '../text/text';
import { useTheme } from '../theme/theme';
import { noForm, useEnclosingForm } from './form';
import { LabelScope } from './label';

/** What every field of the kit takes. */
export interface VLFormFieldProps<T> {
  /** The key of the value in the form. */
  name?: string;
  initialValue?: T;
  isRequired?: boolean;
  /** Asked only for a value that is not empty. Empty text marks the field without words. */
  validator?(value: T): string | null | undefined;
  /** Why the form cannot go on yet, while the value is on its way. No change of an entry makes a mistake of that. */
  pending?: string;
  onChanged?(value: T | undefined): void;
  /** The accessible name, where it is not the caption of the `Label` around the field. */
  semanticLabel?: string;
  /** What `reset` restores when it is not the initial value. */
  resetValue?: T;
  /** Whether blanks around the text don't count, neither for the check nor for who reads the form. */
  isTrimmed?: boolean;
}

export interface VLFormField<T> {
  value: T | undefined;
  /** Undefined when valid; empty for an error without words. */
  errorText: string | undefined;
  didChange(value: T | undefined): void;
  reset(): void;
  /** For the outermost `View` of the field; a form with errors scrolls to it. */
  view: RefObject<View | null>;
  /** For the text that the customer types into, if the field has one. */
  text: RefObject<TextInput | null>;
  isLastText(): boolean;
  /** To the next text of the form; behind the last one the form is checked. */
  leaveText(): void;
  /** Name, description and state, for the control that a screen reader stops at. */
  accessibility: AccessibilityProps;
  errorId: string;
}

/** Registers a field with the form around it. */
export function useVLFormField<T>(props: VLFormFieldProps<T>): VLFormField<T> {
  const {
    name,
    initialValue,
    resetValue = initialValue,
    isRequired = false,
    validator,
    pending,
    onChanged,
    semanticLabel,
    isTrimmed = false,
  } = props;
  const form = useEnclosingForm();
  const label = useContext(LabelScope);
  const scrollIntoView = useScrollIntoView();
  const id = useId();
  const view = useRef<View>(null);
  const text = useRef<TextInput>(null);
  const key = name === undefined || form === noForm ? id : name;

  const errorOf = (value: T | null) => {
    if (pending) return form.isSubmitting ? pending : undefined;
    const text = typeof value === 'string' ? value.trim() : undefined;
    if (value === null || value === undefined || text === '') return isRequired ? 'Field Required' : undefined;
    return validator?.(isTrimmed ? (text as T) : value) ?? undefined;
  };
  const { field, fieldState } = useController({
    control: form.control,
    name: key,
    defaultValue: initialValue ?? null,
    rules: { validate: errorOf },
    shouldUnregister: form.forgetsHidden,
  });

  const didChange = (value: T | undefined) => {
    form.write(key, value);
    onChanged?.(value);
  };
  const reset = () => didChange(resetValue);

  const onWritten = useEffectEvent(didChange);
  const onReset = useEffectEvent(reset);
  useEffect(
    () =>
      form.register(key, {
        isNamed: name !== undefined,
        isTrimmed,
        didChange: value => onWritten(value as T | undefined),
        reset: () => onReset(),
        view,
        text,
        scrollIntoView,
      }),
    [form, key, name, isTrimmed, scrollIntoView],
  );
  const adopt = label?.adopt;
  useLayoutEffect(() => adopt?.({ name: key, isRequired }), [adopt, key, isRequired]);

  const errorText = fieldState.error?.message;
  const errorId = `${id}-error`;
  return {
    value: field.value ?? undefined,
    errorText,
    didChange,
    reset,
    view,
    text,
    isLastText: () => form !== noForm && form.isLastText(key),
    leaveText: () => form !== noForm && form.leaveText(key),
    errorId,
    accessibility: described({
      name: semanticLabel ?? label?.labelText,
      help: label?.helperText,
      helpId: label?.helperId,
      errorId,
      isRequired,
      errorText,
    }),
  };
}

/** The error line under a field. The control names the error itself, so a screen reader passes over this one. */
export function VLFieldError({ message, id, gap }: { message?: string; id?: string; gap?: number }) {
  const { error } = useTheme();
  if (!message) return null;
  return (
    <View aria-hidden style={{ marginTop: gap }}>
      <Copy nativeID={id} text={message} color={error} style={styles.error} />
    </View>
  );
}

const styles = StyleSheet.create({ error: { fontSize: 12, textAlign: 'right' } });
