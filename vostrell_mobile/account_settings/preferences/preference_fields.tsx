/*
 * Holds the form controls from which the preference sections are built. DeliveryChoice picks
 * between email and post, Tick is a checkbox for one notice, and MobileNumber asks for the number
 * that texts go to. They take their first values from the held preferences and register under the
 * field names of choices.ts, where the change list looks up the answers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { Label } from '../../../vostrell_ui/forms/label';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { PhoneField, validMobileNumber } from '../../common/fields/phone_field';
import { type DeliveryField, type MobileField, byEmail, byPost, fieldsOf } from './choices';
import type { AgreementPreference, Preference, preferenceNames } from './preferences_response';

/**
 * Shared by the labels and the bottom of the confirmation box, so the spacing between controls
 * stays even.
 */
const margin = 25;

/**
 * The values are contact point types, which lets a held type serve directly as the initial value.
 * They must stay the constants that the change list compares with.
 */
const deliveries: VLRadioOption<string>[] = [
  { value: byEmail, label: 'Email', icon: 'mail', color: VLColors.blue },
  { value: byPost, label: 'U.S. Mail', icon: 'mailbox', color: VLColors.blue },
];

/**
 * Starts on U.S. Mail when the preference is missing or not elected. An elected one starts on its
 * contact point's type, so 'email_address' selects Email.
 */
export const DeliveryChoice = ({
  caption,
  name,
  held,
}: {
  caption: string;
  name: DeliveryField;
  held?: Preference;
}) => (
  <Label labelText={caption} margin={margin}>
    <VLRadioGroup
      name={name}
      options={deliveries}
      gridColumns={2}
      initialValue={held?.elected ? held.contactPoint?.type : byPost}
      isRequired
    />
  </Label>
);

/** Boxes side by side under one caption. */
export const Ticks = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <Label labelText={caption} isOptional={false} margin={margin}>
    <View role="group" aria-label={caption} style={styles.ticks}>
      {children}
    </View>
  </Label>
);

interface TickProps {
  text: string;
  of: AgreementPreference;
  /**
   * Picks both the field name and the held preference. The paperless bill is left out because it
   * is a choice between two deliveries, not a tick.
   */
  kind: Exclude<keyof typeof preferenceNames, 'paperlessBill'>;
}

/**
 * A preference that is missing passes no initial value rather than false, which keeps "not
 * answered" apart from "no".
 */
export const Tick = ({ text, of, kind }: TickProps) => (
  <View style={styles.tick}>
    <VLCheckbox name={fieldsOf(of)[kind]} text={text} initialValue={of.preference(kind)?.elected} />
  </View>
);

/**
 * The wording refers to the Text box, the number field and Save, so it has to keep matching those
 * controls.
 */
const consent = [
  'By choosing Text, providing your mobile phone number, and clicking Save, you are consenting to receive confirmation codes and ongoing text messages from Vostrell.',
  'Multiple messages may be received. Message and data rates may apply.',
].join('\n\n');

/**
 * Joined with a blank line, so one Copy shows two paragraphs.
 */
const howToConfirm = [
  'Once you receive your text, please reply "Yes" within one hour to confirm your preference to receive text messages.',
  "No reply is required if you've already confirmed your preferences for the above mobile phone number",
].join('\n\n');

/** Where text messages go, and what the customer consents to with it. */
export const MobileNumber = ({ name, onFile }: { name: MobileField; onFile?: string }) => (
  <>
    <Label labelText="Mobile phone number" margin={15}>
      <PhoneField name={name} initialValue={onFile} isRequired validator={validMobileNumber} />
    </Label>
    <Copy text={consent} fontSize={14} />
    <View style={styles.box}>
      <Copy text="Your text reply is needed to confirm your preference." fontSize={14} fontWeight="700" />
      <Copy text={howToConfirm} fontSize={14} />
    </View>
  </>
);

const styles = StyleSheet.create({
  ticks: { flexDirection: 'row' },
  tick: { flex: 1 },
  box: { marginTop: 15, marginBottom: margin, padding: 15, gap: 15, backgroundColor: VLColors.neutralCool1 },
});
