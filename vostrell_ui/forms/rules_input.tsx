/*
 * Puts a list of rules under a text input and ticks each one against the current text. The input
 * below owns the form field, while this component keeps a copy of the text for the ticks; the
 * handlers gathered in `props` update that copy and then pass the event on to the caller. Focus
 * opens the list, and a delayed scroll brings the input and its rules into view together.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useScrollIntoView } from '../frame/page_scroll';
import { Icon } from '../icons';
import { useMotion } from '../motion';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import type { VLFormFieldProps } from './field';
import { useFieldError } from './form';
import { VLObscureInput } from './obscure_input';
import { type TextBoxProps, VLTextInput } from './text_input';

export interface Rule {
  label: string;
  test(entry: string): boolean;
}

/**
 * An empty list of rules counts as met.
 */
export const meetsAll = (rules: readonly Rule[], entry: string) => rules.every(rule => rule.test(entry));

export interface RulesInputProps
  extends VLFormFieldProps<string>, Pick<TextBoxProps, 'autoComplete' | 'onFocus' | 'onBlur'> {
  rules: readonly Rule[];
  /** Stands above the rules. */
  description: ReactNode;
  obscureText?: boolean;
  /** Told whether an obscured text is hidden again. */
  onToggle?(obscured: boolean): void;
  onRulesChanged?(entry: string, allMet: boolean): void;
  buttonIcon?: TextBoxProps['buttonIcon'];
  buttonIconColor?: string;
}

/** A text whose rules slide open while it has the focus, each ticked as soon as it is met. They also explain an error without words. */
export function RulesInput({ rules, description, obscureText, onRulesChanged, onChanged, ...input }: RulesInputProps) {
  // Starts from the initial value, so rules it already meets are ticked before the first edit.
  const [entry, setEntry] = useState(input.initialValue ?? '');
  const [isOpen, setIsOpen] = useState(false);
  // An empty message is still an error, unlike undefined, and keeps the rules open without focus.
  // An error with words does not force them open.
  const needsExplanation = useFieldError(input.name ?? '') === '';
  const whole = useRef<View>(null);
  const scrollIntoView = useScrollIntoView();
  // As an effect event it stays out of the dependencies, so the renders caused by typing don't
  // start the wait again.
  const showRules = useEffectEvent(() => scrollIntoView(whole.current));
  useEffect(() => {
    if (!isOpen) return;
    const opened = setTimeout(() => showRules(), 500); // by then the keyboard is there too
    // Losing the focus within the 500 ms cancels the scroll.
    return () => clearTimeout(opened);
  }, [isOpen]);
  const props = {
    ...input,
    // These handlers come after the spread and replace the caller's, so each has to call the
    // caller's own.
    onChanged(text = '') {
      setEntry(text);
      onChanged?.(text);
      // Tests `text` and not `entry`, which still holds the previous text here.
      onRulesChanged?.(text, meetsAll(rules, text));
    },
    onFocus() {
      setIsOpen(true);
      input.onFocus?.();
    },
    onBlur() {
      setIsOpen(false);
      input.onBlur?.();
    },
  };
  return (
    <View ref={whole}>
      {obscureText ? (
        <VLObscureInput obscured {...props} />
      ) : (
        <VLTextInput hasReset={false} isTrimmed={false} {...props} />
      )}
      <SlideOpen isOpen={isOpen || needsExplanation}>
        {description}
        <View role="list" style={styles.rules}>
          {rules.map(rule => (
            <RuleLine key={rule.label} label={rule.label} isMet={rule.test(entry)} />
          ))}
        </View>
      </SlideOpen>
    </View>
  );
}

const RuleLine = ({ label, isMet }: { label: string; isMet: boolean }) => (
  <View role="listitem" accessible aria-label={`${label}: ${isMet ? 'met' : 'not met'}`} style={styles.rule}>
    <Icon name="check" size={30} color={isMet ? VLColors.green : VLColors.neutralCool3} />
    <Copy text={label} fontSize={14} style={styles.label} />
  </View>
);

function SlideOpen({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  // The content is positioned absolutely, so it is laid out at its full height even while the clip
  // around it is 0 high. That measured height is what the clip opens to.
  const [height, setHeight] = useState(0);
  const shown = useMotion(isOpen ? height : 0, 200);
  return (
    <Animated.View style={[styles.clip, { height: shown }]} aria-hidden={!isOpen}>
      <View style={styles.content} onLayout={event => setHeight(event.nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  content: { position: 'absolute', left: 0, right: 0, paddingTop: 20 },
  rules: { marginTop: 20 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 5 },
  label: { flexShrink: 1 },
});
