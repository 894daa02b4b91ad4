/*
 * Checks what a tile shows for a bill: its leading amount, its status and its action, compared
 * together, and then the count of warned policies. Small pieces of JSON are laid over an unpaid
 * bill and read by BillingAccount.fromJson, so a row names just what differs from that bill.
 */
import { BillingAccount } from '../../services/billing/billing_account';
import { actionOf, countWarnedPolicies, leadingAmountOf, statusOf } from './bill_status';

/**
 * The minimum and the balance differ, so the expected amount tells which was used: 45.5 is the
 * minimum, 120 the balance.
 */
const unpaid = {
  paid: false,
  late: false,
  canPay: true,
  pendingPayment: false,
  remainingBalance: 120,
  remainingMinimumDue: 45.5,
};
/**
 * Laid over the unpaid bill, this keeps its balance of 120 and its canPay, which is why a paid
 * bill is expected to offer paying ahead.
 */
const paid = { paid: true, remainingMinimumDue: 0 };
/**
 * An id is enough, since the rules look at the length of the list.
 */
const scheduled = { scheduledPayments: [{ id: '1' }] };
/**
 * A plan in effect, unless a row overrides a flag. Null stands for a flag that the service left
 * out.
 */
const automatic = (plan: object = {}) => ({
  payPlan: { billingMethodType: 'Recurring EFT', effective: true, suspended: false, ...plan },
});

/**
 * The bill is merged field by field, but the account's keys are replaced whole: automatic() swaps
 * the payPlan, and currentBill: null removes the bill.
 */
const accountWith = (bill: object, account: object = {}) =>
  BillingAccount.fromJson({
    type: 'PERSONAL',
    thirdParty: false,
    payPlan: {},
    currentBill: { ...unpaid, ...bill },
    ...account,
  });

// prettier-ignore
test.each([
  ['an unpaid bill', {}, {}, 45.5, 'due', 'pay'],
  ['one that cannot be paid here', { canPay: false }, {}, 45.5, undefined, undefined],
  ['one without the flag "paid"', { paid: null }, {}, undefined, undefined, undefined],
  ['one that is paid automatically', {}, automatic(), 45.5, 'automatic', 'manage'],
  ['the same, stopped this month', {}, automatic({ suspended: true }), 45.5, 'due', 'pay'],
  ['the same, not in effect yet', {}, automatic({ effective: false }), 45.5, 'due', 'pay'],
  ['the same, without the flag "suspended"', {}, automatic({ suspended: null }), 45.5, 'due', undefined],
  ['one with a scheduled payment', scheduled, {}, 45.5, 'scheduled', 'cancel'],
  ['the same, paid automatically', scheduled, automatic(), 45.5, 'scheduled', 'cancel'],
  ['the same, stopped this month', scheduled, automatic({ suspended: true }), 45.5, 'scheduled', 'cancel'],
  ['one that the lender pays', {}, { thirdParty: true }, 45.5, 'escrow', 'pay'],
  ['a paid bill', paid, {}, 120, undefined, 'payAhead'],
  ['the same, with a stopped plan', paid, automatic({ suspended: true }), 120, 'due', 'payAhead'],
  ['the same, while the payment is under way', { ...paid, pendingPayment: true }, {}, 120, undefined, 'wait'],
  ['a term paid in full', { ...paid, remainingBalance: 0 }, {}, undefined, undefined, undefined],
  ['an unpaid bill without a minimum', { remainingMinimumDue: 0 }, {}, undefined, 'due', 'wait'],
  ['the same of type SAP', { remainingMinimumDue: 0 }, { type: 'SAP' }, undefined, 'due', undefined],
  ['a late bill of type VADUVEVOZ', { late: true }, { type: 'VADUVEVOZ' }, 45.5, 'due', undefined],
  ['a pending one of that type', { pendingPayment: true }, { type: 'VADUVEVOZ' }, 45.5, 'due', 'wait'],
])('the tile of %s', (_, billJson, accountJson, ...shown) => {
  // The last three columns arrive in "shown" as amount, status and action. With "suspended" null
  // the plan counts as neither active nor stopped, so neither 'manage' nor 'pay' applies, yet the
  // open balance still makes the status 'due'.
  const account = accountWith(billJson, accountJson);
  const bill = account.currentBill!;
  expect([leadingAmountOf(bill)?.amount, statusOf(account, bill), actionOf(account, bill)]).toEqual(shown);
});

test('warned policies count until their minimum is paid', () => {
  // The match ignores case and looks inside the text, so the first two statuses count and "In
  // Force" does not.
  const relatedPolicies = ['WARNED', 'Warned - notice sent', 'In Force'].map(policyStatus => ({ policyStatus }));
  // The paid bill has a minimum of 0, which drops the account before its policies are looked at.
  // An account without a current bill is dropped in the same way.
  const counts = [{}, paid].map(bill => countWarnedPolicies([accountWith(bill, { relatedPolicies })]));
  expect([...counts, countWarnedPolicies([accountWith({}, { relatedPolicies, currentBill: null })])]).toEqual([
    2, 0, 0,
  ]);
});
