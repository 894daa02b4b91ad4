/*
 * Turns the balance texts of a retirement plan into labelled rows. Each candidate row carries its
 * own condition, and those that fail it are filtered out.
 */
import type { BalanceDetails } from './retirement_plan_details';

export type Item = [label: string, value: string | undefined];

/**
 * Compares text, not amounts: only the exact spelling '$0.00' counts as zero.
 */
const isAvailable = (amount: string | undefined) => amount !== undefined && amount !== '$0.00';

/** Whether the service said anything about the parts of the balance, be it zero. */
export const hasBalanceDetails = (balance: BalanceDetails) =>
  Object.values(balance.without('assetBalance', 'currentVestedBalance')).some(amount => amount !== undefined);

/** The parts of the balance; with a loan, what the account holds without it comes first. */
export function balanceItems(balance: BalanceDetails, displayVestedBalance: boolean | undefined): Item[] {
  const loan = isAvailable(balance.loanBalance);
  const vested = !!displayVestedBalance && isAvailable(balance.vestedBalanceAmt);
  // The order here is the order on the page. 'Current Vested Account Value' stands twice, but its
  // conditions exclude each other, so a label never repeats in the result and can serve as a key.
  // With both a loan and vesting, the vested total takes the place of 'Total Account Value'.
  const items: [...Item, isShown: boolean][] = [
    ['Total Variable Options', balance.variableFundBalanceAmt, isAvailable(balance.variableFundBalanceAmt)],
    ['Total Fixed Options', balance.fixedFundBalanceAmt, isAvailable(balance.fixedFundBalanceAmt)],
    ['Self Directed Brokerage', balance.sdbBalanceAmt, isAvailable(balance.sdbBalanceAmt)],
    ['Current Account Value', balance.assetBalance, loan && isAvailable(balance.assetBalance)],
    ['Current Vested Account Value', balance.currentVestedBalance, vested && loan],
    ['Outstanding Loan Balance', balance.loanBalance, loan],
    ['Total Account Value', balance.totalBalance, isAvailable(balance.totalBalance) && !(vested && loan)],
    ['Total Vested Account Value', balance.vestedBalanceAmt, vested && loan],
    ['Current Vested Account Value', balance.vestedBalanceAmt, vested && !loan],
  ];
  return items.filter(([, , isShown]) => isShown).map(([label, value]) => [label, value]);
}
