import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Failure } from '../../../base/bloc';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { PhoneField, validMobileNumber } from '../../common/fields/phone_field';
import { phoneDigits } from '../../common/phone_digits';
import { logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import type { User } from '../../services/identity/user';
import { goToSignIn } from '../../services/session';
import { settings } from '../../settings';
import { identityChallengePage, passcodePage } from '../auth_flow';
import { FlowPage, Instructions } from '../flow_page';
import { showNeedHelp } from '../need_help_options';
import { wasRefused } from '../refusal';
import { RegBloc, VerifyPhoneNumber } from './reg_bloc';

const mismatch = (attemptsLeft: number) =>
  `We're having trouble matching that number with our records. If there is another number that you have used in the past, try that one.\n\n${attemptsLeft} attempt left.\n\nContact us at ${settings.phone.mobileSupport} if you continue experiencing issues.`;

const tell = (message: string) => showAlert({ message, dismissible: false, backCloses: false });

/** Takes a mobile number that the insurer may know, in place of the contact points on record. There are two tries. */
export function UpdatePhone() {
  const form = useVLForm<{ mobileNumber: string }>();
  const registration = useBloc(RegBloc);
  const send = useSend(registration);
  const [isLastTry, setIsLastTry] = useState(false);

  async function showFailure(failure: Failure) {
    if (!wasRefused(failure)) return showAlert(failure);
    logAnalyticsEvent(`Update phone number does not match, screen error ${isLastTry ? 'two' : 'one'}`);
    setIsLastTry(true);
    await (isLastTry ? returnToChallenge(failure.message, registration.state.user) : tell(mismatch(1)));
  }
  const onContinue = async ({ mobileNumber }: { mobileNumber: string }) => {
    await send(new VerifyPhoneNumber(phoneDigits(mobileNumber)), { showFailure });
    setIsLastTry(false); // Back leads here again
    logAnalyticsEvent('Mobile number successful update, temp code requested');
    void navigator.push(passcodePage('reg'));
  };
  return (
    <FlowPage flow="reg" progress={10} form={form} onContinue={onContinue}>
      <Instructions>Enter your phone number and you will receive a confirmation code to enter.</Instructions>
      <Label
        labelText="Mobile Number"
        bottomHelperText="By selecting Continue, I allow Vostrell to verify phone number ownership through third party services."
      >
        <PhoneField {...form.field('mobileNumber')} isRequired validator={validMobileNumber} />
      </Label>
      <View style={styles.help}>
        <TextButton text="Need Help?" onPressed={() => showNeedHelp()} />
      </View>
    </FlowPage>
  );
}

/** Only the contact points on record are left. */
async function returnToChallenge(message: string, { ecn, contactPoints = [] }: Partial<User> = {}) {
  logAnalyticsEvent('Update phone number unsuccessful, Verify Identity Screen 1');
  if (contactPoints.length === 0) {
    await tell(mismatch(0));
    goToSignIn();
  } else {
    await tell(message);
    navigator.pop();
    navigator.replace(identityChallengePage({ type: 'reg', ecn, contactPoints, updatePhoneFailed: true }));
  }
}

const styles = StyleSheet.create({ help: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' } });
