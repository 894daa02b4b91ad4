/*
 * Derives the whole answer for a retirement plan from its total balance and an optional list of
 * funds. Amounts are fixed shares of the balance, and dates count back from four days ago.
 */
import { readAmount } from '../../base/amounts';
import { inDays, slashed } from '../data/days';
import { money } from '../policy_changes/money';
import type { Policy } from '../state/records';

export type Asset = [assetClass: string, fundName: string, percent: number];

/**
 * Used for a plan without assets of its own. The percentages add up to 100.
 */
const spread: Asset[] = [
  ['Large-cap stocks', 'Prairie 500 Index Fund', 46],
  ['Bonds', 'Core Bond Fund', 27],
  ['International stocks', 'World Equity Fund', 18],
  ['Fixed', 'Stable Value Fund', 9],
];

export function retirementAnswer(plan: Policy) {
  const { assets = spread } = (plan.details ?? {}) as { assets?: Asset[] };
  // The balance is text such as $212,480.36 and has to be read first; a share of 0.8 makes about
  // $169,984.
  const part = (share: number) => money(readAmount(String(plan.totalBalance))! * share).displayAmount;
  const asOf = inDays(-4);
  // Both periods end on the as-of date. One starts on January 1 of that date's year, which early
  // in January is still last year; the other starts 365 days before it, as 369 - 4 = 365.
  const since = (day: Date, gainLoss: number) => ({ gainLoss, dateStart: slashed(day), dateEnd: slashed(asOf) });
  return {
    policyNumber: plan.number,
    planName: plan.planName,
    asOfDate: slashed(asOf),
    totalBalance: plan.totalBalance,
    displayVestedBalance: true,
    balanceDetails: {
      variableFundBalanceAmt: part(0.91),
      fixedFundBalanceAmt: part(0.09),
      sdbBalanceAmt: part(0),
      assetBalance: part(1),
      currentVestedBalance: part(0.8),
      loanBalance: part(0),
      totalBalance: part(1),
      vestedBalanceAmt: part(0.8),
    },
    contributions: { preTaxContribution: '6%', rothContribution: '2%' },
    rorTabs: [since(new Date(asOf.getFullYear(), 0, 1), 7.42), since(inDays(-369), -1.8)],
    assetBreakdown: assets.map(([assetClass, fundName, percentageOfTotalBalance]) => ({
      assetClass,
      fundName,
      percentageOfTotalBalance,
    })),
  };
}
