import { type Class, Model, at, flag, list, object, only, or, text } from '../../../base/model';
import { ContactPoint } from '../accounts/contact_point';
import type { MobileException } from '../client/exceptions';
import { ServiceResponse } from '../client/service_response';

const shared = ['email', 'phoneNumber', 'ecn', 'type', 'uniquenessCriteria'];

/** What is known of a customer who has to be found. */
export class Inquiry extends Model({
  firstName: text,
  lastName: text,
  zipCode: text,
  agreementNumber: text,
  taxIdentificationNumber: text,
  email: text,
  phoneNumber: text,
  ecn: text,
  /** Written MM/DD/YYYY. */
  dob: at('dateOfBirth', text),
  addressNumber: text,
  orgName: text,
  uniquenessCriteria: list(text),
  /** "PERSON" or "ORGANIZATION". */
  type: text,
}) {
  toJson() {
    const json = super.toJson();
    if (this.type === 'ORGANIZATION') {
      const taxIdentificationNumber = this.taxIdentificationNumber?.replaceAll('-', '') ?? null;
      return { ...only(json, 'agreementNumber', 'orgName', ...shared), taxIdentificationNumber };
    }
    const person = only(json, 'firstName', 'lastName', 'zipCode', 'dateOfBirth', 'addressNumber', ...shared);
    return { ...person, otherIdentifier: json.agreementNumber };
  }
}

/** The customer found, or what would tell the ones found apart. */
export class InquiryResponse extends ServiceResponse({
  ecn: text,
  esaCompliant: flag,
  guid: text,
  username: text,
  accountStatus: text,
  contactPoints: or(list(object(() => ContactPoint)), []),
  /** Such as "phoneNumber"; the best one first. */
  uniquenessCriteria: list(text),
}) {
  /** Several matches are an answer too. */
  static fromException<T>(this: Class<T>, { statusCode, messages, body }: MobileException): T {
    const answer = statusCode === 409 ? body : only(body, 'uniquenessCriteria');
    return new this({ ...InquiryResponse.fromJson({ ...answer, statusCode }), ...messages });
  }
}
