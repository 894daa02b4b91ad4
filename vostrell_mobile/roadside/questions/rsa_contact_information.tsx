import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { ClaimPhoneNumber } from '../../claims/models/claim_contact';
import { EmailRow, PhoneRow } from '../../claims/wizard/contact_blocks';
import { dashedPhone } from '../../common/fields/phone_field';
import { useSend } from '../../common/use_send';
import { PolicyDetailsBloc } from '../../services/policy_details/policy_details_bloc';
import { useSignedInCustomer } from '../../services/signed_in_customer';
import { RsaBloc } from '../rsa_bloc';
import { RsaPage, useRsaForm, useRsaRequest } from '../rsa_page';
import { steps } from '../steps';
import { type ContactStepValues, contactInformationEvent, otherPerson } from './contact_answers';
import { NotificationFields } from './notification_fields';

const personOption = (person: { value: string; label?: string }): VLRadioOption<string> => ({
  ...person,
  icon: 'person',
  color: VLColors.greenAccent,
});

/** Who asks for help, and how they are reached. */
export function RsaContactInformation() {
  const rsa = useBloc(RsaBloc);
  const saved = useBlocState(rsa);
  const drivers = useBlocState(useBloc(PolicyDetailsBloc), ({ data }) => data?.drivers ?? []);
  const send = useSend(rsa);
  const form = useRsaForm<ContactStepValues>('contact');
  const isOtherPerson = useFieldValue('reporter', form) === otherPerson;
  const { email, phone } = useKnownContact();
  const reporters = [
    ...drivers.map(({ driverId, driverDisplayName }) => ({ value: String(driverId), label: driverDisplayName })),
    { value: otherPerson, label: 'OTHER' },
  ];

  const goOn = async (values: ContactStepValues) => {
    await send(contactInformationEvent(values, { drivers, saved }), { spinner: false });
    steps.open('/rsaSummary', rsa);
  };

  return (
    <RsaPage
      pageTitle="Contact information"
      progress={70}
      form={form}
      secondaryButton={{ text: 'Back', onPressed: () => navigator.backTo(steps.pageOf('/rsaVehicleInfo', rsa)) }}
      onContinue={goOn}
    >
      <Label labelText="Who's reporting this claim?">
        <VLRadioGroup
          {...form.field('reporter')}
          isRequired
          gridColumns={2}
          options={reporters.map(personOption)}
          initialValue={saved.reporter}
        />
      </Label>
      {isOtherPerson && (
        <>
          <Label labelText="First name">
            <VLTextInput {...form.field('firstName')} isRequired clearInput initialValue={saved.otherFirstName} />
          </Label>
          <Label labelText="Last name">
            <VLTextInput {...form.field('lastName')} isRequired clearInput initialValue={saved.otherLastName} />
          </Label>
        </>
      )}
      <EmailRow {...form.field('email')} initialValue={email} />
      <PhoneRow {...form.field('phone')} labelText="Preferred phone number" isRequired initial={phone} />
      <NotificationFields form={form} />
    </RsaPage>
  );
}

/** What was entered before, else what the customer's account has. */
function useKnownContact() {
  const { notificationPreferences, profile, requestor } = useRsaRequest();
  const { user } = useSignedInCustomer();
  const ofAccount = (wanted: string) => user?.contactPoints?.find(({ type }) => type === wanted);
  const digits = (ofAccount('phone_number')?.number ?? '').replace(/\D/g, '').slice(-10);
  return {
    email: notificationPreferences?.emailId ?? ofAccount('email_address')?.address,
    phone: new ClaimPhoneNumber({
      number: requestor?.callbackNumber ?? dashedPhone(digits),
      type: profile?.contactInfo?.phoneType,
      phoneExtension: requestor?.phoneExtension,
    }),
  };
}
