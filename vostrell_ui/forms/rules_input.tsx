import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useScrollIntoView } from '../frame/page_scroll';
import { Icon } from '../icons';
import { useMotion } from '../motion';
import { useSpoken } from '../notices/spoken';
import { BodyText, Copy, HelperText } from '../text/text';
import { VLColors } from '../theme/colors';
import type { VLFormFieldProps } from './field';
import { useEnclosingForm, useFieldError } from './form';
import { VLObscureInput } from './obscure_input';
import { type TextBoxProps, VLTextInput } from './text_input';

interface Rule {
  label: string;
  test(entry: string): boolean;
}

const length: Rule = { label: '6-30 characters', test: entry => entry.length >= 6 && entry.length <= 30 };
const noSpaces: Rule = { label: 'No spaces', test: entry => entry !== '' && !entry.includes(' ') };
const letters: Rule = { label: 'Include letters', test: entry => /[a-z]/i.test(entry) };
const numberOrSpecial: Rule = {
  label: 'At least one number or special character',
  test: entry => /[\d!@#$]/.test(entry),
};
/** The insurer's service refuses these; the caption is the insurer's own. */
const excluded: Rule = {
  label: `Don't include: ^ & * ( ) < > " ' ; % [ ] \``,
  test: entry => entry !== '' && !/[%^&*(),.?":{}|<>\][]/.test(entry),
};
const passwordRules = [length, noSpaces, letters, numberOrSpecial, excluded];
const usernameRules = [length, noSpaces, letters, excluded];

const meetsAll = (rules: readonly Rule[], entry: string) => rules.every(rule => rule.test(entry));

interface RulesInputProps extends VLFormFieldProps<string>, Pick<TextBoxProps, 'autoComplete' | 'onFocus' | 'onBlur'> {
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
function RulesInput({ rules, description, obscureText, onRulesChanged, onChanged, ...input }: RulesInputProps) {
  const [entry, setEntry] = useState(input.initialValue ?? '');
  const [isOpen, setIsOpen] = useState(false);
  const needsExplanation = useFieldError(input.name ?? '') === '';
  const whole = useRef<View>(null);
  const scrollIntoView = useScrollIntoView();
  const showRules = useEffectEvent(() => scrollIntoView(whole.current));
  useEffect(() => {
    if (!isOpen) return;
    const opened = setTimeout(() => showRules(), 500); // by then the keyboard is there too
    return () => clearTimeout(opened);
  }, [isOpen]);
  const props = {
    ...input,
    onChanged(text = '') {
      setEntry(text);
      onChanged?.(text);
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

type ReadyMadeProps = Pick<
  RulesInputProps,
  'name' | 'isRequired' | 'initialValue' | 'semanticLabel' | 'onChanged' | 'onFocus' | 'onBlur' | 'onToggle'
>;

export const PasswordRulesInput = (props: ReadyMadeProps) => (
  <RulesInput
    {...props}
    rules={passwordRules}
    obscureText
    autoComplete="new-password"
    validator={entry => (props.isRequired && !meetsAll(passwordRules, entry) ? '' : null)}
    description={<BodyText text="Your password is case sensitive and must follow these rules:" />}
  />
);

/** How far the page's question is whether a user name is still free. */
export type UsernameAvailabilityCheckState = 'none' | 'checking' | 'available' | 'unavailable';

const availabilities = {
  none: {},
  checking: { status: 'Checking username availability.', buttonIcon: 'more', buttonIconColor: VLColors.neutralCool3 },
  available: { status: 'This username is available!', buttonIcon: 'check', buttonIconColor: VLColors.green },
  unavailable: { status: 'This username is taken.', buttonIcon: 'cross', buttonIconColor: VLColors.red },
} as const satisfies Record<UsernameAvailabilityCheckState, Partial<RulesInputProps> & { status?: string }>;

interface UsernameRulesInputProps extends ReadyMadeProps, Pick<RulesInputProps, 'onRulesChanged'> {
  availability: UsernameAvailabilityCheckState;
}

export function UsernameRulesInput({ availability, ...props }: UsernameRulesInputProps) {
  const form = useEnclosingForm();
  useEffect(() => form.fieldDidChange(), [form, availability]);
  const { status, ...button }: { status?: string } = availabilities[availability];
  useSpoken(status);
  const errorOf = (entry: string) => {
    if (availability === 'unavailable') return '';
    if (entry.length < 6) return 'Must be 6 characters';
    return meetsAll(usernameRules, entry) ? null : '';
  };
  return (
    <RulesInput
      {...props}
      {...button}
      rules={usernameRules}
      autoComplete="username"
      validator={entry => (props.isRequired ? errorOf(entry) : null)}
      description={
        <>
          {status !== undefined && (
            <View role="status" style={styles.status}>
              <HelperText text={status} />
            </View>
          )}
          <BodyText text="Your username is case sensitive and must follow these rules:" />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  content: { position: 'absolute', left: 0, right: 0, paddingTop: 20 },
  status: { marginTop: -15, marginBottom: 20 },
  rules: { marginTop: 20 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 5 },
  label: { flexShrink: 1 },
});
