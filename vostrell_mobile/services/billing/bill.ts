import { Model, flag, list, number, object, or, text } from '../../../base/model';
import { anything, day, decimal, oneOf } from '../client/fields';
import { Payment } from './payment';

class BillingEventDetail extends Model({ product: text, changes: list(text) }) {}

/** What changed a bill. */
export class BillingEvent extends Model({
  billingEventDetails: list(object(() => BillingEventDetail)),
  date: text,
  message: text,
}) {}

export class Bill extends Model({
  type: oneOf('prior', 'current', 'future'),
  amountPaid: or(decimal, 0),
  minimumDue: or(decimal, 0),
  remainingMinimumDue: or(decimal, 0),
  remainingBalance: or(decimal, 0),
  minPayAmount: decimal,
  maxPayAmount: decimal,
  dueDate: day,
  lastDayToPay: day,
  canPay: flag,
  canSchedulePayment: flag,
  schedulePaymentMaximumDateAllowed: day,
  scheduledPayments: or(list(object(() => Payment)), []),
  hasFees: flag,
  late: flag,
  paid: flag,
  pendingPayment: flag,
  impactingEventsCount: number,
  billingEvents: or(list(object(() => BillingEvent)), []),
  /** What the customer should know of the bill, under names of the service. */
  messages: anything<Readonly<Record<string, string>>>(),
}) {
  get isPastDue(): boolean {
    return this.late === true && this.remainingMinimumDue !== 0;
  }
  get isPartialPayAllowed(): boolean {
    return this.minPayAmount === undefined || this.minPayAmount !== this.maxPayAmount;
  }
}
