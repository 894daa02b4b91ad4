/*
 * Takes payments of a bill, lists those made and cancels those scheduled. A payment is first
 * checked for its amount, its limits and its method, and nothing is written until all of that has
 * passed. One for a later day then waits on the bill, while any other enters the history and
 * lowers what is due.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { family, Refusal, type Service, signedIn } from '../calls/service';
import { dayOf, inDays, slashed } from '../data/days';
import { accountOf, accountPath, ledgerOf } from './ledgers';
import type { Bill } from './records';

/** Amounts whose payment always fails. */
const refusals = new Map<number, [status: number, message: string]>([
  [4.22, [422, 'The payment was declined.']],
  [4.4, [400, 'This amount cannot be paid on this account.']],
  [5.55, [500, 'The payment processor is down.']],
]);

/** Payments of a bill: at once, or scheduled for a later day. */
export const payments = family()
  .get(`${accountPath}/payments`, signedIn, c => c.json(accountOf(c).payments))

  .post(`${accountPath}/payments`, signedIn, c => {
    const { payments, currentBill, type } = accountOf(c);
    const { amount, paymentDate } = c.var.body;
    if (!currentBill?.canPay) throw new Refusal(409, 'There is nothing to pay on this account.');
    // Negated so that a missing amount or NaN is refused as well; `amount <= 0` would let both
    // through.
    if (!(amount > 0)) throw new Refusal(400, 'A payment needs an amount.');
    // The map compares strictly, so the amount has to be a number: the text '4.22' would not
    // match.
    const refusal = refusals.get(amount);
    if (refusal) throw new Refusal(...refusal);
    // A limit that the bill does not name does not restrict the amount.
    const { minPayAmount = 0, maxPayAmount = Infinity } = currentBill;
    if (type === 'SAP' && (amount < minPayAmount || amount > maxPayAmount)) {
      throw new Refusal(400, `Please pay at least $${minPayAmount} and at most $${maxPayAmount}.`);
    }

    const day = paymentDate ? dayOf(paymentDate) : inDays(0);
    const isLater = day > inDays(0);
    const payment = {
      id: randomUUID(),
      type: c.var.body.type,
      status: isLater ? 'Scheduled' : 'Processed',
      amount,
      paymentDate: slashed(day),
      paymentMethod: methodOfPayment(c),
    };
    // What is due stays the same until then: only a payment made at once is settled.
    if (isLater) currentBill.scheduledPayments.push(payment);
    else {
      // The newest payment goes to the front of the history.
      payments.unshift(payment);
      settle(currentBill, amount);
    }
    return c.json(payment, 201);
  })
  .delete(`${accountPath}/payments/:payment`, signedIn, c => {
    // Without a current bill the list is empty, which ends in the 404 below.
    const scheduled = accountOf(c).currentBill?.scheduledPayments ?? [];
    const index = scheduled.findIndex(({ id }) => id === c.req.param('payment'));
    if (index < 0) throw new Refusal(404, 'This payment is not scheduled.');
    scheduled.splice(index, 1);
    return c.body(null, 204);
  });

/** The id of a method names the billing systems that know it. */
const billingSystems = { PERSONAL: 'QELT', SAP: 'SAP', VADUVEVOZ: '' };

/**
 * Only a saved method is looked up and checked against the account. `QELT-SAP-5100371` fits both
 * PERSONAL and SAP accounts, `QELT-5100372` does not fit SAP.
 */
function methodOfPayment(c: Context<Service>) {
  const { type, id, description } = c.var.body.paymentMethod;
  if (type !== 'SAVED') return { type, description };
  const saved = ledgerOf(c).paymentMethods.find(method => method.id === id);
  if (!saved) throw new Refusal(404, 'There is no such payment method.');
  if (!saved.id.includes(billingSystems[accountOf(c).type])) {
    throw new Refusal(400, 'This payment method is not linked to the account.');
  }
  return saved;
}

/**
 * Rounds to whole cents, as sums of fractions drift: 0.1 + 0.2 becomes 0.3 and not
 * 0.30000000000000004.
 */
const rounded = (amount: number) => Math.round(amount * 100) / 100;
const less = (from: number, amount: number) => Math.max(0, rounded(from - amount));

/**
 * With 142.35 due, 42.35 leaves 100 and the bill open; another 100 leaves 0 and marks it paid. An
 * overpayment stops at 0, though `amountPaid` counts it in full.
 */
function settle(bill: Bill, amount: number) {
  bill.amountPaid = rounded(bill.amountPaid + amount);
  bill.remainingMinimumDue = less(bill.remainingMinimumDue, amount);
  bill.remainingBalance = less(bill.remainingBalance, amount);
  bill.paid = bill.remainingMinimumDue === 0;
}
