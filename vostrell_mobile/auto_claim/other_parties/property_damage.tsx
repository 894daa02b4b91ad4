/*
 * Asks about damaged property: its owner, the place and the damage. useOtherParty supplies the
 * stored entry and a form filled from it by storedAnswers. On "Continue" the answers are turned
 * into a collision of type "FIXED_OBJECT", with the place read back from its text and the owner's
 * phone completed, and then saved. Changing the kind of owner empties the phone fields.
 */
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { phoneExtensionTextFormatter } from '../../../vostrell_ui/formatters';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { ClaimPhoneNumber } from '../../claims/models/claim_contact';
import { formatLinearLocationAddress } from '../../claims/models/claim_location';
import { PhoneRow, phoneValues } from '../../claims/wizard/contact_blocks';
import { LongTextInput } from '../../claims/wizard/long_text_input';
import { AutoClaimCollision } from '../models/auto_claim_collision';
import { type AdditionalInfo, AdditionalInfoQuestion } from '../wizard/additional_info';
import { AutoClaimPage, cancelSavedClaim, forgetClaim } from '../wizard/auto_claim_page';
import { LocationQuestion, useLocationReader } from '../wizard/location_question';
import { NameQuestion } from '../wizard/questions';
import { OrganizationQuestions } from './organization_questions';
import { type OtherPartyPage, SkipButton, useOtherParty } from './other_party';
import { type OwnerAnswers, ownerAnswers, ownerIn } from './owner_answers';

interface Answers extends OwnerAnswers, AdditionalInfo {
  location?: string;
  damageDescription?: string;
}

/**
 * The same values as on the other vehicle's page under other labels: "Residential" is stored as
 * "PERSON".
 */
const ownerTypes: VLRadioOption<string>[] = [
  { value: 'PERSON', label: 'Residential', icon: 'home', color: VLColors.greenAccent },
  { value: 'ORGANIZATION', label: 'Organization / Company', icon: 'commercial', color: VLColors.greenAccent },
];

/**
 * The location question works on a single line of text, so a stored address is formatted for it.
 * An entry without a location leaves the field undefined.
 */
const storedAnswers = ({ owner, location, damageDescription }: AutoClaimCollision): Answers => ({
  ...ownerAnswers(owner),
  location: location && formatLinearLocationAddress(location),
  damageDescription,
});

/** The owner of a property is always sent with a phone, if only an empty one. */
function propertyOwnerIn(answers: Answers) {
  const owner = ownerIn(answers);
  // The defaults turn a missing number or extension into an empty string.
  const { number = '', type, phoneExtension = '' } = owner.phoneNumber ?? {};
  // Type and extension mean nothing without a number and are dropped: an organization with only
  // the extension "12" is sent with number "" and extension "". ownerIn has already set "Work" for
  // it, so the type has to be left out here. With a number, the type stays and a missing extension
  // becomes "".
  const phone = number ? { number, type, phoneExtension } : { number, phoneExtension: '' };
  // Only the phone is replaced; the owner's type and names stay as ownerIn set them. The phone is
  // marked as preferred even when it is empty.
  return owner.copyWith({ phoneNumber: new ClaimPhoneNumber({ ...phone, preferred: true }) });
}

export function AutoClaimPropertyDamage(page: OtherPartyPage) {
  const { stored, form, saveAndGoOn } = useOtherParty('fixedObjectCollision', page, storedAnswers);
  const ownerType = useFieldValue('ownerType', form);
  // The form holds only the text of the location, so the hook is given the stored location as
  // well. The reader it returns turns the text into the entry's location on saving.
  const readLocation = useLocationReader(stored?.location);

  // Empties the phone fields of both kinds of owner, whichever was chosen before. Otherwise a
  // number typed for an organization would be back after a switch to "Residential" and back again.
  // Names aren't touched.
  const emptyPhones = () =>
    form.setFieldValues({ ...phoneValues<Answers>('ownerPhone'), ...phoneValues<Answers>('businessPhone') });
  const save = (answers: Answers) => {
    // Built from the answers alone; saveAndGoOn adds the entry's id, which makes it the same entry
    // when the page is saved again.
    const property = new AutoClaimCollision({
      type: 'FIXED_OBJECT',
      owner: propertyOwnerIn(answers),
      location: readLocation(answers.location),
      damageDescription: answers.damageDescription,
    });
    // The answers go along with the entry, because the additional-info question decides where the
    // wizard goes after the save.
    saveAndGoOn(property, answers);
  };

  // The phone type is preset to "Mobile" only when a stored entry is edited; a new entry gets no
  // preset.
  return (
    <AutoClaimPage
      heading="Property damage"
      progress={85}
      form={form}
      onCancel={() => cancelSavedClaim('earlierPages', forgetClaim)}
      trailing={<SkipButton parties="fixedObjectCollision" />}
      onContinue={save}
    >
      <Label labelText="Is the property owner residential or an organization/company?">
        <VLRadioGroup {...form.field('ownerType')} isRequired options={ownerTypes} onChanged={emptyPhones} />
      </Label>
      {ownerType === 'PERSON' && (
        <>
          <NameQuestion {...form.field('ownerFirstName')} text="First name" />
          <NameQuestion {...form.field('ownerLastName')} text="Last name" isRequired />
          <PhoneRow {...form.field('ownerPhone')} labelText="Phone number" defaultType={stored && 'Mobile'} />
        </>
      )}
      {ownerType === 'ORGANIZATION' && (
        <OrganizationQuestions
          form={form}
          phoneLabel="Phone number"
          extensionFormatters={phoneExtensionTextFormatter}
        />
      )}
      <LocationQuestion {...form.field('location')} labelText="Where did the incident happen?" />
      <Label labelText="Briefly describe the damage.">
        <LongTextInput {...form.field('damageDescription')} isRequired />
      </Label>
      <AdditionalInfoQuestion form={form} />
    </AutoClaimPage>
  );
}
