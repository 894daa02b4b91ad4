/*
 * Shows the page where the temporary access code is entered and passes the code on to be checked.
 * It can be typed, filled in by the system or taken from a push notification, and it is sent only
 * when Continue is pressed. The page gets no direct answer: the outcome arrives as a state of
 * LoginBloc, which the listener in useCodeCheck turns into an alert, a biometric offer, a forced
 * password change or a finished sign-in.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../base/bloc_react';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSpinner } from '../../vostrell_ui/dialogs/spinner';
import { VLForm, useVLForm } from '../../vostrell_ui/forms/form';
import { VLTextInput } from '../../vostrell_ui/forms/text_input';
import { accessCodeFormatter } from '../../vostrell_ui/formatters';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { BottomActionButton } from '../../vostrell_ui/frame/bottom_action_bar';
import { VLOutlineButton } from '../../vostrell_ui/frame/buttons';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { TextButton } from '../../vostrell_ui/frame/text_button';
import { Heading, HelperText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { Util } from '../common/util';
import { NotificationBloc, PushNotificationReceived } from '../notifications/notification_bloc';
import { AuthBloc, UserLoggedInEvent } from '../services/auth_bloc';
import { goToSignIn } from '../services/session';
import { type OtpVerificationArguments, flowTitles, offerBiometricSignIn, openForcedPasswordChange } from './auth_flow';
import {
  AwaitingBioAuthEnrollment,
  CsrResetState,
  LoginBloc,
  LoginCodeAcceptedState,
  LoginCodeSubmittedMfaEvent,
  LoginCodeVerificationErrorState,
  LoginVerifyingCodeState,
} from './login_bloc';
import { showNeedHelp } from './need_help_options';

/**
 * Continue compares the trimmed code with it. While the customer types, the keyboard goes away as
 * soon as the text is this long.
 */
const codeLength = 6;

/** Takes the code that was sent to the customer. */
export function OtpVerification({ type }: OtpVerificationArguments) {
  const form = useVLForm();
  const submitCode = useCodeCheck();
  // The message is put into the field as it came and nothing is submitted, so the customer still
  // presses Continue and the same checks apply as to a typed code.
  useBlocListener(useBloc(NotificationBloc), state => {
    if (state instanceof PushNotificationReceived) form.setFieldValue('otpCode', state.message);
  });

  const onContinue = async () => {
    // The field is required, so once validation has passed there is a value, which the "!" below
    // relies on.
    if (!(await form.validate())) return;
    // Spaces at the ends don't count: "123456 " is sent as "123456", while "12345" brings up the
    // alert.
    const code = form.getFieldValue<string>('otpCode')!.trim();
    if (code.length === codeLength) submitCode(code);
    else void showAlert({ message: 'Code is Invalid' });
  };
  return (
    <ActionView
      pageTitle={flowTitles[type]}
      statusBarBrightness="light"
      color={VLColors.blue}
      resizeToAvoidBottomInset={false}
      leading={<TextButton text="Cancel" onPressed={goToSignIn} />}
      bottomBar={<BottomActionButton text="Continue" onPressed={onContinue} />}
    >
      <DefaultPageScroll insets={styles.page}>
        <VLForm form={form}>
          <Heading text="Enter your temporary access code below." />
          <VLTextInput
            name="otpCode"
            semanticLabel="Temporary access code"
            isRequired
            inputFormatters={accessCodeFormatter}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            clearInput
            onChanged={code => code?.length === codeLength && Keyboard.dismiss()}
          />
          <HelperText text="Please do not quit this app or you will have to request a new code. You can leave the app to get the code from your email or text without quitting the app. The temporary access code is only valid for 15 minutes. " />
        </VLForm>
        <View style={styles.help}>
          <VLOutlineButton
            text="Need Help?"
            onPressed={() => showNeedHelp({ showRequestCode: true, showReportAnIssue: type !== 'mfa' })}
          />
        </View>
      </DefaultPageScroll>
    </ActionView>
  );
}

/** Each flow has its own holder, which checks the code. */
function useCodeCheck() {
  const login = useBloc(LoginBloc);
  const auth = useBloc(AuthBloc);
  // The spinner stands only while the code is being checked; whichever state comes next, a failure
  // included, takes it away.
  useSpinner(useBlocState(login, state => state instanceof LoginVerifyingCodeState));
  // These are separate tests and not a chain of else, so a state that is an instance of two of the
  // classes sets off both reactions.
  useBlocListener(login, state => {
    // There may be no identity. The biometric offer is still made then, with an undefined user,
    // but the password change is not opened.
    const { identity } = state;
    if (state instanceof LoginCodeVerificationErrorState) void showAlert({ message: state.message });
    if (state instanceof AwaitingBioAuthEnrollment) offerBiometricSignIn(identity?.user);
    if (state instanceof CsrResetState && identity) void openForcedPasswordChange(identity);
    if (state instanceof LoginCodeAcceptedState) {
      // A right code alone does not finish the sign-in here: the identity has to be handed over to
      // AuthBloc.
      auth.add(new UserLoggedInEvent(identity));
      Util.fireUxcamEvent('login_success', { parameters: { type: 'mfa' } });
    }
  });
  // The page doesn't use what submit returns; what comes of the code is told by the listener
  // above.
  return (code: string) => login.submit(new LoginCodeSubmittedMfaEvent(code));
}

/**
 * The help block takes up the height that is left and sets its button at the lower end.
 */
const styles = StyleSheet.create({
  page: { padding: 20, gap: 12 },
  help: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 20 },
});
