import { Model, text } from '../../../base/model';

/** The person and address behind a payment method. */
export class Payer extends Model({
  firstName: text,
  middleName: text,
  lastName: text,
  fullName: text,
  addressLine1: text,
  addressLine2: text,
  city: text,
  state: text,
  postalCode: text,
  phone: text,
  emailAddress: text,
}) {}
