import { joined } from '../../../base/joined';
import { Model, flag, object, text } from '../../../base/model';

export class ClaimPhoneNumber extends Model({
  number: text,
  preferred: flag,
  /** "Home", "Mobile" or "Work". */
  type: text,
  phoneExtension: text,
}) {
  /** As a summary shows it: only a work number has an extension. */
  get withExtension(): string {
    const { number = '', type, phoneExtension } = this;
    return type === 'Work' && phoneExtension ? `${number} ext. ${phoneExtension}` : number;
  }
}

/** A person or an organization on a claim. */
export class ClaimContact extends Model({
  id: text,
  type: text,
  role: text,
  firstName: text,
  lastName: text,
  optInTextMessage: flag,
  email: text,
  phoneNumber: object(() => ClaimPhoneNumber),
  organizationName: text,
}) {
  get fullName(): string {
    return joined(' ', this.firstName, this.lastName) || (this.organizationName ?? '');
  }
}
