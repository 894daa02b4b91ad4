/*
 * Adds or replaces the customer's mobile number. The form's entry is reduced to digits before save
 * sees it, and those digits are what the service is sent. On success the sign-in state gets the
 * number at once, and the account and the preferences are loaded again.
 */
import { useBloc } from '../../../base/bloc_react';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { PhoneField, dashedPhone, validMobileNumber } from '../../common/fields/phone_field';
import { phoneDigits } from '../../common/phone_digits';
import { AuthBloc, PhoneNumberUpdated } from '../../services/auth_bloc';
import { reloadAccount } from '../account_settings_bloc';
import { reloadPreferences } from '../preferences/preferences_bloc';
import { ChangePhoneNumber } from '../profile_info_bloc';
import { SettingsFormPage } from '../settings_form_page';
import { OnFile } from './profile_fields';
import { useProfileChange } from './use_profile_change';

const title = 'Change mobile number';

export function UpdateMobileNumber({ onFile }: { onFile?: string }) {
  const form = useVLForm<{ number: string }>();
  const auth = useBloc(AuthBloc);
  // Analytics gets this title even when the page is headed as adding a first number.
  const { change, isInDoubt } = useProfileChange(title);

  const save = (digits: string) =>
    change(new ChangePhoneNumber(digits), {
      reportAs: 'Phone_Number_change_success',
      onSaved() {
        // The sign-in state takes the number in two forms, the bare digits and the dashed one to
        // show, both made from the same entry.
        auth.add(new PhoneNumberUpdated(digits, dashedPhone(digits), true));
        reloadAccount();
        reloadPreferences();
      },
    });

  return (
    <SettingsFormPage
      pageTitle={onFile === undefined ? 'Add mobile number' : title}
      form={form}
      isInDoubt={isInDoubt}
      onSave={({ number }) => save(phoneDigits(number))}
    >
      {!!onFile && <OnFile caption="Mobile number on file" value={onFile} />}
      <Label labelText="New mobile number">
        <PhoneField {...form.field('number')} isRequired validator={validMobileNumber} />
      </Label>
    </SettingsFormPage>
  );
}
