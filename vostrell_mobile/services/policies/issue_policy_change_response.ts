import { Model, number, object, text } from '../../../base/model';
import { UIDisplayAddress } from '../accounts/ui_display_address';
import { AmountCurrency } from '../billing/amount_currency';

/** What a policy costs before and after a change. */
export class PolicyChangePremium extends Model({
  termMonths: number,
  taxes: object(() => AmountCurrency),
  fees: object(() => AmountCurrency),
  previousPolicyFullTermPremium: object(() => AmountCurrency),
  fullTermChangeInPremium: object(() => AmountCurrency),
  changeInCost: object(() => AmountCurrency),
  newPolicyFullTermPremium: object(() => AmountCurrency),
  newMonthlyPremium: object(() => AmountCurrency),
  previousMonthlyPremium: object(() => AmountCurrency),
}) {}

/** An issued policy change: the policy as it now stands. */
export class IssuePolicyChangeResponse extends Model({
  policyNumber: text,
  effectiveDate: text,
  policyStartDate: text,
  policyEndDate: text,
  originalPolicyStartDate: text,
  status: text,
  termType: text,
  issuingCompany: text,
  policyAddress: object(() => UIDisplayAddress),
  premium: object(() => PolicyChangePremium),
}) {}
