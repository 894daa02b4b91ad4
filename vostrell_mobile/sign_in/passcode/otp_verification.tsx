/*
 * Takes a six-character access code and hands it to the bloc that runs the current flow: login for
 * `mfa`, registration for `reg`, recovery for `fup`. The screen owns the form and the length
 * check, while `useCodeCheck` picks the function that submits the code and decides what follows.
 * In `reg` and `fup` an accepted code replaces this page with the next step. In `mfa` the class of
 * the outcome decides between a biometric offer, a forced password change and the login itself.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import type { Failure } from '../../../base/bloc';
import { useBloc, useBlocListener } from '../../../base/bloc_react';
import { type Page, navigator } from '../../../base/navigator';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { accessCodeFormatter } from '../../../vostrell_ui/formatters';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Heading, HelperText } from '../../../vostrell_ui/text/text';
import { useHiddenFromRecording } from '../../common/hidden_from_recording';
import { Reports, logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { NotificationBloc, PushNotificationReceived } from '../../notifications/notification_bloc';
import { AuthBloc, UserLoggedIn } from '../../services/auth_bloc';
import {
  type AuthFlow,
  type OtpVerificationArguments,
  chooseUserNamePage,
  newCredentialsPage,
  offerBiometricSignIn,
  openForcedPasswordChange,
} from '../auth_flow';
import { FlowPage } from '../flow_page';
import {
  AwaitingBioAuthEnrollment,
  LoginBloc,
  MustChangePassword,
  SubmitLoginCode,
  SuccessfulLogin,
} from '../log_in/login_bloc';
import { showNeedHelp } from '../need_help_options';
import { FupBloc, SubmitFupCode } from '../recovery/fup_bloc';
import { wasRefused } from '../refusal';
import { RegBloc, SubmitOtp } from '../registration/reg_bloc';

/**
 * Used twice: the keyboard closes once this length is reached, and Continue refuses a code of
 * another length.
 */
const codeLength = 6;

/** Takes the code that was sent to the customer. */
export function OtpVerification({ type }: OtpVerificationArguments) {
  const form = useVLForm<{ otpCode: string }>();
  const submitCode = useCodeCheck(type);
  useHiddenFromRecording();
  // The message goes into the field whole. The listener submits nothing, so the customer still
  // presses Continue and the length check still applies.
  useBlocListener(useBloc(NotificationBloc), state => {
    if (state instanceof PushNotificationReceived) form.setFieldValue('otpCode', state.message);
  });

  const onContinue = () => {
    // The `!` checks nothing at run time: the required field has to be filled before this runs, or
    // `code.length` throws. `123456` is submitted, `12345` gets the alert.
    const code = form.getFieldValue('otpCode')!;
    if (code.length === codeLength) void submitCode(code);
    else void showAlert({ message: 'Code is Invalid' });
  };
  return (
    <FlowPage flow={type} form={form} onContinue={onContinue}>
      <Heading text="Enter your temporary access code below." />
      <VLTextInput
        {...form.field('otpCode')}
        semanticLabel="Temporary access code"
        isRequired
        inputFormatters={accessCodeFormatter}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        clearInput
        onChanged={code => code?.length === codeLength && Keyboard.dismiss()}
      />
      <View style={styles.note}>
        <HelperText text="Please do not quit this app or you will have to request a new code. You can leave the app to get the code from your email or text without quitting the app. The temporary access code is only valid for 15 minutes." />
      </View>
      <View style={styles.help}>
        <VLOutlineButton
          text="Need Help?"
          onPressed={() => showNeedHelp({ showRequestCode: true, showReportAnIssue: type !== 'mfa' })}
        />
      </View>
    </FlowPage>
  );
}

/** Each flow has a holder of its own. */
function useCodeCheck(type: AuthFlow) {
  // Hooks must run in the same order on each render, so the senders for the three flows are set up
  // whatever `type` is; the choice comes at the end.
  const auth = useBloc(AuthBloc);
  const sendToLogin = useSend(useBloc(LoginBloc));
  const sendToRegistration = useSend(useBloc(RegBloc));
  const sendToRecovery = useSend(useBloc(FupBloc));

  // Typed as a full record, so a flow added to `AuthFlow` without an entry here does not compile.
  const checks: Record<AuthFlow, (code: string) => Promise<void>> = {
    async mfa(code) {
      const outcome = await sendToLogin(new SubmitLoginCode(code));
      const { identity } = outcome;
      if (outcome instanceof AwaitingBioAuthEnrollment) offerBiometricSignIn(identity);
      if (outcome instanceof MustChangePassword && identity) {
        // Popped before the password change opens, so that going back from there does not lead to
        // this page.
        navigator.pop(); // the code is used up
        void openForcedPasswordChange(identity);
      }
      if (outcome instanceof SuccessfulLogin) {
        // Of the three outcomes, this one alone passes the identity to `AuthBloc` here.
        auth.add(new UserLoggedIn(identity));
        Reports.fireUxcamEvent('login_success', { parameters: { type: 'mfa' } });
      }
    },
    async reg(code) {
      await sendToRegistration(new SubmitOtp(code), {
        async showFailure(failure) {
          // The alert is awaited first, so it appears for an outage too. The page closes only
          // after a confirmed refusal; after an outage it stays.
          if ((await tell(failure)) && wasRefused(failure)) navigator.pop(); // a new code is asked for beneath
        },
      });
      goOnTo(chooseUserNamePage());
    },
    async fup(code) {
      // Plain `tell` leaves this page open after a refusal, unlike `reg`, so another code can be
      // typed.
      await sendToRecovery(new SubmitFupCode(code), { showFailure: tell });
      goOnTo(newCredentialsPage());
    },
  };
  return checks[type];
}

/**
 * Returns the alert's promise, which lets `reg` wait for the customer's answer.
 */
function tell(failure: Failure) {
  if (wasRefused(failure)) logAnalyticsEvent('Enters incorrect code, incorrect code message');
  return showAlert(failure);
}

/**
 * Replaces instead of pushing, so going back does not return to a code that has been accepted.
 */
function goOnTo(page: Page) {
  logAnalyticsEvent('Enters correct code');
  navigator.replace(page);
}

const styles = StyleSheet.create({
  note: { paddingTop: 12 },
  help: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 20 },
});
