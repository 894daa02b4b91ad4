import { type Class, type Field, Model, flag, list, local, object, or, text } from '../../../base/model';
import { InsuredHomeAddress } from '../../services/accounts/insured_home_address';
import type { MobileException } from '../../services/client/exceptions';
import { ClaimContact } from './claim_contact';
import { ClaimLocation } from './claim_location';
import { Policy } from './policy';

/** The claims associate who looks after a claim. */
export class ClaimAdjuster extends Model({
  firstName: text,
  lastName: text,
  displayName: text,
  email: text,
  phoneNumber: text,
}) {}

/** The warning against false claims that the law of a state asks for. */
export class ClaimFraudLanguage extends Model({ language: text, state: text }) {}

/** What claims of every kind have. */
export const claimFields = {
  adjuster: object(() => ClaimAdjuster),
  claimNumber: text,
  description: text,
  policeNotified: flag,
  fraudLanguage: object(() => ClaimFraudLanguage),
  id: text,
  incidentDate: text,
  location: object(() => ClaimLocation),
  policeDepartment: text,
  policeReportNumber: text,
  policyContacts: list(object(() => ClaimContact)),
  policyNumber: text,
  reportDate: text,
  reporter: object(() => ClaimContact),
  status: text,
  type: text,
  insuredHomeAddress: object(() => InsuredHomeAddress),
};

const neverSent = <T>(field: Field<T>): Field<T> => ({ ...field, local: true });

export class Claim extends Model({
  ...claimFields,
  policy: neverSent(object(() => Policy)),
  /** Why the service refused to give the claim. */
  message: local<string>(),
}) {
  static fromException<T>(this: Class<T>, { messages }: MobileException): T {
    return new this({ message: messages.message });
  }
}

export class ClaimsResponse extends Model({ data: or(list(object(() => Claim)), []) }) {}
