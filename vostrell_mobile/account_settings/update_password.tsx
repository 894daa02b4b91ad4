import { useBloc, useBlocListener, useBlocState } from '../../base/bloc_react';
import { navigator } from '../../base/navigator';
import { showSuccess } from '../../vostrell_ui/dialogs/confirmation_modal';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSpinner } from '../../vostrell_ui/dialogs/spinner';
import { VLForm, useVLForm } from '../../vostrell_ui/forms/form';
import { Label } from '../../vostrell_ui/forms/label';
import { VLObscureInput } from '../../vostrell_ui/forms/obscure_input';
import { PasswordRulesInput } from '../../vostrell_ui/forms/rules_input';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { BottomActionButton } from '../../vostrell_ui/frame/bottom_action_bar';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { VLCancelButton } from '../common/elements/cancel_button';
import { useHiddenFromRecording } from '../common/hidden_from_recording';
import { Util } from '../common/util';
import { AuthBloc, UserLoggedInEvent } from '../services/auth_bloc';
import type { Identity } from '../services/identity/identity';
import {
  ProfileInfoBloc,
  ProfileInfoErrorState,
  ProfileInfoLoadingState,
  UpdatePasswordEvent,
  UpdatePasswordSuccessState,
} from './profile_info_bloc';

/**
 * Changes the password of the signed-in customer. Sign-in gives the `identity` of a customer who has to change it
 * first; the change then completes the sign-in.
 */
export function UpdatePassword({ identity: pending }: { identity?: Identity }) {
  const form = useVLForm<{ current: string; changed: string }>();
  const profile = useBloc(ProfileInfoBloc);
  const auth = useBloc(AuthBloc);
  const signedIn = useBlocState(auth, state => state.identity);
  const identity = pending ?? signedIn;

  useHiddenFromRecording();
  useSpinner(useBlocState(profile, state => state instanceof ProfileInfoLoadingState));
  useBlocListener(profile, async state => {
    if (state instanceof ProfileInfoErrorState) void showAlert({ message: state.errorMessage });
    if (state instanceof UpdatePasswordSuccessState) {
      Util.fireAnalyticsEvent('Password_change_success', { parameters: { page: 'Change password' } });
      if (!(await showSuccess({ color: VLColors.blue }))) return;
      if (pending) auth.add(new UserLoggedInEvent(state.identity));
      else navigator.pop();
    }
  });

  const onSave = async () => {
    if (!identity || !(await form.validate())) return;
    const { current, changed } = form.getValues();
    profile.submit(new UpdatePasswordEvent(identity, current.trim(), changed.trim()));
  };
  return (
    <ActionView
      pageTitle="Change password"
      statusBarBrightness="light"
      color={VLColors.blue}
      leading={pending ? undefined : <VLCancelButton buttonColor={VLColors.blue} returnRouteName="/accountSettings" />}
      bottomBar={<BottomActionButton text="Save" onPressed={onSave} />}
    >
      <DefaultPageScroll insets={{ padding: 20 }}>
        <VLForm form={form}>
          <Label labelText="Current password">
            <VLObscureInput {...form.field('current')} isRequired obscured autoComplete="current-password" />
          </Label>
          <Label labelText="New password">
            <PasswordRulesInput {...form.field('changed')} isRequired />
          </Label>
        </VLForm>
      </DefaultPageScroll>
    </ActionView>
  );
}
