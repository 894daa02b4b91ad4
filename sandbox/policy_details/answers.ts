/*
 * Turns a stored policy and its rated details into the answer of the details call. The record
 * gives number, status and dates; the details give people, vehicles, discounts and premium.
 * Coverages are worked out anew from the choices at each call, so a changed choice shows without
 * being stored twice.
 */
import { money } from '../policy_changes/money';
import type { Policy } from '../state/records';
import type { AutoPolicy } from './auto_policy';
import { coveragesOf } from './coverages';

/** What the details and an issued change both say of a policy. */
export const summaryOf = (policy: Policy, { address }: AutoPolicy) => ({
  policyNumber: policy.displayNumber,
  status: policy.status,
  effectiveDate: policy.startDate,
  originalPolicyStartDate: policy.startDate,
  policyStartDate: policy.startDate,
  policyEndDate: policy.endDate,
  issuingCompany: '99147',
  policyAddress: address,
});

export function detailsAnswer(policy: Policy, details: AutoPolicy) {
  const { activeEnvironment, drivers, vehicles, trailers, discounts, monthly } = details;
  // A term is twelve months: 142.5 a month makes 1710.
  const term = money(monthly * 12);
  // The couples are balanced when an even number of drivers is married: two married and one single
  // give true, as does nobody married, while one alone gives false.
  return {
    eligibleForPolicyChange: policy.eligibleForPolicyChange,
    policyChangeEffectiveDate: policy.policyChangeEffectiveDate,
    activeEnvironment,
    balancedCouples: drivers.filter(({ person }) => person.maritalStatus === 'M').length % 2 === 0,
    policySummary: {
      ...summaryOf(policy, details),
      premiumDetail: {
        monthly,
        term: term.amount,
        displayPerMonth: money(monthly).displayAmount,
        displayPerTerm: term.displayAmount,
        premiumDisclaimer: 'Fees and taxes are not included.',
      },
    },
    drivers,
    vehicles,
    trailers,
    discounts: discounts.map(description => ({ description, category: 'Policy', isDiscountApplied: true })),
    coverages: coveragesOf(details),
  };
}
