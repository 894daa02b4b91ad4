/*
 * Offers the ways in which a confirmation code can be sent and asks for it in the customer's flow.
 * contactOptions turns the contact points into radio options, and on Continue the chosen value
 * leads back to its point. useCodeRequest passes that to the bloc of the flow, and the page for
 * the code opens after the request. A new mobile number takes another path, through RegBloc to the
 * page that updates it.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { BodyText, HelperText, breakable } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import type { ContactPoint } from '../../services/accounts/contact_point';
import { goToSignIn } from '../../services/session';
import { settings } from '../../settings';
import { openWebPage } from '../../web_pages/open_web_page';
import { type AuthFlow, type IdentityChallengeArguments, passcodePage, updatePhonePage } from '../auth_flow';
import { FlowPage } from '../flow_page';
import { LoginBloc, RequestLoginCode } from '../log_in/login_bloc';
import { showNeedHelp } from '../need_help_options';
import { FupBloc, RequestFupCode } from '../recovery/fup_bloc';
import { wasRefused } from '../refusal';
import { GenerateOtp, GoToUpdatePhoneNumber, RegBloc } from '../registration/reg_bloc';

/** Asks where to send the code that confirms who the customer is. */
export function IdentityChallenge(customer: IdentityChallengeArguments) {
  const { type, contactPoints, isCorporate = false } = customer;
  const form = useVLForm<{ contactMethod?: string }>();
  const reg = useBloc(RegBloc);
  const requestCode = useCodeRequest(customer);
  const options = contactOptions(customer);
  // A corporate customer is never offered a new number, so without contact points there would be
  // nothing to choose. The page then points to the web instead.
  const isOutOfReach = isCorporate && contactPoints.length === 0;

  const onContinue = () => {
    // The form holds only the value, such as "phone_number"; the option is looked up again for its
    // contact point and its analytics name.
    const chosen = options.find(({ value }) => value === form.getFieldValue('contactMethod'));
    // Without a choice, Continue does nothing, and no event is logged.
    if (!chosen) return;
    logAnalyticsEvent(chosen.event);
    // The new number is the one option without a contact point, so only that goes on to the lines
    // below.
    if (chosen.contactPoint) return requestCode(chosen.contactPoint);
    // The page for the new number is opened without arguments, so the customer is handed to
    // RegBloc, and that before the page opens.
    reg.add(new GoToUpdatePhoneNumber(customer));
    void navigator.push(updatePhonePage());
  };
  return (
    <FlowPage
      flow={type}
      form={form}
      onContinue={isOutOfReach ? signUpOnline : onContinue}
      continueText={isOutOfReach ? `Go to ${settings.web.name}` : undefined}
    >
      {isOutOfReach ? (
        <BodyText text={`We can't set up your access right now.\n\nPlease go to ${settings.web.name}`} />
      ) : (
        <View style={styles.choice}>
          <BodyText text="A temporary access code will be sent to confirm your identity. Where should it be sent?" />
          <HelperText text="Text message and data rates may apply." />
          <VLRadioGroup
            {...form.field('contactMethod')}
            semanticLabel="Where to send the code"
            gridColumns={2}
            options={options}
          />
        </View>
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
    </FlowPage>
  );
}

/** Each flow has a holder of its own. */
function useCodeRequest(customer: IdentityChallengeArguments) {
  // All three hooks run whatever the flow is, because React needs the same hooks in the same order
  // on each render. The flow is chosen only in the return.
  const sendToLogin = useSend(useBloc(LoginBloc));
  const sendToRegistration = useSend(useBloc(RegBloc));
  const sendToRecovery = useSend(useBloc(FupBloc));
  const askForCode = () => void navigator.push(passcodePage(customer.type));

  // The key type covers every flow, so a new one does not compile until it says here how its code
  // is requested. Each entry awaits its request before it opens the page for the code.
  const requests: Record<AuthFlow, (point: ContactPoint) => Promise<void>> = {
    // Signing in passes on only the kind of contact point. Registration passes the whole point and
    // the customer, recovery the kind and the customer.
    async mfa({ type }) {
      await sendToLogin(new RequestLoginCode(type), {
        showFailure: ({ message }) => showAlert({ message, dismissible: false }),
      });
      askForCode();
    },
    async reg(point) {
      await sendToRegistration(new GenerateOtp(point, customer));
      askForCode();
    },
    async fup({ type }) {
      await sendToRecovery(new RequestFupCode(type, customer), {
        async showFailure(failure) {
          // The alert is awaited so that the page doesn't change under it. Only a refusal that the
          // customer has confirmed leads to sign-in; after an outage the page stays for another
          // try.
          if ((await showAlert(failure)) && wasRefused(failure)) goToSignIn();
        },
      });
      askForCode();
    },
  };
  return requests[customer.type];
}

interface ContactOption extends VLRadioOption<string> {
  /** What analytics calls the choice. */
  event: string;
  /** Absent for a new number. */
  contactPoint?: ContactPoint;
}

const color = VLColors.blue;
/**
 * The keys are matched against the type of a contact point, and their order is the order of the
 * options. A point of any other type is not offered.
 */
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
  // The address may be absent; breakable is not called then, and the label has no text.
  email_address: ({ address }) => ({
    label: address && breakable(address),
    semanticLabel: 'Receive Email',
    icon: 'mail',
    event: 'Requests email code',
    color,
  }),
};
/**
 * The value differs from every key in kinds, so it cannot be taken for a contact point's option.
 */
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
    // Only the first match counts: of two phone numbers, the one that comes earlier in the list is
    // offered.
    const contactPoint = contactPoints.find(point => point.type === value);
    // A push contact point is not enough by itself; isPushEnabled has to be set as well.
    const isOffered = contactPoint && (value !== 'push' || customer.isPushEnabled);
    // An empty list adds nothing to the result. With a point of each kind and push not enabled,
    // two options are left, text and email; where a new number may be given, it makes three.
    return isOffered ? [{ value, contactPoint, ...optionOf(contactPoint) }] : [];
  });
  // After a failed update the option is gone, so the customer is left with the contact points that
  // are known.
  const mayUpdateNumber = type === 'reg' && !customer.isCorporate && !customer.updatePhoneFailed;
  return mayUpdateNumber ? [...options, newNumber] : options;
}

/**
 * Takes the place of onContinue when isOutOfReach is true, so the same button opens the web page
 * and no code is requested.
 */
const signUpOnline = () =>
  openWebPage('Privacy and Security', {
    title: 'Sign Up For Online Access',
    url: settings.web.signUpForOnlineAccess,
  });

const styles = StyleSheet.create({
  choice: { gap: 12 },
  help: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 20 },
});
