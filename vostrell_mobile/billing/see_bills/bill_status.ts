import type { Bill } from '../../services/billing/bill';
import type { BillingAccount } from '../../services/billing/billing_account';

/** What holds for an account's current bill. A flag that the service left out is neither true nor false. */
function conditionsOf(account: BillingAccount, bill: Bill) {
  const { payPlan, thirdParty, isVaduvevozAccount, isSapBillingAccount } = account;
  const { paid, canPay, isPastDue, pendingPayment, remainingBalance, remainingMinimumDue } = bill;

  const isScheduled = bill.scheduledPayments.length > 0;
  const isOpen = paid === false && !isScheduled;
  const owesMinimum = remainingMinimumDue !== 0 && remainingBalance !== 0;
  const isPaymentDue = isOpen && canPay && owesMinimum && !(isVaduvevozAccount && (isPastDue || pendingPayment));
  const isAutoPayActive = payPlan.hasAutoPay && payPlan.effective === true && payPlan.suspended === false;
  const isAutoPayResting = payPlan.hasAutoPay && (payPlan.effective === false || payPlan.suspended === true);

  return {
    isScheduled,
    canMakePayment: isPaymentDue && (!payPlan.hasAutoPay || isAutoPayResting),
    isAutoPayDue: isPaymentDue && isAutoPayActive,
    canPayAhead: paid && canPay && remainingBalance !== 0 && !isScheduled && pendingPayment === false,
    isPaymentPending: isVaduvevozAccount
      ? pendingPayment
      : !isScheduled && remainingMinimumDue === 0 && (pendingPayment || (paid === false && !isSapBillingAccount)),
    isCoveredByAutoPay: isOpen && isAutoPayActive && thirdParty === false,
    showsAmountDue: (isOpen && remainingBalance > 0 && thirdParty === false && canPay) || isAutoPayResting,
    isEscrowBilled: thirdParty && !isScheduled && owesMinimum,
  };
}
type Condition = keyof ReturnType<typeof conditionsOf>;

/** The answer of the first row whose condition holds. */
const firstOf =
  <const Answer>(rows: readonly [Condition, Answer][]) =>
  (account: BillingAccount, bill: Bill): Answer | undefined => {
    const conditions = conditionsOf(account, bill);
    return rows.find(([condition]) => conditions[condition])?.[1];
  };

/** What a tile says of its bill. */
export const statusOf = firstOf([
  ['isScheduled', 'scheduled'],
  ['isCoveredByAutoPay', 'automatic'],
  ['showsAmountDue', 'due'],
  ['isEscrowBilled', 'escrow'],
]);

/** The one thing that a tile offers. */
export const actionOf = firstOf([
  ['canMakePayment', 'pay'],
  ['isScheduled', 'cancel'],
  ['isAutoPayDue', 'manage'],
  ['canPayAhead', 'payAhead'],
  ['isPaymentPending', 'wait'],
]);

/** The amount that stands for a bill: what is due of it, or once that is paid, what is left of the term. */
export function leadingAmountOf({ paid, remainingBalance, remainingMinimumDue }: Bill) {
  if (remainingBalance <= 0) return undefined;
  if (paid) return { amount: remainingBalance, note: 'Remaining balance' };
  return paid === false && remainingMinimumDue !== 0 ? { amount: remainingMinimumDue } : undefined;
}

/** The policies that may lapse unless their bill is paid. */
export const countWarnedPolicies = (accounts: readonly BillingAccount[] = []): number =>
  accounts
    .filter(({ currentBill }) => currentBill && currentBill.remainingMinimumDue !== 0)
    .flatMap(({ relatedPolicies = [] }) => relatedPolicies)
    .filter(({ policyStatus }) => policyStatus?.toLowerCase().includes('warned')).length;
