import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLCheckbox } from '../../vostrell_ui/choices/checkbox';
import { type YesNoOrNotSure, VLYesNo } from '../../vostrell_ui/choices/yes_no';
import { useVLForm } from '../../vostrell_ui/forms/form';
import { Label } from '../../vostrell_ui/forms/label';
import { VLTextInput } from '../../vostrell_ui/forms/text_input';
import { DropdownPicker } from '../../vostrell_ui/pickers/app_picker';
import { VLDatePicker } from '../../vostrell_ui/pickers/date_picker';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { cancelWizard, confirmLeaving } from '../common/elements/cancel_wizard';
import { WizardPage } from '../common/pages/wizard_page';

interface Entries {
  firstName: string;
  lastName: string;
  date: string;
  vehicle: string;
  injured: YesNoOrNotSure;
  comments?: string;
  isTrue: boolean;
}

/** A page as the app has many: it is filled in, checked and left after a question. */
export function FormPage() {
  const form = useVLForm<Entries>();
  const [isSent, setIsSent] = useState(false);
  return (
    <WizardPage
      pageTitle="A form"
      color={VLColors.teal}
      progress={60}
      onCancel={() => cancelWizard({ returnRouteName: '/gallery' })}
      onBack={confirmLeaving}
      form={form}
      continueText="Submit"
      onContinue={() => setIsSent(true)}
    >
      <Label labelText="First name">
        <VLTextInput {...form.field('firstName')} isRequired clearInput />
      </Label>
      <Label labelText="Last name">
        <VLTextInput {...form.field('lastName')} isRequired clearInput />
      </Label>
      <Label labelText="Incident date">
        <VLDatePicker {...form.field('date')} isRequired lastDate={new Date()} />
      </Label>
      <Label labelText="Vehicle">
        <DropdownPicker
          {...form.field('vehicle')}
          isRequired
          title="Please select the vehicle"
          hintText="Please select"
          options={[{ value: '2021 Sedan' }, { value: '2018 Pickup' }]}
        />
      </Label>
      <Label labelText="Was anyone injured?">
        <VLYesNo {...form.field('injured')} notSure />
      </Label>
      <Label labelText="Comments">
        <VLTextInput {...form.field('comments')} />
      </Label>
      <VLCheckbox text="What I entered is true" {...form.field('isTrue')} isRequired />
      <View aria-live="polite">{isSent && <Copy text="Everything is filled in." style={styles.sent} />}</View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({ sent: { marginTop: 20 } });
