import { Bill } from './bill';
import { BillingAccount, PayPlan } from './billing_account';
import { PaymentMethod } from './payment_method';

const pending = { currentBill: { pendingPayment: true } };
const paidByItself = { payPlan: { billingMethodType: 'Recurring EFT', effective: true } };

test.each([
  ['a plain account', {}, true],
  ['one that somebody else pays', { thirdParty: true }, false],
  ['the same of type SAP', { thirdParty: true, type: 'SAP' }, true],
  ['one of type VADUVEVOZ', { type: 'VADUVEVOZ' }, false],
  ['one with a payment under way', pending, true],
  ['the same, paid automatically', { ...pending, ...paidByItself }, false],
  ['the same, not in effect yet', { ...pending, payPlan: { ...paidByItself.payPlan, effective: false } }, true],
])('automatic payment for %s: %j is %s', (_, json, isEligible) =>
  expect(BillingAccount.fromJson({ payPlan: {}, ...json }).isEligibleForAutoPay).toBe(isEligible),
);

test.each([
  [{ currentBill: {} }, true],
  [{}, false],
  [{ currentBill: { paid: true } }, false],
  [{ currentBill: {}, type: 'SAP' }, false],
  [{ currentBill: {}, payPlan: { suspended: true } }, false],
])('the next automatic payment of %j can be stopped: %s', (json, isEligible) =>
  expect(BillingAccount.fromJson({ payPlan: {}, ...json }).isEligibleForSuspendingAutoPay).toBe(isEligible),
);

test('a bill takes amounts as numbers and texts, and passes over dates and kinds that it does not know', () => {
  const bill = Bill.fromJson({ minPayAmount: '1,025.00', maxPayAmount: 1025, dueDate: '', type: 'CURRENT' });
  expect(bill).toMatchObject({ minPayAmount: 1025, isPartialPayAllowed: false, minimumDue: 0, type: 'current' });
  expect([bill.dueDate, bill.scheduledPayments, Bill.fromJson({}).isPartialPayAllowed]).toEqual([undefined, [], true]);
  expect(() => Bill.fromJson({ minimumDue: 'a lot' })).toThrow(TypeError);
  expect(PayPlan.fromJson({ planFrequency: 'MONTHLY' }).toJson()).toMatchObject({ planFrequency: 'Monthly' });
});

test.each([
  [{ type: 'CARD', brand: 'American Express', cardNumberLastFour: '99990005' }, 'Credit/Debit Card', 'AmEx 0005'],
  [{ type: 'CARD', cardNumberLastFour: '4418' }, 'Credit/Debit Card', ' 4418'],
  [{ type: 'EFT', bankAccountType: 'checking', bankAccountNumberMasked: 'XXXXX6789' }, 'Checking', 'Checking 789'],
  [{ type: 'EFT', bankAccountNumberMasked: '12' }, 'Savings', 'Savings 12'],
  [{ type: 'PAY_CARD' }, '', ''],
])('%j is shown as %j and %j', (json, kind, label) => {
  const { extractPaymentMethodType, displayedInfo } = PaymentMethod.fromJson(json);
  expect([extractPaymentMethodType, displayedInfo]).toEqual([kind, label]);
});
