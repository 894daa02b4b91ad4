/*
 * Replaces the customer's email address and brings the rest of the app into line with it. The form
 * hands the new address to save, which sends it through useProfileChange; only a success reaches
 * onSaved, and the page closes after that. The sign-in state and the account settings are given
 * the new address directly, while the preferences are fetched again.
 */
import { useBloc } from '../../../base/bloc_react';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { breakable } from '../../../vostrell_ui/text/text';
import { EmailField } from '../../common/fields/email_field';
import { AuthBloc, EmailUpdated } from '../../services/auth_bloc';
import { AccountSettingsBloc, EmailChanged } from '../account_settings_bloc';
import { reloadPreferences } from '../preferences/preferences_bloc';
import { ChangeEmail } from '../profile_info_bloc';
import { SettingsFormPage } from '../settings_form_page';
import { OnFile } from './profile_fields';
import { useProfileChange } from './use_profile_change';

const title = 'Change email';

export function UpdateEmailAddress({ onFile }: { onFile: string }) {
  const form = useVLForm<{ email: string }>();
  const auth = useBloc(AuthBloc);
  const account = useBloc(AccountSettingsBloc);
  const { change, isInDoubt } = useProfileChange(title);

  const save = (email: string) =>
    change(new ChangeEmail(email), {
      reportAs: 'Email_change_success',
      onSaved() {
        auth.add(new EmailUpdated(email, true));
        account.add(new EmailChanged(email));
        // Preferences carry contact points of their own, so the record loaded earlier may still
        // name the old address.
        reloadPreferences();
      },
    });

  return (
    <SettingsFormPage pageTitle={title} form={form} isInDoubt={isInDoubt} onSave={({ email }) => save(email)}>
      <OnFile caption="Email address on file" value={breakable(onFile)} />
      <Label labelText="New email address">
        <EmailField {...form.field('email')} isRequired />
      </Label>
    </SettingsFormPage>
  );
}
