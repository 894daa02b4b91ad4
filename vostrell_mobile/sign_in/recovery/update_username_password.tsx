/*
 * Collects the new password, and where needed a new user name, and logs the customer in with them.
 * The recovery bloc supplies the customer; from the account status and current name the page works
 * out whether a new name is compulsory, which in turn steers the labels, the required fields and
 * the analytics. Continue sends the entries to the bloc and passes the identity it gets back to
 * `AuthBloc`.
 */
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLObscureInput } from '../../../vostrell_ui/forms/obscure_input';
import { BodyText } from '../../../vostrell_ui/text/text';
import { PasswordRulesInput } from '../../common/fields/credential_fields';
import { useSecretField } from '../../common/fields/secret_fields';
import { Reports, logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { AuthBloc, UserLoggedIn } from '../../services/auth_bloc';
import type { User } from '../../services/identity/user';
import { FlowPage } from '../flow_page';
import { cancelFlow } from '../new_credentials/cancel_flow';
import { ElectronicServiceAgreement } from '../new_credentials/electronic_service_agreement';
import { NewUsernameInput, isNewName } from '../new_credentials/new_username_input';
import { FupBloc, UpdateCredentials } from './fup_bloc';

/** The last step of a recovery: a new password, and a new user name if the customer needs or wants one. */
export function UpdateUsernamePassword() {
  const form = useVLForm<{ username?: string; newPassword: string; confirmPassword: string; agreement?: boolean }>();
  const auth = useBloc(AuthBloc);
  const recovery = useBloc(FupBloc);
  const user = useBlocState(recovery, state => state.user);
  // One secret field per input, so the two share no state. Their props are spread last and win
  // over props of the same name set before them.
  const password = useSecretField();
  const confirmation = useSecretField();
  const currentName = user?.userName;
  // `needsName` says that a name must be created, `hasNewName` that the field holds one differing
  // from the current name. Either makes the field required, but the second alone decides whether a
  // name is sent.
  const needsName = mustCreateName(user);
  const hasNewName = isNewName(useFieldValue('username', form), currentName);
  const send = useSend(recovery);

  const onContinue = async () => {
    // An agreement that was not shown or not ticked is undefined and counts as not accepted, so
    // the bloc then records none. An unchanged name goes out as undefined, which keeps the held
    // one.
    const { username, newPassword, agreement } = form.getValues();
    const { identity } = await send(
      new UpdateCredentials(newPassword, agreement === true, hasNewName ? username : undefined),
    );
    logAnalyticsEvent(needsName ? 'User name and password created' : 'Updates user name, resets password');
    // Counted as a login only for customers who could have kept their name; the login below
    // happens in both cases.
    if (!needsName) Reports.fireUxcamEvent('login_success', { parameters: { type: 'fup' } });
    auth.add(new UserLoggedIn(identity));
  };
  return (
    <FlowPage flow="fup" form={form} onContinue={onContinue} onCancel={cancelFlow}>
      <BodyText text={needsName ? 'Create your username' : "If you'd like, you may update your current username"} />
      <Label labelText={needsName ? 'Username' : 'Update Username'}>
        <NewUsernameInput
          {...form.field('username')}
          isRequired={needsName || hasNewName}
          initialValue={isTemporary(currentName) ? '' : currentName}
          currentName={currentName}
        />
      </Label>
      <BodyText text="Reset your password" />
      <Label labelText="New password">
        <PasswordRulesInput {...form.field('newPassword')} isRequired {...password} />
      </Label>
      <Label labelText="Confirm Password">
        <VLObscureInput
          {...form.field('confirmPassword')}
          isRequired
          obscured
          autoComplete="new-password"
          validator={entry =>
            entry === form.getFieldValue('newPassword') ? null : 'New Password and Confirm Password must match.'
          }
          {...confirmation}
        />
      </Label>
      <ElectronicServiceAgreement
        isRequired={user?.accountStatus === 'PROXY' || !user?.esaCompliant}
        onAccepted={() => logAnalyticsEvent(`Agreed to ESDDA${needsName ? ', Policy Scroll Collection' : ''}`)}
      />
    </FlowPage>
  );
}

/**
 * Such a name is not offered as the initial value: `TempId12` leaves the field blank. A missing
 * name does not count as temporary.
 */
const isTemporary = (name = '') => name.toLowerCase().includes('temp');

/** Only who has chosen the current name may keep it. */
function mustCreateName({ accountStatus = '', userName = '' }: Partial<User> = {}): boolean {
  // For `PROXY` the name decides: `tempid77` must be replaced, `jamesmiller1` may stay. For other
  // statuses the list below decides, so a missing user or status means that a name has to be
  // created.
  if (accountStatus === 'PROXY') return userName.toUpperCase().includes('TEMPID');
  return !['ENABLED', 'INSTANT', 'ACTIVATED'].includes(accountStatus);
}
