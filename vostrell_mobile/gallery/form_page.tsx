import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLCheckbox } from '../../vostrell_ui/choices/checkbox';
import { VLYesNo } from '../../vostrell_ui/choices/yes_no';
import { VLForm, useVLForm } from '../../vostrell_ui/forms/form';
import { Label } from '../../vostrell_ui/forms/label';
import { VLTextInput } from '../../vostrell_ui/forms/text_input';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { BottomActionButton } from '../../vostrell_ui/frame/bottom_action_bar';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { DropdownPicker } from '../../vostrell_ui/pickers/app_picker';
import { VLDatePicker } from '../../vostrell_ui/pickers/date_picker';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { VLCancelButton, confirmLeaving } from '../common/elements/cancel_button';

/** A page as the app has many: it is filled in, checked and left after a question. */
export function FormPage() {
  const form = useVLForm();
  const [isSent, setIsSent] = useState(false);
  const submit = async () => setIsSent(await form.validate());
  return (
    <ActionView
      pageTitle="A form"
      statusBarBrightness="light"
      color={VLColors.teal}
      progress={60}
      leading={<VLCancelButton buttonColor={VLColors.teal} returnRouteName="/gallery" />}
      bottomBar={<BottomActionButton text="Submit" onPressed={submit} />}
    >
      <DefaultPageScroll insets={styles.page}>
        <VLForm form={form} onWillPop={() => confirmLeaving()}>
          <Label labelText="First name">
            <VLTextInput name="firstName" isRequired clearInput />
          </Label>
          <Label labelText="Last name">
            <VLTextInput name="lastName" isRequired clearInput />
          </Label>
          <Label labelText="Incident date">
            <VLDatePicker name="date" isRequired lastDate={new Date()} />
          </Label>
          <Label labelText="Vehicle">
            <DropdownPicker
              name="vehicle"
              isRequired
              title="Please select the vehicle"
              hintText="Please select"
              options={[{ value: '2021 Sedan' }, { value: '2018 Pickup' }]}
            />
          </Label>
          <Label labelText="Was anyone injured?">
            <VLYesNo name="injured" notSure />
          </Label>
          <Label labelText="Comments">
            <VLTextInput name="comments" />
          </Label>
          <VLCheckbox text="What I entered is true" name="isTrue" isRequired />
          <View aria-live="polite">{isSent && <Copy text="Everything is filled in." style={styles.sent} />}</View>
        </VLForm>
      </DefaultPageScroll>
    </ActionView>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 }, sent: { marginTop: 20 } });
