import {
  type ReactNode,
  type RefObject,
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type AccessibilityProps, StyleSheet, type TextInput, View } from 'react-native';
import { useController, useFormState, useWatch } from 'react-hook-form';
import { useBackGuard } from '../../base/navigator';
import { described } from '../../platform/accessibility/described';
import { useScrollIntoView } from '../frame/page_scroll';
import { Icon } from '../icons';
import { Copy, HelperText, VLText } from '../text/text';
import { useTheme } from '../theme/theme';
import { VLFormState } from './form_state';

/** Serves the fields that stand in no form; each is alone there. */
const noForm = new VLFormState();
const FormContext = createContext(noForm);

/** The page holds its form, so that the entries outlive whatever the page shows meanwhile. */
export const useVLForm = () => useState(() => new VLFormState())[0];

/** The form around this element. */
export const useEnclosingForm = () => useContext(FormContext);

interface VLFormProps {
  form: VLFormState;
  /** Asked before Back leaves the page. */
  onWillPop?(): boolean | Promise<boolean>;
  children: ReactNode;
}

export const VLForm = ({ form, onWillPop, children }: VLFormProps) => (
  <FormContext value={form}>
    {onWillPop && <BackGuard guard={onWillPop} />}
    {children}
  </FormContext>
);

function BackGuard({ guard }: { guard: NonNullable<VLFormProps['onWillPop']> }) {
  useBackGuard(guard);
  return null;
}

/** The value of a field, for elements that show or follow it; `form` where they stand outside of it. */
export function useFieldValue<T = any>(name: string, form?: VLFormState): T | undefined {
  const enclosing = useEnclosingForm();
  return useWatch({ control: (form ?? enclosing).control, name, exact: true }) ?? undefined;
}

/** The error of a field: undefined when there is none, empty when it has no words. */
export function useFieldError(name: string): string | undefined {
  const { control } = useEnclosingForm();
  return control.getFieldState(name, useFormState({ control, name, exact: true })).error?.message;
}

/** What every field of the kit takes. */
export interface VLFormFieldProps<T> {
  /** The key of the value in the form. */
  name?: string;
  initialValue?: T;
  isRequired?: boolean;
  /** Asked only for a value that is not empty. Empty text marks the field without words. */
  validator?(value: T): string | null | undefined;
  onChanged?(value: T | undefined): void;
  /** The accessible name, where it is not the caption of the `Label` around the field. */
  semanticLabel?: string;
  /** What `reset` restores when it is not the initial value. */
  resetValue?: T;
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
    onChanged,
    semanticLabel,
  } = props;
  const form = useEnclosingForm();
  const label = useContext(LabelScope);
  const scrollIntoView = useScrollIntoView();
  const id = useId();
  const view = useRef<View>(null);
  const text = useRef<TextInput>(null);
  const key = name === undefined || form === noForm ? id : name;

  const errorOf = (value: T | null) => {
    if (value === null || value === undefined || value === '') return isRequired ? 'Field Required' : undefined;
    return validator?.(value) ?? undefined;
  };
  const { field, fieldState } = useController({
    control: form.control,
    name: key,
    defaultValue: initialValue ?? null,
    rules: { validate: errorOf },
    shouldUnregister: form === noForm,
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
        didChange: value => onWritten(value as T | undefined),
        reset: () => onReset(),
        view,
        text,
        scrollIntoView,
      }),
    [form, key, name, scrollIntoView],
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

interface LabelledField {
  name: string;
  isRequired: boolean;
}
/** What a caption tells the fields in it, and hears from them. */
interface Scope {
  labelText?: string;
  helperText?: string;
  helperId: string;
  adopt(field: LabelledField): () => void;
}
const LabelScope = createContext<Scope | undefined>(undefined);

interface LabelProps {
  labelText?: string;
  helperText?: string;
  bottomHelperText?: string;
  /** The field whose error the caption shows; the one that stands in it unless said otherwise. */
  forField?: string;
  /** Whether " (optional)" follows the caption; what the field says unless said otherwise. */
  isOptional?: boolean;
  /** The space below. */
  margin?: number;
  /** Follows the caption; a `VLText` of another style. */
  textSpan?: ReactNode;
  children?: ReactNode;
}

/** Caption, help and error mark around a field. */
export function Label({
  labelText,
  helperText,
  bottomHelperText,
  forField,
  isOptional,
  margin = 50,
  textSpan,
  children,
}: LabelProps) {
  const { primary, error } = useTheme();
  const helperId = useId();
  const [field, setField] = useState<LabelledField>();
  const hasError = useFieldError(forField ?? field?.name ?? '') !== undefined;
  const color = hasError ? error : primary;
  /** The first field counts where several stand under one caption. */
  const [adopt] = useState(() => (adopted: LabelledField) => {
    setField(known => known ?? adopted);
    return () => setField(known => (known === adopted ? undefined : known));
  });
  return (
    <View>
      <View style={styles.caption}>
        {hasError && <Icon name="fault" size={18} color={error} />}
        {labelText !== undefined && (
          <VLText style={[styles.label, { color }]}>
            {labelText}
            {(isOptional ?? field?.isRequired === false) && <VLText style={styles.optional}> (optional)</VLText>}
            {textSpan}
          </VLText>
        )}
      </View>
      {helperText !== undefined && (
        <View nativeID={helperId}>
          <HelperText text={helperText} />
        </View>
      )}
      <View style={styles.gap} />
      {children !== undefined && (
        <View style={{ marginBottom: margin }}>
          <LabelScope value={{ labelText, helperText, helperId, adopt }}>{children}</LabelScope>
          {bottomHelperText !== undefined && <HelperText text={bottomHelperText} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { flexShrink: 1, fontSize: 20, fontWeight: '600' },
  optional: { fontSize: 16 },
  gap: { height: 12 },
  error: { fontSize: 12, textAlign: 'right' },
});
