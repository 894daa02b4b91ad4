import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { type Rule, RulesInput, type RulesInputProps, meetsAll } from '../../../vostrell_ui/forms/rules_input';
import { useSpoken } from '../../../vostrell_ui/notices/spoken';
import { BodyText, HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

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

const styles = StyleSheet.create({ status: { marginTop: -15, marginBottom: 20 } });
