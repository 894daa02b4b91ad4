/*
 * Checks which balance rows appear, in which order and under which labels, with and without a loan
 * and vesting.
 */
import { balanceItems, hasBalanceDetails } from './balance_items';
import { BalanceDetails } from './retirement_plan_details';

/**
 * There is no loan here; each case adds its own. The fixed fund's '$0.00' keeps 'Total Fixed
 * Options' out of every expected list.
 */
const balance = new BalanceDetails({
  fixedFundBalanceAmt: '$0.00',
  assetBalance: '$90',
  currentVestedBalance: '$70',
  totalBalance: '$100',
  vestedBalanceAmt: '$80',
});

// The vested $80 changes its label: 'Current Vested Account Value' without a loan, 'Total Vested
// Account Value' beside one.
test.each([
  ['$0.00', false, ['Total Account Value $100']],
  [undefined, true, ['Total Account Value $100', 'Current Vested Account Value $80']],
  ['$10', false, ['Current Account Value $90', 'Outstanding Loan Balance $10', 'Total Account Value $100']],
  [
    '$10',
    true,
    [
      'Current Account Value $90',
      'Current Vested Account Value $70',
      'Outstanding Loan Balance $10',
      'Total Vested Account Value $80',
    ],
  ],
])('with a loan of %s, and vesting shown: %s', (loanBalance, vested, items) =>
  expect(balanceItems(balance.copyWith({ loanBalance }), vested).map(item => item.join(' '))).toEqual(items),
);

test('a part of zero is worth the heading; the current values alone are not', () => {
  expect(hasBalanceDetails(new BalanceDetails({ sdbBalanceAmt: '$0.00' }))).toBe(true);
  expect(hasBalanceDetails(new BalanceDetails({ assetBalance: '$90' }))).toBe(false);
});
