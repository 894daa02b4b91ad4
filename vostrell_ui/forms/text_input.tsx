/*
 * Connects a native text input to a form field and sends every edit through a chain of formatters
 * first. `VLTextInput` registers the field and hands it to `TextBox`, which also accepts a field
 * registered elsewhere. The field owns the text: an edit is formatted, goes to `didChange` and
 * comes back as the value to show. What is kept here is the caret, which has to be placed again
 * when formatting changes the text, and whether this is the last text of the form, which decides
 * the return key.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  Pressable,
  StyleSheet,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextInputSelectionChangeEvent,
  type TextStyle,
  View,
} from 'react-native';
import { inTypeface } from '../../platform/screen/fonts';
import { type TextInputFormatter, formatEdit, lengthLimit, straightQuotes } from '../formatters';
import { useScrollIntoView } from '../frame/page_scroll';
import { Icon, type IconName } from '../icons';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { type VLFormField, type VLFormFieldProps, useVLFormField } from './field';
import { FieldBox } from './field_box';

/** What the customer types into, without its registration. */
export interface TextBoxProps extends Pick<TextInputProps, 'keyboardType' | 'autoComplete' | 'textAlign'> {
  enabled?: boolean;
  hintText?: string;
  /** Applied in order, before the length limit. */
  inputFormatters?: readonly TextInputFormatter[];
  /**
   * Zero or nothing means no limit, and then no counter appears either.
   */
  maxLength?: number;
  /** Any other number than one lets the text grow. */
  minLines?: number;
  showCharCount?: boolean;
  characterCountText?: string;
  obscureText?: boolean;
  autocorrect?: boolean;
  enableSuggestions?: boolean;
  style?: TextStyle;
  onEditingComplete?(): void;
  onFocus?(): void;
  onBlur?(): void;
  /** Stands at the end in place of the clear button; without `iconOnTap` it only shows something. */
  buttonIcon?: IconName;
  iconOnTap?(): void;
  iconSize?: number;
  /** Counts only without `hasReset`. */
  buttonIconColor?: string;
  buttonIconSemanticLabel?: string;
  /** Offers the clear button while there is text. */
  hasReset?: boolean;
  hideClearButton?: boolean;
}

export interface VLTextInputProps extends TextBoxProps, VLFormFieldProps<string> {
  /** The clear button empties the field; otherwise it brings the initial value back. */
  clearInput?: boolean;
}

/** Blanks around the text don't count: they are invisible, and phones put one behind a suggested word. */
export function VLTextInput({ clearInput = false, isTrimmed = true, ...props }: VLTextInputProps) {
  const field = useVLFormField({ ...props, isTrimmed, resetValue: clearInput ? '' : props.initialValue });
  return <TextBox field={field} {...props} />;
}

/** The text of a registered field, for the inputs that also write into it themselves. */
export function TextBox({ field, ...props }: TextBoxProps & { field: VLFormField<string> }) {
  const {
    enabled = true,
    hintText,
    inputFormatters = [],
    maxLength = 0,
    minLines = 1,
    obscureText = false,
    autocorrect = true,
    enableSuggestions = true,
    style,
    keyboardType,
    autoComplete,
    textAlign,
  } = props;
  const theme = useTheme();
  // Asked anew at each focus, because fields may have come or gone since the last one; it picks
  // the label of the return key.
  const [isLast, setIsLast] = useState(false);
  const { value = '', text, accessibility, didChange } = field;
  // Gives the focus back after the reset, so that typing can go on at once.
  const clear = () => {
    field.reset();
    text.current?.focus();
  };
  // The limit comes last so that it counts the formatted text: "3145551" turned into "314-555-1"
  // takes nine characters, not seven. Obscured text skips the quote replacement, since a secret
  // must stay exactly as typed.
  const edited = useEditedText(value, didChange, [
    ...(obscureText ? [] : [straightQuotes]),
    ...inputFormatters,
    ...(maxLength > 0 ? [lengthLimit(maxLength)] : []),
  ]);
  useClearOfKeyboard(field);
  return (
    <>
      <FieldBox field={field} enabled={enabled}>
        <TextInput
          ref={enabled ? text : undefined}
          {...accessibility}
          {...edited}
          editable={enabled}
          placeholder={hintText}
          placeholderTextColor={theme.hint}
          cursorColor={theme.cursor}
          selectionColor={theme.cursor}
          multiline={minLines !== 1}
          keyboardType={keyboardType}
          autoComplete={autoComplete}
          autoCapitalize="none"
          autoCorrect={autocorrect && enableSuggestions}
          spellCheck={autocorrect}
          secureTextEntry={obscureText}
          returnKeyType={isLast || Platform.OS === 'ios' ? 'done' : 'next'}
          submitBehavior={minLines !== 1 ? 'newline' : Platform.OS === 'ios' ? 'blurAndSubmit' : 'submit'}
          onSubmitEditing={() => {
            props.onEditingComplete?.();
            // Elsewhere than on iOS the return key leaves every single-line text. On iOS it does
            // so for the last one alone; for the others `blurAndSubmit` just takes the focus away.
            if (Platform.OS !== 'ios' || field.isLastText()) field.leaveText();
          }}
          onFocus={() => {
            setIsLast(field.isLastText());
            props.onFocus?.();
          }}
          onBlur={props.onBlur}
          style={[
            styles.text,
            minLines !== 1 && [styles.growing, { minHeight: lineHeight * minLines + 2 * padding }],
            { textAlign },
            inTypeface({ color: theme.text, fontSize: 20, fontWeight: '400', ...style }),
          ]}
        />
        <EndButton {...props} hasText={value !== ''} onClear={clear} />
      </FieldBox>
      {props.showCharCount && maxLength > 0 && (
        <View style={styles.counter}>
          <Copy text={`${props.characterCountText}: ${maxLength - value.length}`} color={theme.hint} fontSize={13} />
        </View>
      )}
    </>
  );
}

/** The keyboard comes up over the lower half of the page, and with it over the text that it is for. */
function useClearOfKeyboard({ text, view }: VLFormField<string>) {
  const scrollIntoView = useScrollIntoView();
  const onShown = useEffectEvent(() => {
    // Every text box mounted hears the keyboard, so each checks that it has the focus before it
    // scrolls. A disabled one never attaches its `text` ref and is passed over.
    if (text.current?.isFocused()) scrollIntoView(view.current);
  });
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () => onShown());
    return () => subscription.remove();
  }, []);
}

/** Gives the text its form at every edit and keeps the caret behind what was typed. */
function useEditedText(text: string, didChange: (text: string) => void, formatters: readonly TextInputFormatter[]) {
  // The caret before the edit, which the formatters need beside the one after it. It starts behind
  // the initial text.
  const caret = useRef(text.length);
  const typedCaret = useRef<number>(undefined);
  // Undefined leaves the caret to the platform; a value pins it.
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  return {
    value: text,
    selection,
    onSelectionChange(event: TextInputSelectionChangeEvent) {
      caret.current = event.nativeEvent.selection.end;
      // Lets go of a pinned caret once the platform has reported it; otherwise the customer could
      // not move it.
      setSelection(undefined);
    },
    onChange(event: TextInputChangeEvent) {
      // React Native calls `onChange` before `onChangeText`, so the caret is already noted when
      // the text arrives there.
      typedCaret.current = caretOf(event);
    },
    onChangeText(typed: string) {
      const edit = formatEdit(
        formatters,
        { text, caret: caret.current },
        { text: typed, caret: typedCaret.current ?? typed.length },
      );
      // Used up by this edit. Should the next one come without a caret, the end of the typed text
      // is taken instead of a stale position.
      typedCaret.current = undefined;
      caret.current = edit.caret;
      // With a limit of 3, "abcd" becomes "abc"; the shown text then differs from the typed one,
      // and the caret is put where the formatters left it. An unchanged text needs no such help.
      setSelection(edit.text === typed ? undefined : { start: edit.caret, end: edit.caret });
      didChange(edit.text);
    },
  };
}

/** Phones say it with the event, browsers with the element. */
const caretOf = ({ nativeEvent, target }: TextInputChangeEvent): number =>
  (nativeEvent as { selection?: { end: number } }).selection?.end ??
  (target as unknown as HTMLInputElement | undefined)?.selectionEnd ??
  nativeEvent.text.length;

/**
 * Ends in one of three ways: a plain icon, nothing at all, or a button that either clears the text
 * or runs `iconOnTap`.
 */
function EndButton(props: TextBoxProps & { hasText: boolean; onClear(): void }) {
  const {
    buttonIcon,
    iconOnTap,
    iconSize = 25,
    buttonIconColor,
    buttonIconSemanticLabel,
    hasReset = true,
    enabled = true,
  } = props;
  const theme = useTheme();
  const ownColor = theme.isDark ? VLColors.white : buttonIcon ? theme.primary : VLColors.neutralCool3;
  const color = buttonIconColor ? (hasReset ? VLColors.neutralCool5 : buttonIconColor) : ownColor;
  // A `buttonIcon` takes the place of the clear button even when there is text to clear.
  const clears = !buttonIcon && hasReset && !props.hideClearButton && props.hasText && enabled;
  // Drawn without a `Pressable`, so that it is not offered as a button that does nothing.
  if (buttonIcon && !iconOnTap) return <Icon name={buttonIcon} size={iconSize} color={color} />;
  if (!buttonIcon && !clears) return null;
  return (
    <Pressable
      role="button"
      aria-label={buttonIconSemanticLabel ?? (clears ? 'Clear' : undefined)}
      onPress={clears ? props.onClear : iconOnTap}
      tabIndex={clears ? -1 : 0}
      style={styles.button}
    >
      <Icon name={buttonIcon ?? 'clear'} size={clears ? 20 : iconSize} color={color} />
    </Pressable>
  );
}

/**
 * Room reckoned for each line of a growing text: `minLines` of 3 gives a least height of 24 * 3 +
 * 2 * 8 = 88.
 */
const lineHeight = 24;
const padding = 8;
const styles = StyleSheet.create({
  text: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingVertical: padding,
    paddingHorizontal: 0,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  growing: { verticalAlign: 'top', ...Platform.select({ web: { fieldSizing: 'content' } }) },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -10 },
  counter: { alignItems: 'flex-end' },
});
