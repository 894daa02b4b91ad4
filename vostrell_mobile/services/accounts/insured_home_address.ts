import { Model, text } from '../../../base/model';

/** The insured's home address in claim records. */
export class InsuredHomeAddress extends Model({
  id: text,
  streetAddress: text,
  city: text,
  zipCode: text,
  zipCodePlus: text,
  state: text,
  country: text,
}) {}
