import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useRsaRequest } from '../rsa_page';
import type { ContactStepValues } from './contact_answers';

const modes: VLRadioOption<string>[] = [
  { value: 'SMS', label: 'Text', icon: 'message', color: VLColors.greenAccent },
  { value: 'Email', label: 'Email', icon: 'mail', color: VLColors.greenAccent },
  { value: 'VoiceCall', label: 'Automated Call', icon: 'phone', color: VLColors.greenAccent },
];

const rates = 'Data and messaging rates may apply.';
/** By type of phone and mode. */
const consents: Record<string, string[] | undefined> = {
  'Mobile SMS': [
    rates,
    'By choosing Text and providing your mobile phone number, you are consenting to receive text messages about roadside assistance from Vostrell and its third party vendor.',
  ],
  'Work SMS': [rates],
  'Mobile VoiceCall': [
    'You authorize the Vostrell Family of Companies and its third party vendors to use this cell phone number for general servicing purposes (e.g. roadside assistance) using any of the following: live operators, automated telephone dialing systems, or pre-recorded messages.',
  ],
};

/** How the customer hears of the help's progress. A landline gets no texts. */
export function NotificationFields({ form }: { form: VLFormState<ContactStepValues> }) {
  const { notificationPreferences: saved } = useRsaRequest();
  const phoneType = useFieldValue('phoneType', form);
  const mode = useFieldValue('preferredMode', form);
  const offered = modes.filter(({ value }) => value !== 'SMS' || phoneType !== 'Home');
  const isWithdrawn = mode !== undefined && !offered.some(({ value }) => value === mode);
  useEffect(() => {
    if (isWithdrawn) form.setFieldValue('preferredMode', undefined);
  }, [form, isWithdrawn]);

  return (
    <>
      <Label labelText="Select notification preference" margin={20}>
        <VLRadioGroup
          {...form.field('preferredMode')}
          isRequired
          options={offered}
          initialValue={saved?.preferredMode}
        />
      </Label>
      <View style={styles.consents}>
        {consents[`${phoneType} ${mode}`]?.map(text => (
          <HelperText key={text} text={text} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ consents: { gap: 12 } });
