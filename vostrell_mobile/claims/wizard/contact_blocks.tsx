import { StyleSheet, View } from 'react-native';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { VLRadioPhoneInput } from '../../../vostrell_ui/choices/phone_input';
import type { VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { useEnclosingForm, useFieldValue } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { AlertBox } from '../../../vostrell_ui/notices/alert_box';
import { HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { EmailField } from '../../common/fields/email_field';
import { Validators } from '../../common/validators';
import type { ClaimFraudLanguage } from '../models/claim';
import { ClaimContact, ClaimPhoneNumber } from '../models/claim_contact';

/** Those on a policy, for a radio group whose value is the chosen one's identifier. */
export const contactOptions = (contacts: readonly ClaimContact[] = []): VLRadioOption<string>[] =>
  contacts
    .filter(({ id }) => id)
    .map(({ id = '', fullName }) => ({ value: id, label: fullName, icon: 'person', color: VLColors.greenAccent }));

export const sortedById = (contacts: readonly ClaimContact[] = []): ClaimContact[] =>
  [...contacts].sort(({ id: a = '' }, { id: b = '' }) => Number(a > b) - Number(a < b));

export const EmailRow = (field: { name: string; initialValue?: string }) => (
  <Label labelText="Email">
    <EmailField {...field} isRequired clearInput />
  </Label>
);

/** What a form holds for the phone row of this name. */
export type PhoneValues<Name extends string> = { [Field in Name | `${Name}Type` | `${Name}Extension`]?: string };

/** The names of the phone rows among a form's values. */
type PhoneRowName<Values, Name = keyof Values> = Name extends string
  ? `${Name}Extension` extends keyof Values
    ? Name
    : never
  : never;

interface PhoneRowProps {
  /** Of the number's field; type and extension stand in two more, as `PhoneValues` says. */
  name: string;
  labelText: string;
  isRequired?: boolean;
  initial?: ClaimPhoneNumber;
  /** The type to start with where `initial` has none. */
  defaultType?: string;
}

export function PhoneRow({ name, labelText, isRequired, initial, defaultType }: PhoneRowProps) {
  const form = useEnclosingForm();
  const [typeName, extensionName] = [`${name}Type`, `${name}Extension`];
  const keepWhole = () => form.keep(name, typeName, extensionName);
  return (
    <Label labelText={labelText}>
      <VLRadioPhoneInput
        name={name}
        isRequired={isRequired}
        initialValue={initial?.number}
        onChanged={keepWhole}
        onPhoneTypeChanged={keepWhole}
        onExtensionChanged={keepWhole}
        validator={Validators.usPhone}
        clearInput
        phoneTypeName={typeName}
        phoneTypeInitialValue={initial?.type || defaultType}
        extensionName={extensionName}
        extensionInitialValue={initial?.phoneExtension}
      />
    </Label>
  );
}

/** What the phone row of this name holds. */
export function phoneIn<Values>(values: Values, name: PhoneRowName<Values>) {
  const row = values as PhoneValues<string>;
  return new ClaimPhoneNumber({ number: row[name], type: row[`${name}Type`], phoneExtension: row[`${name}Extension`] });
}

/** The values that put a phone number into the row of this name. */
export const phoneValues = <Values,>(name: PhoneRowName<Values>, phone?: ClaimPhoneNumber) =>
  ({
    [name]: phone?.number,
    [`${name}Type`]: phone?.type,
    [`${name}Extension`]: phone?.phoneExtension,
  }) as Partial<Values>;

export interface ReporterAnswers extends PhoneValues<'phone'> {
  /** Absent where the policy names nobody. */
  reporterId?: string;
  email: string;
  textUpdates?: boolean;
}

/** How the reporter of a claim is reached. */
export function ReporterContactFields({
  form,
  initial,
}: {
  form: VLFormState<ReporterAnswers>;
  initial?: ClaimContact;
}) {
  const isMobile = useFieldValue('phoneType', form) === 'Mobile';
  return (
    <>
      <EmailRow {...form.field('email')} initialValue={initial?.email} />
      <PhoneRow
        {...form.field('phone')}
        labelText="Preferred phone number"
        isRequired
        initial={initial?.phoneNumber}
        defaultType="Mobile"
      />
      {isMobile && (
        <View style={styles.consent}>
          <HelperText text="You authorize Vostrell, its affiliates and its agents to use this cell phone number for general servicing purposes (e.g. policy or account management, fraud prevention, reminders) using any of the following: live operators, automated telephone dialing systems, or pre-recorded messages." />
          <VLCheckbox
            {...form.field('textUpdates')}
            text="Text me updates about my claim. Data and messaging rates may apply."
            initialValue={initial?.optInTextMessage}
          />
        </View>
      )}
    </>
  );
}

/** The chosen contact of the policy, to be reached as `ReporterContactFields` say. */
export const reporterIn = (values: ReporterAnswers, contacts: readonly ClaimContact[]) =>
  new ClaimContact({
    ...contacts.find(({ id }) => id && id === values.reporterId),
    email: values.email,
    phoneNumber: phoneIn(values, 'phone'),
    optInTextMessage: values.textUpdates,
  });

export const FraudNotice = ({ fraudLanguage }: { fraudLanguage?: ClaimFraudLanguage }) =>
  fraudLanguage?.language ? (
    <AlertBox icon="warning" color={VLColors.yellowAccent} message={fraudLanguage.language} />
  ) : null;

const styles = StyleSheet.create({ consent: { gap: 20, marginTop: -20, marginBottom: 30 } });
