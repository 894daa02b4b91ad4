/*
 * Changes the user name of the signed-in customer, who confirms it with the current password. The
 * entries are trimmed and sent together with the identity through useProfileChange, and on success
 * AuthBloc learns the new name before the page closes.
 */
import { useBloc } from '../../../base/bloc_react';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { UsernameRulesInput } from '../../common/fields/credential_fields';
import { AuthBloc, UsernameUpdated } from '../../services/auth_bloc';
import { ChangeUsername } from '../profile_info_bloc';
import { SettingsFormPage } from '../settings_form_page';
import { CurrentPassword } from './profile_fields';
import { useProfileChange } from './use_profile_change';

const title = 'Change username';

interface Entries {
  password: string;
  newUsername: string;
}

export function UpdateUsername() {
  const form = useVLForm<Entries>();
  const auth = useBloc(AuthBloc);
  const { change, isInDoubt } = useProfileChange(title);

  function save({ password, newUsername }: Entries) {
    // Read when the customer saves and not when the page is drawn, so the change goes out with the
    // identity of that moment; without one nothing is sent.
    const { identity } = auth.state;
    if (!identity) return;
    void change(new ChangeUsername(identity, { password: password.trim(), newUsername: newUsername.trim() }), {
      reportAs: 'Username_name_change_success',
      // Takes the name from the saved result and not from the entry, so the app follows what the
      // bloc settled on.
      onSaved: ({ username }) => auth.add(new UsernameUpdated(username)),
    });
  }

  return (
    <SettingsFormPage pageTitle={title} form={form} isInDoubt={isInDoubt} onSave={save}>
      <CurrentPassword {...form.field('password')} />
      <Label labelText="New username">
        <UsernameRulesInput {...form.field('newUsername')} isRequired availability="none" />
      </Label>
    </SettingsFormPage>
  );
}
