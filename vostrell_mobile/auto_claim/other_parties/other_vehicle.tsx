/*
 * Asks about the other vehicle in a collision: its owner, driver, passengers, harm and insurance.
 * The answers live in one form, which useOtherParty fills from the stored entry, if there is one.
 * Earlier answers decide which later questions show, so the owner's name also feeds the choice of
 * drivers. On "Continue" the answers become a collision through otherVehicleIn, which is saved
 * before the additional-info answer is followed.
 */
import { useEffect } from 'react';
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { PhoneRow } from '../../claims/wizard/contact_blocks';
import { YesNoQuestion } from '../../claims/wizard/yes_no_question';
import { Validators } from '../../common/validators';
import { AdditionalInfoQuestion } from '../wizard/additional_info';
import { AutoClaimPage, cancelSavedClaim } from '../wizard/auto_claim_page';
import {
  HarmQuestions,
  NameQuestion,
  ParkedQuestions,
  PassengersQuestion,
  TextQuestion,
  VehicleTypeQuestion,
  wasOccupied,
} from '../wizard/questions';
import { OrganizationQuestions } from './organization_questions';
import { type OtherPartyPage, SkipButton, useOtherParty } from './other_party';
import { type OtherVehicleAnswers, otherVehicleAnswers, otherVehicleIn } from './other_vehicle_answers';

const color = VLColors.greenAccent;

/**
 * The values are stored as the type of the owner's contact, and ownerIn picks the phone fields by
 * them, so they can't be changed like the labels.
 */
const ownerTypes: VLRadioOption<string>[] = [
  { value: 'PERSON', label: 'Individual', icon: 'person', color },
  { value: 'ORGANIZATION', label: 'Org/Company', icon: 'commercial', color },
];

/**
 * Each value needs an entry in driverBy of other_vehicle_answers.ts, which is called without a
 * fallback when the answers are saved. The owner, "sameAsAbove", is put in front by
 * DriverQuestions when there is a name to show.
 */
const otherDrivers: VLRadioOption<string>[] = [
  { value: 'someoneElse', label: 'Someone else', icon: 'person', color },
  { value: 'dontKnow', label: "I don't know", icon: 'question', color },
  { value: 'noOneDriving', label: 'No one was driving', icon: 'cross', color },
];

export function AutoClaimOtherVehicle(page: OtherPartyPage) {
  // The list named here has to be the one that SkipButton gets below, so that saving and skipping
  // act on the same entries.
  const { form, saveAndGoOn } = useOtherParty('vehicleCollision', page, otherVehicleAnswers);
  const isOwnerKnown = useFieldValue('ownerKnown', form) === 'yes';
  const chosenType = useFieldValue('ownerType', form);
  // A chosen type counts only while the owner is known. After "yes", "PERSON" and then "no", this
  // is undefined: the owner's fields go, and DriverQuestions stops offering the owner as the
  // driver.
  const ownerType = isOwnerKnown ? chosenType : undefined;
  // The saved entry gets its occupied value from the same function, so the page and the entry
  // follow one rule on whether somebody was in the vehicle.
  const isOccupied = wasOccupied({ parked: useFieldValue('parked', form), occupied: useFieldValue('occupied', form) });

  return (
    <AutoClaimPage
      heading="Other vehicle details"
      progress={75}
      form={form}
      onCancel={() => cancelSavedClaim('earlierPages')}
      trailing={<SkipButton parties="vehicleCollision" />}
      onContinue={answers => saveAndGoOn(otherVehicleIn(answers), answers)}
    >
      <VehicleTypeQuestion form={form} />
      <YesNoQuestion {...form.field('ownerKnown')} text="Do you have the name of the other vehicle's owner?" />
      {isOwnerKnown && (
        <Label labelText="Is the vehicle's owner an individual or organization/company?">
          <VLRadioGroup {...form.field('ownerType')} isRequired options={ownerTypes} />
        </Label>
      )}
      {ownerType === 'PERSON' && (
        <>
          <NameQuestion {...form.field('ownerFirstName')} text="Owner's first name" />
          <NameQuestion {...form.field('ownerLastName')} text="Owner's last name" isRequired />
          <PhoneRow {...form.field('ownerPhone')} labelText="Preferred phone number" />
        </>
      )}
      {ownerType === 'ORGANIZATION' && <OrganizationQuestions form={form} phoneLabel="Business phone number" />}
      <ParkedQuestions form={form} />
      {isOccupied && <DriverQuestions form={form} isOwnerAPerson={ownerType === 'PERSON'} />}
      {isOccupied && <PassengersQuestion form={form} />}
      <HarmQuestions form={form} />
      <TextQuestion
        {...form.field('insuranceCompany')}
        text="Other vehicle's insurance company"
        validator={Validators.freeText}
      />
      <TextQuestion
        {...form.field('insuranceInformation')}
        text="Policy / Claim / Phone number"
        validator={Validators.freeText}
      />
      <AdditionalInfoQuestion form={form} />
    </AutoClaimPage>
  );
}

/**
 * Asks who drove, and for a name and phone only where the driver is someone else. It reads the
 * owner's name from the same form, so the owner's option follows the typing.
 */
function DriverQuestions({
  form,
  isOwnerAPerson,
}: {
  form: VLFormState<OtherVehicleAnswers>;
  isOwnerAPerson: boolean;
}) {
  const driver = useFieldValue('driver', form);
  const firstName = useFieldValue('ownerFirstName', form) ?? '';
  const lastName = useFieldValue('ownerLastName', form);
  // The last name is the required one, so it alone decides; a first name without it doesn't bring
  // up the option.
  const offersOwner = isOwnerAPerson && Boolean(lastName);
  // Without a first name the label " Moss" is trimmed to "Moss". Without a last name it would read
  // "undefined", but offersOwner keeps the option out of the list then.
  const owner = { value: 'sameAsAbove', label: `${firstName} ${lastName}`.trim(), icon: 'person', color } as const;

  // Once the owner's option is gone, a choice of it would stay in the form with no radio button to
  // show it, and saving would still make the owner the driver. Clearing it makes the customer
  // choose again. Changing "Moss" to "Mos" keeps the choice, as the name isn't empty.
  useEffect(() => {
    if (driver === 'sameAsAbove' && !offersOwner) form.setFieldValue('driver', undefined);
  }, [form, driver, offersOwner]);

  return (
    <>
      <Label labelText="Do you know who was driving the other vehicle?">
        <VLRadioGroup
          {...form.field('driver')}
          isRequired
          gridColumns={2}
          options={offersOwner ? [owner, ...otherDrivers] : otherDrivers}
        />
      </Label>
      {driver === 'someoneElse' && (
        <>
          <NameQuestion {...form.field('driverFirstName')} text="Driver's first name" />
          <NameQuestion {...form.field('driverLastName')} text="Driver's last name" isRequired />
          <PhoneRow {...form.field('driverPhone')} labelText="Driver's phone number" />
        </>
      )}
    </>
  );
}
