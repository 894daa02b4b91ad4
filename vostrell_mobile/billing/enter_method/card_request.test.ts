/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { Payer } from '../../services/billing/payer';
import { messageOfError } from '../../services/client/exceptions';
import { tokenStore } from '../../services/client/token_store';
import { sandbox, signIn } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { CardBrand, cardRequest, parseExpiryMonthYear } from './card_request';

// Visa is also the fallback, so its row holds numbers that just miss the Mastercard patterns: 2220
// and 2721 lie on either side of the range, and the last one has 13 digits instead of 16.
// Filtering for mismatches makes a failed test print the numbers at fault.
test.each([
  ['Visa', ['4111111111111111', '2220000000000000', '2721000000000000', '3530111333300000', '5100000000000']],
  ['Mastercard', ['5100000000000000', '5599999999999999', '2221000000000000', '2500000000000000', '2720999999999999']],
  ['American Express', ['340000000000000', '378282246310005']],
  ['Discover', ['6011000000000000', '6500000000000000']],
])('%s is the brand of %j', (brand, numbers) =>
  expect(numbers.filter(one => CardBrand.findType(one) !== brand)).toEqual([]),
);

const payer = new Payer({ firstName: 'Margaret', lastName: 'Allen', postalCode: '62704' });
const card = { cardNumber: '3782 822463 10005', expirationDate: '07/30', cvv: '1234', payer };

// The expiry takes two forms: 07/2030 in the finished request, and 203007, year before month, in
// the call to the gateway.
test('a card goes to the gateway without blanks, and its year gets a century', async () => {
  await signIn();
  expect(await cardRequest(card)).toMatchObject({ brand: 'American Express', expirationDate: '07/2030', cvv: '1234' });
  expect(sandbox.calls.at(-1)!.body).toMatchObject({
    accountNumber: '378282246310005',
    cardholderName: 'Margaret Allen',
    expirationDate: '203007',
  });
});

const passed = 'This expiration date has passed. Please check it.';
const unreadable = 'Please enter the expiration date as MM/YY.';

// 05/26 is still good on its last day, while 04/26 ended a month before. 07/203 fails however it
// is read: with 20 as the century one digit is left for the year, and with 20 as the year a 3 is
// left over.
test.each([
  ['05/26', '05/2026'],
  ['07/2030', '07/2030'],
  ['04/26', passed],
  ['07/20', passed],
  ['07', unreadable],
  ['07/3', unreadable],
  ['07/203', unreadable],
])('on the last day of May 2026 the expiry %s gives %j', async (typed, outcome) => {
  // Months count from 0, so 4 is May. The late hour checks that the time of day does not end the
  // card early.
  jest.useFakeTimers({ now: new Date(2026, 4, 31, 23, 30) });
  // The parser throws at once; the async wrapper makes that a rejection, which catch can turn into
  // its message.
  const read = async () => parseExpiryMonthYear(typed).expirationDate;
  expect(await read().catch(messageOfError)).toBe(outcome);
  jest.useRealTimers();
});

// Only the 400 blames the card. The other answers say nothing about the number, so the customer
// reads the general message.
test.each([
  [{ status: 400 }, 'Credit card number is invalid'],
  [{ status: 401 }, generalMessage],
  [{ body: {} }, generalMessage],
  [{ body: 'empty' as const }, generalMessage],
  [{ drop: true }, generalMessage],
])("after the gateway's answer %j the customer reads %j", async (answer, message) => {
  await signIn();
  sandbox.answer('/encrypt', answer);
  expect(await cardRequest(card).catch(messageOfError)).toBe(message);
});

// Here the step after the gateway fails. A status message in the body counts as a refusal of the
// card, an unreadable or empty body does not.
test.each([
  [{ body: { status: '841', statusMessage: 'Invalid account number' } }, 'Credit card number is invalid'],
  [{ body: 'broken' as const }, generalMessage],
  [{ body: 'empty' as const }, generalMessage],
])("after the profile's answer %j the customer reads %j", async (answer, message) => {
  await signIn();
  sandbox.answer('/payment-card-profiles', answer);
  expect(await cardRequest(card).catch(messageOfError)).toBe(message);
});

test("a card goes no further under the next customer's token", async () => {
  await signIn();
  // The delay keeps the request open while the customers change.
  sandbox.answer('/encrypt', { delay: 1000, body: { encryptedCardNumber: 'sealed' } });
  void cardRequest(card);
  await waitFor(() => expect(sandbox.calls.at(-1)!.path).toContain('/encrypt'));
  await tokenStore.clear();
  await signIn('henrycole');
  // Waits past the 1000 ms of the gateway's answer, so that a missing call was really not made and
  // is not merely late.
  await new Promise(resolve => setTimeout(resolve, 1500));
  expect(sandbox.calls.filter(({ path }) => path.endsWith('/payment-card-profiles'))).toEqual([]);
});
