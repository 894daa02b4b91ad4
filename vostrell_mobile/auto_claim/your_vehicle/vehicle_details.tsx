import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { PhoneRow, contactOptions, sortedById } from '../../claims/wizard/contact_blocks';
import { YesNoQuestion } from '../../claims/wizard/yes_no_question';
import { backButton } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import { Validators } from '../../common/validators';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { SaveVehicleDetails } from '../auto_claim_events';
import type { AutoClaimFnolResponse } from '../models/auto_claim_fnol_response';
import { steps } from '../steps';
import { AdditionalInfoQuestion, followAdditionalInfo } from '../wizard/additional_info';
import { AutoClaimPage, cancelSavedClaim, useAutoClaim, useClaimForm } from '../wizard/auto_claim_page';
import { LocationQuestion, useLocationReader } from '../wizard/location_question';
import {
  HarmQuestions,
  NameQuestion,
  ParkedQuestions,
  PassengersQuestion,
  TextQuestion,
  VehicleTypeQuestion,
} from '../wizard/questions';
import {
  type VehicleAnswers,
  detailsIn,
  driverPhoneRow,
  initialAnswers,
  knownPhoneOf,
  questionsShown,
  unlistedVehicles,
} from './vehicle_answers';

export function AutoClaimVehicleDetails() {
  const state = useAutoClaim();
  const { autoClaimFnol: policy, autoClaimData: claim } = state;
  const form = useClaimForm<VehicleAnswers>('vehicle', initialAnswers(state));
  const driver = useFieldValue('driver', form);
  const shown = questionsShown({
    vehicleInvolved: useFieldValue('vehicleInvolved', form),
    parked: useFieldValue('parked', form),
    occupied: useFieldValue('occupied', form),
    driver,
    damaged: useFieldValue('damaged', form),
    airbagDeployment: useFieldValue('airbagDeployment', form),
  });
  const readLocation = useLocationReader(claim.vehicleRegisteredAddress);
  const send = useSend(useBloc(AutoClaimBloc));

  const save = async (answers: VehicleAnswers) => {
    const details = { ...detailsIn(answers, policy), vehicleRegisteredAddress: readLocation(answers.location) };
    await send(new SaveVehicleDetails(details));
    if (details.damaged) steps.open('/autoClaimVehiclesDamage');
    else followAdditionalInfo(answers, 'VEHICLE');
  };

  return (
    <AutoClaimPage
      heading="Your vehicle"
      progress={55}
      form={form}
      onCancel={() => cancelSavedClaim('earlierPages')}
      secondaryButton={backButton}
      onContinue={save}
    >
      <Label labelText="Which vehicle was involved in the incident?">
        <VLRadioGroup {...form.field('vehicleInvolved')} isRequired gridColumns={3} options={vehicleOptions(policy)} />
      </Label>
      {shown.vehicleType && <VehicleTypeQuestion form={form} />}
      {shown.rental && <RentalQuestions form={form} />}
      {shown.owner && <OwnerQuestions form={form} />}
      <MileageQuestion form={form} />
      <ParkedQuestions form={form} />
      {shown.occupants && (
        <Label labelText="Who was driving when the incident occurred?">
          <VLRadioGroup {...form.field('driver')} isRequired gridColumns={2} options={driverOptions(policy)} />
        </Label>
      )}
      {shown.driverName && (
        <>
          <NameQuestion {...form.field('driverFirstName')} text="First name" validator={Validators.oneWordName} />
          <NameQuestion {...form.field('driverLastName')} text="Last name" isRequired />
        </>
      )}
      {shown.driverPhone && (
        <PhoneRow
          key={driver}
          {...form.field(driverPhoneRow(driver))}
          labelText="Phone number"
          isRequired
          initial={knownPhoneOf(driver, state)}
        />
      )}
      {shown.occupants && <PassengersQuestion form={form} />}
      <HarmQuestions form={form} />
      {shown.drivable && (
        <YesNoQuestion {...form.field('drivable')} text="Do you feel safe driving your vehicle?" notSure />
      )}
      <LocationQuestion
        {...form.field('location')}
        labelText="Where is the vehicle usually located during regular business hours?"
        showDontKnow
      />
      {shown.additionalInfo && <AdditionalInfoQuestion form={form} />}
    </AutoClaimPage>
  );
}

const color = VLColors.greenAccent;

/** The newest vehicle first. */
const vehicleOptions = (policy: AutoClaimFnolResponse) =>
  [
    ...[...policy.policyVehicles]
      .sort(({ year: a = '' }, { year: b = '' }) => b.localeCompare(a))
      .map(vehicle => ({ value: vehicle.id ?? '', label: policy.nameOf(vehicle) })),
    ...unlistedVehicles,
  ].map(({ value, label }) => ({ value, label, icon: 'car' as const, color }));

const driverOptions = ({ policyContacts }: AutoClaimFnolResponse) => [
  ...contactOptions(sortedById(policyContacts)),
  { value: 'else', label: 'Someone else', icon: 'person' as const, color },
  { value: 'dontKnow', label: 'I don’t know', icon: 'person' as const, color },
];

interface InForm {
  form: VLFormState<VehicleAnswers>;
}

const RentalQuestions = ({ form }: InForm) => (
  <>
    <TextQuestion
      {...form.field('rentalCompany')}
      text="Rental company"
      isRequired
      validator={Validators.companyName}
    />
    <TextQuestion
      {...form.field('rentalContractNumber')}
      text="Rental contract number"
      validator={Validators.companyName}
    />
  </>
);

const OwnerQuestions = ({ form }: InForm) => (
  <>
    <NameQuestion {...form.field('ownerFirstName')} text="Owner’s first name" />
    <NameQuestion {...form.field('ownerLastName')} text="Owner’s last name" isRequired />
    <PhoneRow {...form.field('ownerPhone')} labelText="Phone number" isRequired />
  </>
);

const MileageQuestion = ({ form }: InForm) => (
  <Label labelText="What is the approximate mileage of this vehicle?">
    <View style={styles.mileage}>
      <View style={styles.miles}>
        <VLTextInput
          {...form.field('mileage')}
          maxLength={7}
          keyboardType="number-pad"
          inputFormatters={[digitsOnly]}
          textAlign="center"
          style={styles.digits}
          hideClearButton
        />
      </View>
      <Copy text="mi" fontSize={20} />
    </View>
  </Label>
);

const styles = StyleSheet.create({
  mileage: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  miles: { flex: 1 },
  digits: { fontSize: 32 },
});
