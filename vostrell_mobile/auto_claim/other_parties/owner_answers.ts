/*
 * Converts an owner's contact to form fields and back, for the other vehicle and for damaged
 * property. A person and an organization have separate phone fields in the form but one phone in
 * the contact, so the owner's type decides which fields are filled or read.
 */
import { ClaimContact, type ClaimPhoneNumber } from '../../claims/models/claim_contact';
import { type PhoneValues, phoneIn, phoneValues } from '../../claims/wizard/contact_blocks';

/** Who owns the other vehicle or the property. */
export interface OwnerAnswers extends PhoneValues<'ownerPhone' | 'businessPhone'> {
  /** "PERSON" or "ORGANIZATION". */
  ownerType?: string;
  ownerFirstName?: string;
  ownerLastName?: string;
  organizationName?: string;
}

/**
 * Without an owner every lookup gives undefined, and the phone takes the business branch with
 * nothing to fill in.
 */
export const ownerAnswers = (owner: ClaimContact | undefined): OwnerAnswers => ({
  ownerType: owner?.type,
  ownerFirstName: owner?.firstName,
  ownerLastName: owner?.lastName,
  organizationName: owner?.organizationName,
  ...phoneValues<OwnerAnswers>(
    owner?.type === 'PERSON' ? 'ownerPhone' : 'businessPhone',
    extensionApart(owner?.phoneNumber),
  ),
});

/**
 * An organization's phone row asks for no type, so "Work" is set here.
 */
export const ownerIn = (answers: OwnerAnswers) =>
  new ClaimContact({
    type: answers.ownerType,
    firstName: answers.ownerFirstName,
    lastName: answers.ownerLastName,
    organizationName: answers.organizationName,
    phoneNumber:
      answers.ownerType === 'PERSON'
        ? phoneIn(answers, 'ownerPhone')
        : phoneIn(answers, 'businessPhone').copyWith({ type: 'Work' }),
  });

/** A number may hold its extension behind an "x". */
export function extensionApart(phone: ClaimPhoneNumber | undefined) {
  // "2175550199x44" gives "2175550199" and "44". An extension stored in its own field wins over
  // the one behind the "x". Without a number both parts are undefined, and without a phone the
  // result is.
  const [number, extension] = phone?.number?.split('x') ?? [];
  return phone?.copyWith({ number, phoneExtension: phone.phoneExtension ?? extension });
}
