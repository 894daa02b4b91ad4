import { useBloc, useBlocListener, useBlocState } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Copy, VLText } from '../../../vostrell_ui/text/text';
import { useHiddenFromRecording } from '../../common/hidden_from_recording';
import { callNumber } from '../../common/call_number';
import { logAnalyticsEvent } from '../../common/util';
import { goToSignIn } from '../../services/session';
import { settings } from '../../settings';
import type { AuthFlow, LookUpArguments } from '../auth_flow';
import { FlowPage, Instructions } from '../flow_page';
import { openFoundAccount } from './found_account';
import {
  AgreementNumberGiven,
  FailedToInquireViaAgreementNumber,
  InquiryBloc,
  Inquiring,
  RetrievedPersonalInquiry,
} from './inquiry_bloc';

const noMatch = "Hold on, something didn't match our records. Please check your information and try again.";

/** What analytics calls a look-up that ends without the customer. */
const unsuccessful: Partial<Record<AuthFlow, string>> = {
  fup: 'Contract, Account, Policy number, SS number does not match, screen error, exit',
  reg: 'Member not found , return to Sign Up*',
};

/** The last resort: a number that only one customer has. */
export function EnterAgreementNumber({ type, inquiry }: LookUpArguments) {
  const form = useVLForm<{ accountNumber: string }>();
  const inquiries = useBloc(InquiryBloc);
  useHiddenFromRecording(); // it may be a Social Security number

  useSpinner(useBlocState(inquiries, state => state instanceof Inquiring));
  useBlocListener(inquiries, async state => {
    if (state instanceof RetrievedPersonalInquiry) {
      logAnalyticsEvent('agreement number accepted');
      await openFoundAccount(state.response, { flow: type });
    }
    if (state instanceof FailedToInquireViaAgreementNumber) {
      if (state.isFirstAttempt) void showAlert({ message: noMatch, confirmText: 'Ok' });
      else await offerCall(type);
    }
  });

  const onContinue = () => {
    const typed = form.getFieldValue('accountNumber')!;
    inquiries.submit(new AgreementNumberGiven(type === 'reg' ? typed.trim() : typed, inquiry));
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
  if (isWanted) await callNumber(customerService);
  else logAnalyticsEvent(unsuccessful[type]!);
  goToSignIn();
}

const Bold = ({ children }: { children: string }) => <VLText style={{ fontWeight: '700' }}>{children}</VLText>;
