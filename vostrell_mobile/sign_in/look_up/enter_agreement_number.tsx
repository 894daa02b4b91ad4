/*
 * Takes one number from a customer whom the earlier answers did not find and looks up the account
 * behind it. The number goes to the inquiry bloc as an event, and the response of an accepted one
 * is handed to openFoundAccount, which chooses between recovery and registration. A first refusal
 * only asks for another try; a second one in a row offers a phone call and ends at sign-in.
 */
import { useState } from 'react';
import type { Failure } from '../../../base/bloc';
import { useBloc } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Copy, VLText } from '../../../vostrell_ui/text/text';
import { callNumber } from '../../common/call_number';
import { useHiddenFromRecording } from '../../common/hidden_from_recording';
import { logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { goToSignIn } from '../../services/session';
import { settings } from '../../settings';
import type { AuthFlow, LookUpArguments } from '../auth_flow';
import { FlowPage, Instructions } from '../flow_page';
import { wasRefused } from '../refusal';
import { openFoundAccount } from './found_account';
import { AgreementNumberGiven, InquiryBloc } from './inquiry_bloc';

const noMatch = "Hold on, something didn't match our records. Please check your information and try again.";

/** What analytics calls a look-up that ends without the customer. */
const unsuccessful: Partial<Record<AuthFlow, string>> = {
  fup: 'Contract, Account, Policy number, SS number does not match, screen error, exit',
  reg: 'Member not found , return to Sign Up*',
};

/** The last resort: a number that only one customer has. */
export function EnterAgreementNumber({ type }: LookUpArguments) {
  const form = useVLForm<{ accountNumber: string }>();
  const send = useSend(useBloc(InquiryBloc));
  // True once a number has been refused, so that the next refusal can be told from the first.
  const [isLastTry, setIsLastTry] = useState(false);
  useHiddenFromRecording(); // it may be a Social Security number

  async function showFailure(failure: Failure) {
    // Only a refusal counts as a wrong number. Another failure, such as a 500, is shown as it is
    // and leaves isLastTry alone.
    if (!wasRefused(failure)) return showAlert(failure);
    setIsLastTry(true);
    // The setter above does not change isLastTry in this closure, which still has the value of its
    // render. On the first refusal it reads false here and noMatch is shown; on the second it
    // reads true and the call is offered.
    await (isLastTry ? offerCall(type) : showAlert({ message: noMatch, confirmText: 'Ok' }));
  }
  const onContinue = async ({ accountNumber }: { accountNumber: string }) => {
    const { response } = await send(new AgreementNumberGiven(accountNumber), { showFailure });
    setIsLastTry(false); // Back may lead here again
    logAnalyticsEvent('agreement number accepted');
    // With the flow "reg" and a response that has a guid, for example, the customer is first asked
    // about resetting the password. As isFirstPage is left out, that question cannot be dismissed.
    await openFoundAccount(response, { flow: type });
  };
  return (
    <FlowPage
      flow={type}
      form={form}
      onContinue={onContinue}
      onCancel={() => {
        logAnalyticsEvent('Member not found Cancel');
        goToSignIn();
      }}
    >
      <Copy text="We couldn't find an account with that information." />
      <Instructions>
        Please enter your <Bold>Account</Bold>, <Bold>Policy</Bold>, <Bold>Contract </Bold>or{'\n'}
        <Bold>Social Security Number</Bold>.
      </Instructions>
      <Label labelText="Enter Number">
        <VLTextInput {...form.field('accountNumber')} isRequired autocorrect={false} />
      </Label>
    </FlowPage>
  );
}

async function offerCall(type: AuthFlow) {
  const { customerService } = settings.phone;
  const isWanted = await showAlert({
    message: `We can't seem to find you in our system. Please call ${customerService} so we can figure it out.`,
    cancelText: 'Cancel',
    confirmText: 'Call',
  });
  if (!isWanted) logAnalyticsEvent(unsuccessful[type]!);
  // Both answers lead to sign-in. It is opened before the call, so the app already stands there
  // when the customer comes back.
  goToSignIn();
  if (isWanted) await callNumber(customerService);
}

const Bold = ({ children }: { children: string }) => <VLText style={{ fontWeight: '700' }}>{children}</VLText>;
