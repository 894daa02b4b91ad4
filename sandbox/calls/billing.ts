/*
 * Lists a signed-in customer's billing accounts, takes and cancels payments, and starts, changes,
 * suspends and ends automatic payment. Handlers find the account through accountOf and change that
 * object in place, so later calls see the result. A plan counts as automatic as long as it has a
 * paymentMethod.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { dayOf, inDays, slashed } from '../data/days';
import type { Bill, PayPlan } from '../state/records';
import { newMethod } from './payment_methods';
import { family, Refusal, type Service, signedIn } from './service';

const account = '/customers/:ecn/billing-accounts/:account';

/** Bills, their payments, and the automatic payment of an account. */
export const billing = family()
  .get('/customers/:ecn/billing-accounts', signedIn, c =>
    c.json(c.var.customer.billingAccounts.map(({ payments: _, documents: __, ...shown }) => shown)),
  )
  .get(`${account}/payments`, signedIn, c => c.json(accountOf(c).payments))
  .get(`${account}/documents`, signedIn, c => c.json({ documents: accountOf(c).documents }))

  .post(`${account}/payments`, signedIn, c => {
    const { payments, currentBill, type } = accountOf(c);
    const { amount, paymentDate } = c.var.body;
    if (!currentBill?.canPay) throw new Refusal(409, 'There is nothing to pay on this account.');
    // Written as a negation so that a missing amount or NaN is refused along with zero and
    // negative ones.
    if (!(amount > 0)) throw new Refusal(400, 'A payment needs an amount.');
    const { minPayAmount = 0, maxPayAmount = Infinity } = currentBill;
    // The limits bind SAP accounts only. With 25 and 480, a payment of 25 passes and one of 24.99
    // is refused.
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
    // A scheduled payment leaves the bill's amounts alone, so cancelling it has nothing to undo.
    // One made now goes to the front of the list and is settled at once.
    if (isLater) currentBill.scheduledPayments.push(payment);
    else {
      payments.unshift(payment);
      settle(currentBill, amount);
    }
    return c.json(payment, 201);
  })
  .delete(`${account}/payments/:payment`, signedIn, c => {
    // Without a current bill the list is empty and the answer is the same 404.
    const scheduled = accountOf(c).currentBill?.scheduledPayments ?? [];
    const index = scheduled.findIndex(({ id }) => id === c.req.param('payment'));
    if (index < 0) throw new Refusal(404, 'This payment is not scheduled.');
    scheduled.splice(index, 1);
    return c.body(null, 204);
  })

  .post(`${account}/pay-plans`, signedIn, c => {
    const { payPlan } = accountOf(c);
    if (payPlan.paymentMethod) throw new Refusal(409, 'This account is paid automatically already.');
    return c.json(payAutomatically(payPlan, c.var.body));
  })
  .put(`${account}/pay-plans`, signedIn, c => c.json(payAutomatically(automatic(c), c.var.body)))
  .patch(`${account}/pay-plans`, signedIn, c => {
    // The method stays, so a suspended plan still counts as automatic; a PUT sets it going again.
    const plan = automatic(c);
    plan.suspended = true;
    return c.json(plan.paymentMethod);
  })
  .delete(`${account}/pay-plans`, signedIn, c => {
    // The undefined has to be spelled out: Object.assign would otherwise keep the old method, and
    // a new plan would be refused with a 409.
    const direct = { billingMethodType: 'Direct Bill', paymentMethod: undefined, effective: false, suspended: false };
    Object.assign(automatic(c), direct);
    return c.body(null, 204);
  });

/**
 * Searches only the signed-in customer's accounts, so another customer's account number gives a
 * 404.
 */
function accountOf(c: Context<Service>) {
  const found = c.var.customer.billingAccounts.find(({ accountNumber }) => accountNumber === c.req.param('account'));
  if (!found) throw new Refusal(404, 'There is no such billing account.');
  return found;
}

/**
 * A saved method is looked up by id among the customer's own; for any other, just its type and
 * description are kept.
 */
function methodOfPayment(c: Context<Service>) {
  const { type, id, description } = c.var.body.paymentMethod;
  if (type !== 'SAVED') return { type, description };
  const saved = c.var.customer.paymentMethods.find(method => method.id === id);
  if (!saved) throw new Refusal(404, 'There is no such payment method.');
  return saved;
}

const rounded = (amount: number) => Math.round(amount * 100) / 100;
/**
 * Rounds to cents because 0.3 - 0.1 is 0.19999999999999998 in floating point, and stops at zero
 * when more is paid than is left.
 */
const less = (from: number, amount: number) => Math.max(0, rounded(from - amount));

/**
 * With 60 of the minimum and 480 of the balance left, paying 25 leaves 35 and 455, still unpaid;
 * paying 35 more leaves 0 and 420, and the bill is paid.
 */
function settle(bill: Bill, amount: number) {
  bill.amountPaid = rounded(bill.amountPaid + amount);
  bill.remainingMinimumDue = less(bill.remainingMinimumDue, amount);
  bill.remainingBalance = less(bill.remainingBalance, amount);
  bill.paid = bill.remainingMinimumDue === 0;
}

function automatic(c: Context<Service>): PayPlan {
  const { payPlan } = accountOf(c);
  if (!payPlan.paymentMethod) throw new Refusal(404, 'This account is not paid automatically.');
  return payPlan;
}

/**
 * Serves both a new and a changed plan. Any type other than CARD counts as a bank transfer.
 */
function payAutomatically(plan: PayPlan, asked: any) {
  plan.paymentMethod = newMethod(asked);
  plan.billingMethodType = asked.type === 'CARD' ? 'Recurring Bankcard' : 'Recurring EFT';
  plan.effective = true;
  plan.suspended = false;
  return plan.paymentMethod;
}
