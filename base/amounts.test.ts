import { amountIn, isNumeric, currency, readAmount } from './amounts';

test.each([
  ['1234.56', 1234.56],
  ['$1,234.56', 1234.56],
  ['1,234,567', 1_234_567],
  [' .50 ', 0.5],
  ['12.', 12],
  ['-$5.00', -5],
  ['1,23.45', undefined],
  ['1234,567', undefined],
  ['12 dollars', undefined],
  ['1e5', undefined],
  ['.', undefined],
  ['', undefined],
  [undefined, undefined],
])('reads %s', (text, amount) => expect(readAmount(text)).toBe(amount));

test('finds the amount of a display text', () => {
  expect(amountIn('now $1,234.56/mo')).toBe(1234.56);
  expect(amountIn('now $1,23.45/mo')).toBeUndefined();
  expect(amountIn('included')).toBeUndefined();
  expect(currency(1234.5)).toBe('$1,234.50');
});

test.each(['12', ' 12.5', '-.5'])('%s is a number', text => expect(isNumeric(text)).toBe(true));
test.each(['', '12a', 'Main St', undefined])('%s is none', text => expect(isNumeric(text)).toBe(false));
