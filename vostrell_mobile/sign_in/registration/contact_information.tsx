/*
 * Collects an email address and an optional mobile number, then registers the customer with them.
 * The registration bloc supplies a number it already holds as the initial value, and on success
 * its identity goes to `AuthBloc` as a newly registered user. Failures take a path of their own
 * through `tell`, which may end the registration.
 */
import type { Failure } from '../../../base/bloc';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { Heading } from '../../../vostrell_ui/text/text';
import { EmailField } from '../../common/fields/email_field';
import { PhoneField, dashedPhone } from '../../common/fields/phone_field';
import { phoneDigits } from '../../common/phone_digits';
import { Reports, logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { Validators } from '../../common/validators';
import { AuthBloc, UserRegistered } from '../../services/auth_bloc';
import { goToSignIn } from '../../services/session';
import { FlowPage, Instructions } from '../flow_page';
import { wasRefused } from '../refusal';
import { RegBloc, RegisterUser } from './reg_bloc';

interface Entries {
  emailAddress: string;
  mobileNumber?: string;
}

/** The last step of a registration, which opens the account. */
export function ContactInformation() {
  const form = useVLForm<Entries>();
  const auth = useBloc(AuthBloc);
  const registration = useBloc(RegBloc);
  // Undefined while the bloc has no user or no number; the phone field then starts without a
  // value.
  const verifiedNumber = useBlocState(registration, state => state.user?.phoneNumber);
  const send = useSend(registration);

  const onContinue = async ({ emailAddress, mobileNumber }: Entries) => {
    // The field shows dashes, so the number is reduced by `phoneDigits` before it is sent. An
    // empty or missing entry skips that step and is passed on as it is.
    const event = new RegisterUser(emailAddress, mobileNumber && phoneDigits(mobileNumber));
    const { identity } = await send(event, { showFailure: tell });
    // The `!` relies on a successful registration carrying an identity. The page itself does not
    // navigate afterwards; the event is what moves things on.
    auth.add(new UserRegistered(identity!));
    // Reported after the send has resolved, so a failed attempt is not counted as a registration.
    Reports.fireUxcamEvent('reg_success');
    logAnalyticsEvent('Sign up Completed');
  };
  return (
    <FlowPage flow="reg" progress={100} form={form} onContinue={onContinue}>
      <Heading text="Contact Information" />
      <Instructions>
        {
          "We need your email and mobile number (optional). Don't worry, we won't share this, and we only use it to contact you when needed by Vostrell representatives."
        }
      </Instructions>
      <Label labelText="Email Address">
        <EmailField {...form.field('emailAddress')} isRequired />
      </Label>
      <Label
        labelText="Mobile Number"
        bottomHelperText="By providing your mobile number, you consent to receiving text message confirmation codes from Vostrell and certify that you are the account holder or have the account holder's permission. Message and data rates may apply."
      >
        <PhoneField
          {...form.field('mobileNumber')}
          initialValue={verifiedNumber && dashedPhone(verifiedNumber)}
          validator={Validators.usPhone}
        />
      </Label>
    </FlowPage>
  );
}

/** A refusal ends the registration, unless the customer dismisses it to try again. */
async function tell(failure: Failure) {
  // After an outage or another failure that is no refusal, the form stays open and Continue can be
  // pressed again. After a refusal, confirming the alert leads to the sign-in page, while
  // dismissing it gives a falsy result and keeps the entries on screen.
  if (!wasRefused(failure)) await showAlert(failure);
  else if (await showAlert({ message: failure.message, dismissible: true })) goToSignIn();
}
