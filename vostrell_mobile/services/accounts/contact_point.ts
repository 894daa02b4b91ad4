import { Model, flag, number, text } from '../../../base/model';

/** One e-mail address or phone number of a customer. */
export class ContactPoint extends Model({
  address: text,
  id: text,
  number: text,
  type: text,
  primary: flag,
  displayNumber: text,
  created: number,
}) {}
