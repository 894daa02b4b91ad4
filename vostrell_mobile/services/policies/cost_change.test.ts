/*
 * Checks which way a cost moved: true for a rise, false for a fall, undefined for equal or
 * unreadable amounts.
 */
import { CheckCostChange } from './cost_change';

test.each([
  ['$120.50', '$99.99', true],
  ['$1,234.56', '$300.00', true],
  ['$300.00', '$1,234.56', false],
  ['$300.00', '300.00', undefined],
  ['included', '$300.00', undefined],
])('from the second to the first: %s, %s', (newAmount, oldAmount, increased) =>
  expect(CheckCostChange.costIncreased(newAmount, oldAmount)).toBe(increased),
);
