import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { PhoneField, validMobileNumber } from '../../common/fields/phone_field';
import { Util, logAnalyticsEvent } from '../../common/util';
import { goToSignIn } from '../../services/session';
import { settings } from '../../settings';
import { identityChallengePage, passcodePage } from '../auth_flow';
import { FlowPage, Instructions } from '../flow_page';
import { showNeedHelp } from '../need_help_options';
import {
  AttemptingToUpdatePhoneNumber,
  FailedToVerifyPhoneNumber,
  PhoneNumberVerified,
  RegBloc,
  UpdatePhoneNumberEvent,
} from './reg_bloc';

const mismatch = (attemptsLeft: number) =>
  `We're having trouble matching that number with our records. If there is another number that you have used in the past, try that one.\n\n${attemptsLeft} attempt left.\n\nContact us at ${settings.phone.mobileSupport} if you continue experiencing issues.`;

const tell = (message: string) => showAlert({ message, dismissible: false, backCloses: false });

/** Takes a mobile number that the insurer may know, in place of the contact points on record. There are two tries. */
export function UpdatePhone() {
  const form = useVLForm<{ mobileNumber: string }>();
  const registration = useBloc(RegBloc);

  useSpinner(useBlocState(registration, state => state instanceof AttemptingToUpdatePhoneNumber));
  useBlocListener(registration, async state => {
    if (state instanceof PhoneNumberVerified) {
      logAnalyticsEvent('Mobile number successful update, temp code requested');
      void navigator.push(passcodePage('reg'));
    }
    if (state instanceof FailedToVerifyPhoneNumber) {
      const isLast = state.tries > 1;
      logAnalyticsEvent(`Update phone number does not match, screen error ${isLast ? 'two' : 'one'}`);
      if (isLast) await returnToChallenge(state);
      else await tell(mismatch(1));
    }
  });

  const onContinue = () =>
    registration.submit(new UpdatePhoneNumberEvent(Util.unformatPhoneNumber(form.getFieldValue('mobileNumber')!)));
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
async function returnToChallenge({ user, message }: FailedToVerifyPhoneNumber) {
  logAnalyticsEvent('Update phone number unsuccessful, Verify Identity Screen 1');
  const { ecn, contactPoints = [] } = user ?? {};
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
