/*
 * Changes a password in two situations that differ in what follows success. A customer already
 * signed in has the new password passed to AuthBloc, and the page closes. One held up at sign-in
 * cannot cancel, and is logged in with the identity that the change returns.
 */
import { useBloc } from '../../../base/bloc_react';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { PasswordRulesInput } from '../../common/fields/credential_fields';
import { useHiddenFromRecording } from '../../common/hidden_from_recording';
import { AuthBloc, PasswordUpdated, UserLoggedIn } from '../../services/auth_bloc';
import type { Identity } from '../../services/identity/identity';
import { ChangePassword } from '../profile_info_bloc';
import { SettingsFormPage } from '../settings_form_page';
import { CurrentPassword } from './profile_fields';
import { useProfileChange } from './use_profile_change';

const title = 'Change password';

interface Entries {
  current: string;
  changed: string;
}

/**
 * Changes the password of the signed-in customer. Sign-in gives the `identity` of a customer who has to change it
 * first; the change then completes the sign-in.
 */
export function UpdatePassword({ identity: pending }: { identity?: Identity }) {
  const form = useVLForm<Entries>();
  const auth = useBloc(AuthBloc);
  const { change, isInDoubt } = useProfileChange(title);
  useHiddenFromRecording();

  function save({ current, changed }: Entries) {
    // The identity handed over by sign-in goes before the one in AuthBloc; with neither, nothing
    // is sent.
    const identity = pending ?? auth.state.identity;
    if (!identity) return;
    // Trimmed once and used twice, so that the service and AuthBloc get the same text.
    const newPassword = changed.trim();
    void change(new ChangePassword(identity, { password: current.trim(), newPassword }), {
      reportAs: 'Password_change_success',
      onSaved() {
        // In a forced change AuthBloc hears nothing yet: leave gives it the whole identity once
        // the success has been shown.
        if (!pending) auth.add(new PasswordUpdated(newPassword));
      },
      leave: pending && (saved => auth.add(new UserLoggedIn(saved.identity))),
    });
  }

  return (
    <SettingsFormPage pageTitle={title} form={form} isInDoubt={isInDoubt} onSave={save} canCancel={!pending}>
      <CurrentPassword {...form.field('current')} />
      <Label labelText="New password">
        <PasswordRulesInput {...form.field('changed')} isRequired />
      </Label>
    </SettingsFormPage>
  );
}
