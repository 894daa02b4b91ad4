import { type Field, Model, local, or, text } from '../../../base/model';

/** The kind of policy that a card belongs to, as it is shown and stored. */
export enum IdCardPolicyType {
  auto = 'Auto',
  pet = 'Pet',
}
const policyType: Field<IdCardPolicyType> = {
  absent: IdCardPolicyType.auto,
  read: value => (String(value).toLowerCase() === 'pet' ? IdCardPolicyType.pet : IdCardPolicyType.auto),
  write: value => value,
};
/** Written for the record; what counts is whether the device holds the card. */
const savedOffline: Field<boolean> = { absent: false, read: () => false, write: value => value };

/** One insurance ID card. */
export class IdCard extends Model({
  policyType,
  title: text,
  /** A PNG in Base64. */
  encodedImage: text,
  savedOffline,
  effectiveDate: text,
  expirationDate: text,
  policyNumber: text,
  /** Whether it only stands in until the one for a changed policy is issued. */
  isTemporary: or(local<boolean>(), false),
}) {
  /** What the device keeps the card under. */
  get storageKey(): string {
    const { title = null, effectiveDate = null, expirationDate = null } = this;
    return `${title}${effectiveDate}${expirationDate}`;
  }

  /** Two like vehicles on one policy have cards that differ in their pictures alone. */
  isLike(other: IdCard): boolean {
    return this.storageKey === other.storageKey && this.policyNumber === other.policyNumber;
  }
}
