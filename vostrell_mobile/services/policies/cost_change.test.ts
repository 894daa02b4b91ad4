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

test.each([
  ['$12.50', '12.5'],
  ['-$12.00', '12.0'],
  ['$1,234.56', '1234.56'],
  ['included', 'included'],
])('shows the premium %s as %s', (text, shown) => expect(CheckCostChange.formattedNewMonthlyPremium(text)).toBe(shown));
