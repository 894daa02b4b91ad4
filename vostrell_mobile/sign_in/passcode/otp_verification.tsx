import { Keyboard, StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { accessCodeFormatter } from '../../../vostrell_ui/formatters';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Heading, HelperText } from '../../../vostrell_ui/text/text';
import { useHiddenFromRecording } from '../../common/hidden_from_recording';
import { Util, logAnalyticsEvent } from '../../common/util';
import { NotificationBloc, PushNotificationReceived } from '../../notifications/notification_bloc';
import { AuthBloc, UserLoggedInEvent } from '../../services/auth_bloc';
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
  CsrResetState,
  LoginCodeAcceptedState,
  LoginCodeSubmittedMfaEvent,
  LoginCodeVerificationErrorState,
  LoginVerifyingCodeState,
} from '../log_in/login_bloc';
import { showNeedHelp } from '../need_help_options';
import {
  FupGeneratedPassCodeState,
  FupOtpCodeSubmittedEvent,
  OtpCodeAcceptedState,
  OtpCodeVerificationErrorState,
} from '../recovery/fup_bloc';
import { AcceptedOtpState, AttemptingOtpSubmit, OtpSubmittedEvent, RejectedOtpState } from '../registration/reg_bloc';
import { useFlowHolders } from './flow_holders';

const codeLength = 6;

/** Takes the code that was sent to the customer. */
export function OtpVerification({ type }: OtpVerificationArguments) {
  const form = useVLForm<{ otpCode: string }>();
  const submitCode = useCodeCheck(type);
  useHiddenFromRecording();
  useBlocListener(useBloc(NotificationBloc), state => {
    if (state instanceof PushNotificationReceived) form.setFieldValue('otpCode', state.message);
  });

  const onContinue = () => {
    const code = form.getFieldValue('otpCode')!.trim();
    if (code.length === codeLength) submitCode(code);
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

function useCodeCheck(type: AuthFlow) {
  const auth = useBloc(AuthBloc);
  const { login, reg, fup } = useFlowHolders([LoginVerifyingCodeState, AttemptingOtpSubmit, FupGeneratedPassCodeState]);
  useBlocListener(login, state => {
    const { identity } = state;
    if (state instanceof LoginCodeVerificationErrorState) void showAlert({ message: state.message });
    if (state instanceof AwaitingBioAuthEnrollment) offerBiometricSignIn(identity?.user);
    if (state instanceof CsrResetState && identity) {
      navigator.pop(); // the code is used up
      void openForcedPasswordChange(identity);
    }
    if (state instanceof LoginCodeAcceptedState) {
      auth.add(new UserLoggedInEvent(identity));
      Util.fireUxcamEvent('login_success', { parameters: { type: 'mfa' } });
    }
  });
  useBlocListener(reg, async state => {
    if (state instanceof AcceptedOtpState) {
      logAnalyticsEvent('Enters correct code');
      navigator.replace(chooseUserNamePage());
    }
    if (state instanceof RejectedOtpState) {
      logWrongCode(state.attempt);
      // A new code is asked for on the page beneath.
      if (await showAlert({ message: state.message })) navigator.pop();
    }
  });
  useBlocListener(fup, state => {
    if (state instanceof OtpCodeAcceptedState) {
      logAnalyticsEvent('Enters correct code');
      navigator.replace(newCredentialsPage());
    }
    if (state instanceof OtpCodeVerificationErrorState) {
      logWrongCode(state.attempt);
      void showAlert({ message: state.message });
    }
  });

  const checks: Record<AuthFlow, (code: string) => void> = {
    mfa: code => login.submit(new LoginCodeSubmittedMfaEvent(code)),
    reg: code => reg.submit(new OtpSubmittedEvent(code)),
    fup: code => fup.submit(new FupOtpCodeSubmittedEvent(code)),
  };
  return checks[type];
}

const logWrongCode = (attempt: number) =>
  logAnalyticsEvent(`Enters incorrect code, incorrect code message${attempt === 1 ? '' : ' 2nd time'}`);

const styles = StyleSheet.create({
  note: { paddingTop: 12 },
  help: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 20 },
});
