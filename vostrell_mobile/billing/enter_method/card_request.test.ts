/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { Payer } from '../../services/billing/payer';
import { messageOfError } from '../../services/client/exceptions';
import { tokenStore } from '../../services/client/token_store';
import { sandbox, signIn } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { CardBrand, cardRequest } from './card_request';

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

test('a card goes to the gateway without blanks, and its year gets a century', async () => {
  await signIn();
  expect(await cardRequest(card)).toMatchObject({ brand: 'American Express', expirationDate: '07/2030', cvv: '1234' });
  expect(sandbox.calls.at(-1)!.body).toMatchObject({
    accountNumber: '378282246310005',
    cardholderName: 'Margaret Allen',
    expirationDate: '203007',
  });
});

test.each([
  ['07', {}, 'Please enter the expiration date as MM/YY.'],
  ['07/3', {}, 'Please enter the expiration date as MM/YY.'],
  ['07/30', { status: 400 }, 'Credit card number is invalid'],
  ['07/30', { status: 401 }, generalMessage],
  ['07/30', { body: {} }, generalMessage],
  ['07/30', { body: 'empty' as const }, generalMessage],
  ['07/30', { drop: true }, generalMessage],
])('with the expiry %s and the answer %j the customer reads %j', async (expirationDate, answer, message) => {
  await signIn();
  sandbox.answer('/encrypt', answer);
  expect(await cardRequest({ ...card, expirationDate }).catch(messageOfError)).toBe(message);
});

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
  sandbox.answer('/encrypt', { delay: 1000, body: { encryptedCardNumber: 'sealed' } });
  void cardRequest(card);
  await waitFor(() => expect(sandbox.calls.at(-1)!.path).toContain('/encrypt'));
  await tokenStore.clear();
  await signIn('henrycole');
  await new Promise(resolve => setTimeout(resolve, 1500));
  expect(sandbox.calls.filter(({ path }) => path.endsWith('/payment-card-profiles'))).toEqual([]);
});
