/*
 * Lets a new customer pick a user name, a password and an optional PIN during registration. Two
 * blocs take part: one confirms that the name is free, then the registration bloc receives the
 * credentials and the contact page takes over. That order has to hold, since the later steps run
 * only once the check has resolved.
 */
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { pinFormatter } from '../../../vostrell_ui/formatters';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLObscureInput } from '../../../vostrell_ui/forms/obscure_input';
import { Heading } from '../../../vostrell_ui/text/text';
import { PasswordRulesInput } from '../../common/fields/credential_fields';
import { useSecretField } from '../../common/fields/secret_fields';
import { logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { Validators } from '../../common/validators';
import { contactInformationPage } from '../auth_flow';
import { FlowPage } from '../flow_page';
import { cancelFlow } from '../new_credentials/cancel_flow';
import { ElectronicServiceAgreement } from '../new_credentials/electronic_service_agreement';
import { NewUsernameInput } from '../new_credentials/new_username_input';
import { ConfirmIsFree, UsernameAvailabilityBloc } from '../new_credentials/username_availability_bloc';
import { ChooseCredentials, RegBloc } from './reg_bloc';

/**
 * The agreement is missing here because its value is not passed on; the form merely requires it.
 */
interface Entries {
  username: string;
  password: string;
  accountPin?: string;
}

/** What the new customer will log in with. */
export function ChooseUserName() {
  const form = useVLForm<Entries>();
  const send = useSend(useBloc(UsernameAvailabilityBloc));
  const registration = useBloc(RegBloc);
  // Props for the input. Inside `onContinue` the same name means the typed text and hides this
  // one.
  const password = useSecretField();
  const pin = useSecretField();

  const onContinue = async ({ username, password, accountPin }: Entries) => {
    // Trimmed here and again below in the same way, so the name that was checked is the name that
    // gets registered: ` amy1 ` is `amy1` in both places.
    await send(new ConfirmIsFree(username.trim())); // a name that is taken would fail the whole registration later
    // Logged without a condition, relying on the form not to continue until the required agreement
    // is accepted.
    logAnalyticsEvent('Agreed to ESDDA');
    logAnalyticsEvent('Viable User Name, password, PIN entered');
    // Not awaited, as no answer is needed before moving on. A PIN that was left out stays
    // undefined.
    registration.add(new ChooseCredentials(username.trim(), password.trim(), accountPin?.trim()));
    // Takes this page's place, so going back from the contact page does not reopen it.
    navigator.replace(contactInformationPage());
  };
  return (
    <FlowPage flow="reg" progress={80} form={form} onContinue={onContinue} onCancel={cancelFlow}>
      <Heading text="Choose a username and a password" />
      <Label labelText="Username">
        <NewUsernameInput {...form.field('username')} isRequired />
      </Label>
      <Label labelText="Password">
        <PasswordRulesInput {...form.field('password')} isRequired {...password} />
      </Label>
      <Label
        labelText="Account PIN"
        bottomHelperText={
          'Account PIN is an optional security measure used to verify sensitive information on Amazon Alexa. \n\n*Not applicable to Life, Annuities, and Retirement Plans'
        }
      >
        <VLObscureInput
          {...form.field('accountPin')}
          obscured
          validator={Validators.accountPin}
          inputFormatters={pinFormatter}
          keyboardType="number-pad"
          {...pin}
        />
      </Label>
      <ElectronicServiceAgreement isRequired />
    </FlowPage>
  );
}
