import { Model, number, text } from '../../../base/model';

/** An address as the policy services give it for display. */
export class UIDisplayAddress extends Model({
  addressId: number,
  addressLine1: text,
  addressLine2: text,
  city: text,
  postalCode: text,
  state: text,
}) {}
