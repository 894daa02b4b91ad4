import type { ReactElement } from 'react';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { EmailField } from '../../common/fields/email_field';
import { PhoneField, validMobileNumber } from '../../common/fields/phone_field';
import { useHiddenFromRecording } from '../../common/hidden_from_recording';
import { phoneDigits } from '../../common/phone_digits';
import { logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { Validators } from '../../common/validators';
import { type AuthFlow, type ChallengeFieldArguments, agreementNumberPage, challengeFieldPage } from '../auth_flow';
import { FlowPage, Instructions } from '../flow_page';
import { wasRefused } from '../refusal';
import { openFoundAccount } from './found_account';
import {
  type ChallengeAnswer,
  ChallengeAnswered,
  InquiryBloc,
  type MultiplePersonInquiryMatches,
} from './inquiry_bloc';

interface Challenge {
  /** The name of the page in analytics. */
  screen: string;
  /** What analytics calls an answer that found the customer. */
  accepted: string;
  label: string;
  field: ReactElement;
  answer(value: string): ChallengeAnswer;
}
const answerField = { name: 'answer', isRequired: true };

/** What the service can ask for to tell customers apart. */
const challenges: Record<string, Challenge> = {
  phoneNumber: {
    screen: 'IAM, Phone Number Screen',
    accepted: 'phone accepted',
    label: 'Phone Number',
    field: <PhoneField {...answerField} validator={validMobileNumber} />,
    answer: value => ({ phoneNumber: phoneDigits(value) }),
  },
  email: {
    screen: 'IAM, Email Address Screen',
    accepted: 'email accepted',
    label: 'Email Address',
    field: <EmailField {...answerField} />,
    answer: email => ({ email }),
  },
  dateOfBirth: {
    screen: 'IAM, Date Of Birth Screen',
    accepted: 'DOB accepted',
    label: 'Date of Birth',
    field: <VLDatePicker {...answerField} validator={Validators.date} initialDate={new Date(2000, 0, 1)} />,
    answer: dob => ({ dob }),
  },
  addressNumber: {
    screen: 'IAM, House Number Screen',
    accepted: 'addressNumber accepted',
    label: 'House number',
    field: (
      <VLTextInput
        {...answerField}
        hintText="123456"
        inputFormatters={[digitsOnly]}
        maxLength={6}
        keyboardType="number-pad"
        clearInput
      />
    ),
    answer: addressNumber => ({ addressNumber }),
  },
};

/** Asks for the one value that tells the customers found apart. */
export function ChallengeField({ type, criterion, inquiry }: ChallengeFieldArguments) {
  const { accepted, label, field, answer } = challenges[criterion];
  const form = useVLForm<{ answer: string }>();
  const send = useSend(useBloc(InquiryBloc));
  useHiddenFromRecording(criterion === 'dateOfBirth');

  const onContinue = async (entries: { answer: string }) => {
    const { response } = await send(new ChallengeAnswered(answer(entries.answer), inquiry), {
      showFailure(failure) {
        if (!wasRefused(failure)) return showAlert(failure);
        logAnalyticsEvent('Member not found, additional information required, continue');
        void navigator.push(agreementNumberPage(type));
      },
    });
    logAnalyticsEvent(accepted);
    await openFoundAccount(response, { flow: type });
  };
  return (
    <FlowPage flow={type} form={form} onContinue={onContinue}>
      <Instructions>
        {
          'We need a little more info to look up your account.  Enter the following as it appears on Vostrell documents.'
        }
      </Instructions>
      <Label labelText={label}>{field}</Label>
    </FlowPage>
  );
}

/** Asks for what tells the customers found apart; where nothing does, for a number that only one of them has. */
export function openChallenge(type: AuthFlow, { inquiry, response }: MultiplePersonInquiryMatches) {
  const criterion = response.uniquenessCriteria?.[0] ?? '';
  const screen = challenges[criterion]?.screen;
  logAnalyticsEvent('Member not found, additional information required, continue');
  void navigator.push(screen ? challengeFieldPage(screen, { type, criterion, inquiry }) : agreementNumberPage(type));
}
