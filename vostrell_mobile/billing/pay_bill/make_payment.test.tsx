/** @jest-environment node */
import { act, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { navigator } from '../../../base/navigator';
import { BillingAccount } from '../../services/billing/billing_account';
import { sandbox } from '../../services/test_sandbox';
import { confirm, openPage, press, see, type } from '../../testing/open_page';
import { loadAccounts } from '../billing_bloc';
import { billingPages } from '../pages';

/** The customer closes the wallet's sheet. */
jest.mock('../../../platform/phone/wallet_payment', () => ({
  walletPayment: {
    alternativePaymentIsSupported: () => Promise.resolve(),
    // AlternatePay turns this code into status 499.
    makePayment: () => Promise.reject({ code: 'Cancel' }),
  },
}));

/**
 * The balance is a hair below 300, as sums of floating-point numbers can be. It must still be paid
 * as 300, which toFixed(2) sees to.
 */
const currentBill = { paid: false, remainingMinimumDue: 45.5, remainingBalance: 299.99999999999994 };
const account = BillingAccount.fromJson({ accountNumber: '8807100451', type: 'PERSONAL', payPlan: {}, currentBill });

const payBill = () => billingPages.pageOf('/makePayment', account);
/**
 * The page shows its fields only when both the accounts and the saved methods are loaded, so
 * "Payment date" on the screen means that it is ready.
 */
async function openPayBill() {
  await openPage(payBill(), { userName: 'paulabennett' });
  loadAccounts();
  await see('Payment date');
}
/**
 * The requests to pay that the sandbox has received, oldest first, including those that got no
 * answer or were refused.
 */
const payments = () => sandbox.calls.filter(({ path }) => path.endsWith('/payments'));

/**
 * Submits, answers the extra question if one is expected, and returns the amount and the method's
 * id from the last request. Earlier attempts of the same test may stand before it.
 */
async function pay({ asked = false } = {}) {
  await confirm('Submit payment');
  if (asked) await press('Yes');
  await see('Success!');
  const { amount, paymentMethod } = payments().at(-1)!.body;
  return [amount, paymentMethod.id];
}

/**
 * Picks the bank account that requests name as QELT-5100372. It is not the preselected method, so
 * a lost choice shows in the id.
 */
async function chooseChecking() {
  await press(/^Payment method/, 'combobox');
  await press('Checking 789');
}

test('the choices last when the pages for the methods close without a change', async () => {
  await openPayBill();
  await press(/Full term/, 'radio');
  await chooseChecking();
  await press(/^Payment method/, 'combobox');
  await press('Add payment method');
  await see('Credit / Debit card');
  // Three failing answers wait here, so a reload of the methods while the pages close could not
  // succeed. The choices have to survive that.
  sandbox.answer('/payment-methods', { method: 'GET', status: 500, times: 3 });
  await press('Cancel');
  await press(/^Payment method/, 'combobox');
  await press('Edit');
  await press('Edit Visa 4418');
  await press('Cancel');
  await press('Done');
  expect(await pay()).toEqual([300, 'QELT-5100372']);
});

test('a method that was removed meanwhile is not paid with', async () => {
  await openPayBill();
  await chooseChecking();
  await press(/^Payment method/, 'combobox');
  await press('Edit');
  await press('Delete Checking 789');
  await press('Yes');
  await see('Success!');
  await press('Done');
  await see('Payment date');
  // With the chosen account gone, the preselected method is paid with again, and the amount is the
  // minimum that is chosen from the start.
  expect(await pay()).toEqual([45.5, 'QELT-SAP-5100371']);
});

test('a card that was just added is paid with, although the list lacks it yet', async () => {
  await openPayBill();
  await press(/^Payment method/, 'combobox');
  await press('Add payment method');
  await type(/^Card number/, '4111111111111111');
  await type(/^Expiration date/, '0730');
  await type(/^Zip Code/, '61602');
  // The list is answered without the new card, so the page must take the card from what the adding
  // page hands back.
  sandbox.answer('/payment-methods', { method: 'GET', body: [{ id: 'QELT-SAP-5100371', type: 'CARD' }] });
  await confirm('Submit');
  await see('Visa 1111');
  expect((await pay())[1]).not.toBe('QELT-SAP-5100371');
});

test("a wallet's sheet that was closed is no success, and another method can still pay", async () => {
  await openPayBill();
  await press(/^Payment method/, 'combobox');
  await press('Apple Pay');
  await confirm('Submit payment');
  await chooseChecking();
  expect(await pay()).toEqual([45.5, 'QELT-5100372']);
});

// Each case changes one thing that tookPayment compares: the balance falls from about 300 to 280,
// a scheduled payment appears, or a pending one does.
test.each([
  ['a lower balance', { remainingBalance: 280 }],
  ['a scheduled payment', { scheduledPayments: [{ id: '7' }] }],
  ['a pending payment', { pendingPayment: true }],
])('after no answer, a bill with %s is not offered again', async (_, change) => {
  await openPayBill();
  sandbox.answer('/payments', { drop: true });
  const changed = { accountNumber: account.accountNumber, payPlan: {}, currentBill: { ...currentBill, ...change } };
  sandbox.answer('/billing-accounts', { method: 'GET', body: [changed] });
  await confirm('Submit payment');
  await press('OK');
  await see('Your payment may have gone through');
  expect(screen.queryByRole('button', { name: /Submit payment/ })).toBeNull();
});

test('after no answer, the entries are back once the bill is known to be as it was', async () => {
  await openPayBill();
  await press(/Other/, 'radio');
  await type(/^Other amount/, '20');
  await chooseChecking();
  sandbox.answer('/payments', { drop: true });
  // Reading the bill fails too, so the page cannot know whether the payment was taken and must not
  // offer another until "Try again" succeeds.
  sandbox.answer('/billing-accounts', { method: 'GET', drop: true });
  await confirm('Submit payment');
  await press('OK');
  await see("This can't be right.");
  expect(screen.queryByRole('button', { name: /Submit payment/ })).toBeNull();
  await press('Try again');
  expect(await pay({ asked: true })).toEqual([20, 'QELT-5100372']);
});

test('after no answer, the next payment asks first, also on a new page, until the customer says yes', async () => {
  await openPayBill();
  sandbox.answer('/payments', { drop: true });
  await confirm('Submit payment');
  await see(/your payment may have gone through/);
  await press('OK');
  await confirm('Submit payment');
  await press('No');
  await press('Cancel');

  // The promise of push is voided, because it resolves only with what the page hands back on
  // closing; waiting for it here would never end.
  await act(async () => void navigator.push(payBill()));
  sandbox.answer('/payments', { status: 422 });
  await confirm('Submit payment');
  await see(/Do you want to pay again/);
  expect(payments()).toHaveLength(1);
  await press('Yes');
  await press('OK');
  // No question is expected now: the "Yes" before the refused payment has settled it.
  await pay();
  // The unanswered one, the one refused with 422 and the one that succeeded. The "No" sent
  // nothing.
  expect(payments()).toHaveLength(3);
});

test('a pasted amount may have its sign; what is no amount cannot be typed, and is not cut short either', async () => {
  const goOn = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  await openPayBill();
  await press(/Other/, 'radio');
  const field = screen.getByLabelText(/^Other amount/).props;
  await waitFor(() => expect(goOn).toHaveBeenLastCalledWith(expect.objectContaining({ props: field }), 'focus'));
  // "$12.5 " becomes 12.5 once its sign and blank are dropped. A third decimal, a second point and
  // an inner blank are each refused, so 12.5 is what gets paid.
  for (const text of ['$12.5 ', '12.505', '12.5.', '1 200']) await type(/^Other amount/, text);
  expect(await pay()).toEqual([12.5, 'QELT-SAP-5100371']);
});

/**
 * Gives a late focus event time to arrive; without the wait, a check that none was sent could pass
 * too early.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 50));

test.each([['Other'], ['Back to the amounts']])(
  '"%s" leads the screen reader on once, not whenever the bill is loaded',
  async last => {
    const goOn = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
    await openPayBill();
    await press(/Other/, 'radio');
    if (last !== 'Other') await press(last);
    await act(settle);
    expect(goOn).toHaveBeenCalled();
    goOn.mockClear();
    // The delay keeps the page in its loading state long enough to see the fields vanish. They are
    // then mounted anew, which is when a second focus event would come.
    sandbox.answer('/billing-accounts', { method: 'GET', delay: 100 });
    await act(async () => loadAccounts());
    expect(screen.queryByText('Payment date')).toBeNull();
    await see('Payment date');
    await act(settle);
    expect(goOn).not.toHaveBeenCalled();
  },
);

/**
 * Each step goes through the formatters, so unfinished texts such as "1," and "1,2" must be
 * accepted on the way to "1,200.50". The value is read again before each key because a formatter
 * may have changed it.
 */
async function typeAmountKeyByKey(keys: string) {
  await press(/Other/, 'radio');
  for (const key of keys) await type(/^Other amount/, screen.getByLabelText(/^Other amount/).props.value + key);
}

// A comma before two last digits marks the cents, but with a point behind it the comma groups
// thousands. The second amount exceeds the balance of 300, so it is asked about first.
test.each([
  ['12,50', 12.5],
  ['1,200.50', 1200.5],
])('the keys %s pay %d', async (keys, amount) => {
  await openPayBill();
  await typeAmountKeyByKey(keys);
  expect((await pay({ asked: amount > 300 }))[0]).toBe(amount);
});

// Without a point, "1,200" could be read in two ways, so it is refused rather than guessed.
test('the keys 1,200 pay nothing', async () => {
  await openPayBill();
  await typeAmountKeyByKey('1,200');
  await confirm('Submit payment');
  await screen.findByLabelText(/Use a comma only before the cents/);
  expect(payments()).toEqual([]);
});

test('more than what is left to pay is paid only after a "Yes"', async () => {
  await openPayBill();
  await press(/Other/, 'radio');
  await type(/^Other amount/, '4550');
  // Leaving the question by going back must count as "No", just like the button.
  for (const leave of [navigator.back, () => press('No')]) {
    await confirm('Submit payment');
    await see(/Only \$300.00 is left .* pay \$4,550.00\?/);
    await act(leave);
  }
  expect(payments()).toEqual([]);
  await confirm('Submit payment');
  await press('Yes');
  await see('Success!');
  expect(payments()).toMatchObject([{ body: { amount: 4550 } }]);
});

test('a page that was open at midnight pays with the new date', async () => {
  const evening = new Date(2031, 0, 5, 23, 55);
  // Only the date is faked. The listed timers stay real, since waiting for the screen depends on
  // them.
  jest.useFakeTimers({ now: evening, doNotFake: ['nextTick', 'setImmediate', 'setInterval', 'setTimeout'] });
  await openPayBill();
  await see('Payment date');
  jest.setSystemTime(new Date(2031, 0, 6, 0, 5));
  await pay();
  jest.useRealTimers();
  expect(payments()).toMatchObject([{ body: { paymentDate: '01/06/2031' } }]);
});

/**
 * Marked as preferred, yet it must be passed over: being linked to the account counts first.
 */
const notLinked = { id: 'SAP-5100373', type: 'CARD', preferred: true };

test('the first method that is linked to the account is preselected', async () => {
  sandbox.answer('/payment-methods', { body: [notLinked, { id: 'QELT-5100372', type: 'EFT' }] });
  await openPayBill();
  expect(await pay()).toEqual([45.5, 'QELT-5100372']);
});

// No methods at all and none that is linked must end alike, with nothing preselected.
test.each([[[]], [[notLinked]]])('with the methods %j nothing can be paid', async body => {
  sandbox.answer('/payment-methods', { body });
  await openPayBill();
  await see('Add payment method');
  expect(screen.getByRole('button', { name: /Submit payment/ })).toBeDisabled();
});
