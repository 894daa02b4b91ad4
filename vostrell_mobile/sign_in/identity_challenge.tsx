import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../base/bloc_react';
import { Argument, navigator, page } from '../../base/navigator';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSpinner } from '../../vostrell_ui/dialogs/spinner';
import { VLRadioGroup, type VLRadioOption } from '../../vostrell_ui/choices/radio_group';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { BottomActionButton } from '../../vostrell_ui/frame/bottom_action_bar';
import { VLOutlineButton } from '../../vostrell_ui/frame/buttons';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { TextButton } from '../../vostrell_ui/frame/text_button';
import { BodyText, HelperText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../common/util';
import type { ContactPoint } from '../services/accounts/contact_point';
import { goToSignIn } from '../services/session';
import { settings } from '../settings';
import { type IdentityChallengeArguments, flowTitles, passcodePage } from './auth_flow';
import {
  LoginBloc,
  LoginCodeRequestedEvent,
  LoginGeneratingPassCodeState,
  LoginOneTimePassCodeActiveState,
  LoginUnsuccessfulOtpConfirmationState,
} from './login_bloc';
import { showNeedHelp } from './need_help_options';

/** Asks where to send the code that confirms who the customer is. */
export function IdentityChallenge(customer: IdentityChallengeArguments) {
  const { type, contactPoints, isCorporate = false } = customer;
  const [choice, choose] = useState<string>();
  const requestCode = useCodeRequest(customer);
  const options = contactOptions(customer);
  const isOutOfReach = isCorporate && contactPoints.length === 0;

  const onContinue = () => {
    const option = options.find(({ value }) => value === choice);
    if (!option) return;
    logAnalyticsEvent(option.event);
    requestCode(option.contactPoint);
  };
  return (
    <ActionView
      pageTitle={flowTitles[type]}
      statusBarBrightness="light"
      color={VLColors.blue}
      leading={<TextButton text="Cancel" onPressed={goToSignIn} />}
      bottomBar={
        isOutOfReach ? (
          <BottomActionButton text={`Go to ${settings.web.name}`} onPressed={signUpOnline} />
        ) : (
          <BottomActionButton text="Continue" onPressed={onContinue} />
        )
      }
    >
      <DefaultPageScroll insets={styles.page}>
        {isOutOfReach ? (
          <BodyText text={`We can't set up your access right now.\n\nPlease go to ${settings.web.name}`} />
        ) : (
          <>
            <BodyText text="A temporary access code will be sent to confirm your identity. Where should it be sent?" />
            <HelperText text="Text message and data rates may apply." />
            <VLRadioGroup semanticLabel="Where to send the code" gridColumns={2} options={options} onChanged={choose} />
          </>
        )}
        <View style={styles.help}>
          <VLOutlineButton
            text="Need Help?"
            onPressed={() =>
              showNeedHelp({
                showReportAnIssue: type !== 'mfa',
                showPrivacyAndSecurity: true,
                showTermsConditions: true,
              })
            }
          />
        </View>
      </DefaultPageScroll>
    </ActionView>
  );
}

/** Each flow has its own holder, which sends the code and remembers whom it is for. */
function useCodeRequest(_customer: IdentityChallengeArguments) {
  const login = useBloc(LoginBloc);
  useSpinner(useBlocState(login, state => state instanceof LoginGeneratingPassCodeState));
  useBlocListener(login, state => {
    if (state instanceof LoginOneTimePassCodeActiveState) void navigator.push(passcodePage('mfa'));
    if (state instanceof LoginUnsuccessfulOtpConfirmationState) {
      void showAlert({ message: state.message, dismissible: false });
    }
  });
  return (contactPoint?: ContactPoint) => login.submit(new LoginCodeRequestedEvent(contactPoint?.type));
}

interface ContactOption extends VLRadioOption<string> {
  /** What analytics calls the choice. */
  event: string;
  /** Absent for a new number. */
  contactPoint?: ContactPoint;
}

const color = VLColors.blue;
const kinds: Record<string, (point: ContactPoint) => Omit<ContactOption, 'value'>> = {
  push: () => ({
    label: 'Push Notification',
    semanticLabel: 'Receive Push Notification',
    icon: 'notification',
    event: 'Requests push code',
    color,
  }),
  phone_number: ({ number }) => ({
    label: number,
    semanticLabel: 'Receive Text Message',
    icon: 'message',
    event: 'Requests text code',
    color,
  }),
  email_address: ({ address }) => ({
    label: address,
    semanticLabel: 'Receive Email',
    icon: 'mail',
    event: 'Requests email code',
    color,
  }),
};
const newNumber: ContactOption = {
  value: 'Update mobile number',
  label: 'Update mobile number',
  icon: 'phone',
  event: 'Selects update mobile phone number',
  color,
};

/** The first contact point of each kind, and in registration a new mobile number. */
function contactOptions({ type, contactPoints, ...customer }: IdentityChallengeArguments): ContactOption[] {
  const options = Object.entries(kinds).flatMap(([value, optionOf]) => {
    const contactPoint = contactPoints.find(point => point.type === value);
    const isOffered = contactPoint && (value !== 'push' || customer.isPushEnabled);
    return isOffered ? [{ value, contactPoint, ...optionOf(contactPoint) }] : [];
  });
  const mayUpdateNumber = type === 'reg' && !customer.isCorporate && !customer.updatePhoneFailed;
  return mayUpdateNumber ? [...options, newNumber] : options;
}

const signUpOnline = () =>
  void navigator.push(
    page(
      'misc',
      new Argument('/theWebView', 'Privacy and Security', {
        title: 'Sign Up For Online Access',
        url: settings.web.signUpForOnlineAccess,
      }),
    ),
  );

const styles = StyleSheet.create({
  page: { padding: 20, gap: 12 },
  help: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 20 },
});
