import { Model, flag, list, number, object, required, text } from '../../../base/model';

export class BalanceDetails extends Model({
  variableFundBalanceAmt: text,
  fixedFundBalanceAmt: text,
  /** Self-directed brokerage. */
  sdbBalanceAmt: text,
  assetBalance: text,
  currentVestedBalance: text,
  loanBalance: text,
  totalBalance: text,
  vestedBalanceAmt: text,
}) {}

class Contributions extends Model({ preTaxContribution: text, rothContribution: text }) {}

/** The rate of return of one period, in percent. */
export class PeriodReturn extends Model({ gainLoss: number, dateStart: text, dateEnd: text }) {}

export class AssetBreakdown extends Model({ assetClass: text, fundName: text, percentageOfTotalBalance: number }) {}

/** How a retirement plan is doing. Amounts and dates are the service's display texts. */
export class RetirementPlanDetails extends Model({
  policyNumber: text,
  planName: text,
  asOfDate: text,
  totalBalance: text,
  balanceDetails: object(() => BalanceDetails),
  displayVestedBalance: flag,
  contributions: object(() => Contributions),
  /** The year to date, then the last year. */
  rorTabs: required(list(object(() => PeriodReturn))),
  assetBreakdown: required(list(object(() => AssetBreakdown))),
}) {}
