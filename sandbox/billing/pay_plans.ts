/*
 * Starts, changes, suspends and ends the automatic payment of a billing account. A plan counts as
 * automatic while it has a payment method: starting needs it absent, the other calls need it
 * present. Changes are written into the ledger's own plan, so later reads show them.
 */
import type { Context } from 'hono';
import { family, Refusal, type Service, signedIn } from '../calls/service';
import { accountOf, accountPath } from './ledgers';
import { newMethod } from './payment_methods';
import type { PayPlan } from './records';

/** The automatic payment of an account. */
export const payPlans = family()
  .post(`${accountPath}/pay-plans`, signedIn, c => {
    const { payPlan } = accountOf(c);
    if (payPlan.paymentMethod) throw new Refusal(409, 'This account is paid automatically already.');
    return c.json(payAutomatically(payPlan, c.var.body));
  })
  .put(`${accountPath}/pay-plans`, signedIn, c => c.json(payAutomatically(automatic(c), c.var.body)))
  .patch(`${accountPath}/pay-plans`, signedIn, c => {
    const plan = automatic(c);
    plan.suspended = true;
    return c.json(plan.paymentMethod);
  })
  .delete(`${accountPath}/pay-plans`, signedIn, c => {
    // The undefined method is spelled out because `Object.assign` would otherwise keep the old
    // one, and the account would still count as automatic.
    const direct = { billingMethodType: 'Direct Billed', paymentMethod: undefined, effective: false, suspended: false };
    Object.assign(automatic(c), direct);
    return c.body(null, 204);
  });

function automatic(c: Context<Service>): PayPlan {
  const { payPlan } = accountOf(c);
  if (!payPlan.paymentMethod) throw new Refusal(404, 'This account is not paid automatically.');
  return payPlan;
}

function payAutomatically(plan: PayPlan, asked: any) {
  // Comes first because `newMethod` throws on a bad request, which leaves the plan untouched.
  plan.paymentMethod = newMethod(asked);
  plan.billingMethodType = asked.type === 'CARD' ? 'Recurring Bankcard' : 'Recurring EFT';
  plan.effective = true;
  // A changed method also resumes a suspended plan.
  plan.suspended = false;
  return plan.paymentMethod;
}
