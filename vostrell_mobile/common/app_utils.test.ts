/*
 * Pins down the helpers for tokens, vehicle numbers, titles, addresses, amounts and dates, mostly
 * as tables of input and expected output. Two tests also replace something global: one silences
 * console.debug to inspect what is logged, the other freezes the clock.
 */
import { UIDisplayAddress } from '../services/accounts/ui_display_address';
import { AppUtils, CheckCostChange, EffectiveDateUtility } from './app_utils';

/**
 * decodeJWT parses just the second of the three parts, so the outer two merely have to be there.
 */
const token = (payload: string) => `e30.${Buffer.from(payload).toString('base64url')}.x`;

test('reads the payload of a token, and logs nothing of a broken one', () => {
  const log = jest.spyOn(console, 'debug').mockImplementation();
  // The ë takes two bytes in UTF-8, so it comes out right only if the bytes are decoded after
  // atob. The run of > and ? puts both - and _ into the encoded text, which atob does not accept
  // unless they are translated back.
  expect(AppUtils.decodeJWT(token('{"given_name":"Zoë","n":">>>???"}'))).toEqual({ given_name: 'Zoë', n: '>>>???' });
  // In turn: valid JSON that is no object, a text that is no JSON, and two parts instead of three.
  for (const broken of [token('["secret"]'), token('secret'), 'secret.secret'])
    expect(AppUtils.decodeJWT(broken)).toBeUndefined();
  // Comparing the complete calls also proves that no piece of a token was logged along with the
  // message.
  expect(log.mock.calls).toEqual([['Invalid JWT format'], ['Invalid JWT format'], ['Invalid JWT length']]);
});

const vin = '1hgcm82633a004352';
// The lengths are 17, 18, 19 and 20. One character comes off the front at 18 and 19, two at 20;
// whatever follows the next 17 is dropped.
test.each([vin, `I${vin}`, `I${vin}0`, `II${vin}0`])('takes the vehicle number from %s', scanned =>
  expect(AppUtils.normalizeVin(scanned)).toBe(vin.toUpperCase()),
);

// "CoOwner" is split because it has no space, while "Ann McDonald" has one and keeps its inner
// capital.
test.each([
  ['FRONT LEFT BUMPER', 'Front Left Bumper'],
  ['CoOwner', 'Co Owner'],
  ['Primary Named Insured', 'Primary Named Insured'],
  ['front_left', 'Front Left'],
  ['ST. LOUIS', 'St. Louis'],
  ['WINSTON-SALEM', 'Winston-Salem'],
  ["COEUR D'ALENE", "Coeur D'Alene"],
  ["ST. MARY'S", "St. Mary's"],
  ['Ann McDonald', 'Ann McDonald'],
  [undefined, undefined],
])('writes %s as %s', (text, title) => expect(AppUtils.toTitleCase(text)).toBe(title));

test('writes addresses with the parts that they have', () => {
  const address = new UIDisplayAddress({
    addressLine1: '1 MAIN ST',
    addressLine2: 'Apt 4B',
    city: 'McAllen',
    state: 'TX',
    postalCode: '78501',
  });
  expect(AppUtils.formatAddressData(address)).toBe('1 MAIN ST\nApt 4B\nMcAllen, TX 78501');
  expect(AppUtils.formatAddressForOption(address)).toBe('1 MAIN ST\nApt 4B\nMcAllen,\n TX 78501');
  // Each address line brings its own line break, so the zip code moves up to the second line when
  // city and state are gone.
  expect(AppUtils.formatAddressData(address.without('addressLine2', 'city', 'state'))).toBe('1 MAIN ST\n78501');
  expect(AppUtils.formatAddressData(undefined)).toBe('');
});

// Undefined covers two cases: equal amounts, with or without the dollar sign, and an amount that
// cannot be read.
test.each([
  ['$120.50', '$99.99', true],
  ['$1,234.56', '$300.00', true],
  ['$300.00', '$1,234.56', false],
  ['$300.00', '300.00', undefined],
  ['included', '$300.00', undefined],
])('from the second to the first: %s, %s', (newAmount, oldAmount, increased) =>
  expect(CheckCostChange.costIncreased(newAmount, oldAmount)).toBe(increased),
);

// A whole amount keeps one decimal, others lose their trailing zeros, and an unreadable text comes
// back unchanged.
test.each([
  ['$12.50', '12.5'],
  ['-$12.00', '12.0'],
  ['$1,234.56', '1234.56'],
  ['included', 'included'],
])('shows the premium %s as %s', (text, shown) => expect(CheckCostChange.formattedNewMonthlyPremium(text)).toBe(shown));

test('a change counts from today, in test environments from the day that the service offers', () => {
  // At 23:00 a detour through UTC would already give the 16th in American time zones.
  jest.useFakeTimers({ now: new Date(2026, 4, 15, 23) });
  const date = (activeEnvironment: string) =>
    EffectiveDateUtility.getEffectiveDate({ activeEnvironment, policyChangeEffectiveDate: '2026-01-01' });
  expect(['prod', 'beta', 'test'].map(date)).toEqual(['2026-05-15', '2026-05-15', '2026-01-01']);
  expect(EffectiveDateUtility.getEffectiveDate(undefined)).toBeUndefined();
  jest.useRealTimers();
});

test.each(['12', ' 12.5', '-.5'])('%s is a number', text => expect(AppUtils.isNumeric(text)).toBe(true));
// "12a" is refused because the whole text has to match; parseFloat would read 12 from it.
test.each(['', '12a', 'Main St', undefined])('%s is none', text => expect(AppUtils.isNumeric(text)).toBe(false));
