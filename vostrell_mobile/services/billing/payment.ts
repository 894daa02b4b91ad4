import { Model, at, list, number, object, text } from '../../../base/model';
import { day, decimal } from '../client/fields';
import { ServiceResponse } from '../client/service_response';
import { PaymentMethod } from './payment_method';

/** A payment of the past, or one scheduled on a bill. */
export class Payment extends Model({
  paymentMethod: object(() => PaymentMethod),
  id: text,
  type: text,
  status: text,
  comment: text,
  amount: decimal,
  paymentDate: day,
  returnedDate: day,
}) {}

export class PaymentRequest extends Model({
  type: text,
  amount: number,
  paymentDate: text,
  paymentMethod: object(() => PaymentMethod),
  productName: text,
}) {}

export class PaymentResponse extends ServiceResponse({
  paymentHistoryList: at('data', list(object(() => Payment))),
}) {}
