/** @jest-environment node */
import { screen } from '@testing-library/react-native';
import { navigator } from '../../../base/navigator';
import { preferences } from '../../../platform/storage/preferences';
import { BillingAccount } from '../../services/billing/billing_account';
import { Payer } from '../../services/billing/payer';
import { sandbox } from '../../services/test_sandbox';
import { confirm, openPage, press, see, signInAs, type } from '../../testing/open_page';
import { loadAccounts } from '../billing_bloc';
import { billingPages } from '../pages';
import { AutomaticPaymentBloc, StartAutomaticPayment } from './automatic_payment_bloc';

/**
 * The tests pass these same instances on, which matters because standings are looked up by object.
 */
const accounts = ['8807201001', '8807201002', '8807201003'].map(accountNumber =>
  BillingAccount.fromJson({ accountNumber, payPlan: {} }),
);
/**
 * Takes in every HTTP method, so a check of the whole list also proves that no further plan call
 * was made.
 */
const planCalls = () => sandbox.calls.filter(({ path }) => path.endsWith('/pay-plans'));

/**
 * The state is in lower case on purpose of the edit test below, which expects it to be sent as
 * "IL".
 */
const payer = {
  firstName: 'Paula',
  middleName: 'Louise',
  lastName: 'Bennett',
  addressLine1: '52 Alder Street',
  city: 'Peoria',
  state: 'il',
  postalCode: '61602',
};

/**
 * The minimum due of 180 and the remaining 96.5 differ so that a test can tell which of them a
 * page shows. The id "held" must come back in each edit.
 */
function manage(paymentMethod: object) {
  const payPlan = { billingMethodType: 'Recurring EFT', paymentMethod: { id: 'held', payer, ...paymentMethod } };
  const currentBill = { paid: false, minimumDue: 180, remainingMinimumDue: 96.5 };
  const account = BillingAccount.fromJson({ accountNumber: '8807100453', payPlan, currentBill });
  return openPage(billingPages.pageOf('/manageAutomaticPayment', account), {
    userName: 'paulabennett',
  });
}

/**
 * Each label is matched from its start only, so "Address" also finds a field whose label goes on
 * after that word.
 */
async function enter(entries: Record<string, string>) {
  for (const [label, text] of Object.entries(entries)) await type(new RegExp(`^${label}`), text);
}

async function enterAddress() {
  await enter({ Address: '52 Alder Street', City: 'Peoria', 'Zip Code': '61602' });
  await press(/^State/, 'combobox');
  await press('Done');
}

/**
 * The agreement has to be ticked before the form is submitted, as the form is not valid without
 * it.
 */
async function agreeTo(entries: Record<string, string>) {
  await enter(entries);
  await press(/I hereby authorize/, 'checkbox');
  await confirm('Submit');
}

/**
 * The number ends in 1111, which the card edit below expects as its last four digits.
 */
async function agreeToCard() {
  await agreeTo({ 'Card number': '4111111111111111', 'Expiration date': '0730', CVV: '123' });
}

/**
 * No name is typed here: the name fields begin with that of the signed-in customer.
 */
async function enrollAll() {
  const enrolment = billingPages.pageOf('/enrollAutomaticPayment', { accounts, personal: true });
  await openPage(enrolment, { userName: 'henrycole' });
  await enterAddress();
  await agreeToCard();
}

test('an enrolment that failed in part tells which accounts are enrolled, and only the rest is sent again', async () => {
  sandbox.answer('8807201002/pay-plans', { status: 400, body: { message: 'Not today.' } });
  await enrollAll();
  await see('Not today. Enrolled: billing accounts 1001, 1003 Not enrolled: billing account 1002');
  await press('OK');
  await confirm('Submit');
  await see('Success!');

  // The first three plan calls are the first try, one for each account. What follows them must be
  // the second try, for 1002 alone.
  expect(planCalls().slice(3)).toMatchObject([
    { path: expect.stringContaining('8807201002'), body: { cvv: '123', preferred: false } },
  ]);
  // Takes the calls made before the second try, the fourth plan call. The account list must have
  // been read among them, although a plain 400 does not make the enrolment itself read it.
  const before = sandbox.calls.slice(0, sandbox.calls.indexOf(planCalls()[3]));
  expect(before.some(({ path }) => path.endsWith('/billing-accounts'))).toBe(true);
});

test('an enrolment whose answer was lost is a success once the account shows it', async () => {
  // The answer is lost but the enrolment takes effect, so the list read afterwards shows 1002 as
  // paid with this card. That makes it a success with three plan calls and no second try.
  sandbox.answer('8807201002/pay-plans', { drop: true, takesEffect: true });
  await enrollAll();
  await see('Success!');
  expect(planCalls()).toHaveLength(3);
});

test('an enrolment that cannot be confirmed is not called refused, whatever a second try gets', async () => {
  // The first try loses both the answer for 1002 and the list that could have settled it, and the
  // second gets a 500. The 500 must not turn the unconfirmed account into a refused one.
  const warning = /1001, 1003 We didn't .* the enrollment of billing account 1002 may have gone through/;
  sandbox.answer('8807201002/pay-plans', { drop: true, takesEffect: true });
  sandbox.answer('8807201002/pay-plans', { status: 500 });
  sandbox.answer('/billing-accounts', { method: 'GET', drop: true });
  await enrollAll();
  // The first warning follows the submit in `enrollAll`, the second follows the first submit of
  // this loop. The loop's last submit is thus the third try, and that one succeeds.
  for (let tries = 0; tries < 2; tries++) {
    await see(warning);
    await press('OK');
    await confirm('Submit');
  }
  await see('Success!');
});

test('a bank account that is declined for three accounts counts as one attempt', async () => {
  await signInAs('henrycole');
  const declined = { bankRoutingNumber: '000000002', bankAccountNumber: '1234', payer: new Payer(payer) };
  await new AutomaticPaymentBloc().submit(new StartAutomaticPayment(accounts, declined));
  // The bloc does not await the counting of the attempt, so one turn of the event loop gives the
  // write to the preferences time to finish.
  await new Promise(setImmediate);
  // Three calls went out, one for each account, yet the stored count below must be 1.
  expect(planCalls()).toHaveLength(3);
  expect(JSON.parse((await preferences.read('softLockPaymentManagerKey'))!)).toMatchObject([{ attemptsCount: 1 }]);
});

// The stored spelling varies in case and ending, and a missing kind counts as checking.
test.each([
  ['Savings', 'SAVINGS'],
  ['saving', 'SAVINGS'],
  [undefined, 'CHECKING'],
])('an edit of a bank account stored as %j sends %j', async (stored, bankAccountType) => {
  await manage({ type: 'EFT', bankAccountType: stored });
  await press('Update payment');
  await press('Edit current autopay');
  await agreeTo({ 'Routing number': '071199993', 'Account number': '1234' });
  await see('Success!');
  // The test types no name and no address, so the middle name and the state can only come from the
  // stored payer.
  expect(planCalls()).toMatchObject([
    { method: 'PUT', body: { id: 'held', bankAccountType, payer: { middleName: 'Louise', state: 'IL' } } },
  ]);
});

test('an edit of a card names the method that it replaces', async () => {
  await manage({ type: 'CARD' });
  await press('Update payment');
  await press('Edit current autopay');
  await agreeToCard();
  await see('Success!');
  // The edit carries the id of the stored method, so the service can tell which one the new card
  // replaces.
  expect(planCalls()).toMatchObject([
    { method: 'PUT', body: { id: 'held', type: 'CARD', cardNumberLastFour: '1111' } },
  ]);
});

test('who stops a payment reads what is left of it', async () => {
  await manage({ type: 'EFT' });
  await press('Stop payment');
  // The remaining 96.50 is shown, not the minimum due of 180.
  await see(/A payment of \$96.50 is due/);
});

// A refused stop shows its own fixed text in place of the service's "Too late.", while a refused
// cancellation passes the service's message on.
test.each([
  ['Stop payment', 'PATCH', 'Payment cannot be suspended'],
  ['Cancel payment', 'DELETE', 'Too late.'],
])('when "%s" is refused, its page closes and says why', async (action, method, message) => {
  sandbox.answer('/pay-plans', { method, status: 409, body: { message: 'Too late.' } });
  await manage({ type: 'EFT' });
  await press(action);
  await confirm('Submit');
  await see(message);
  // The page of the action has closed, which leaves the page it was opened from on top.
  expect(navigator.top?.name).toBe('/manageAutomaticPayment');
});

test.each(['Stop payment', 'Cancel payment'])('when the answer to "%s" is lost, the bills show', async action => {
  sandbox.answer('/pay-plans', { drop: true });
  await manage({ type: 'EFT' });
  await press(action);
  await confirm('Submit');
  await see(/your change may have gone through/);
  // With the outcome unknown, the customer lands on the bills, where the message asks them to
  // check the payment.
  expect(navigator.top?.name).toBe('/baseScrollCollection');
});

test('the list offers no enrolment while it cannot tell which accounts were enrolled', async () => {
  // The accounts above have an empty pay plan; "Direct Billed" makes them open to enrolment, so
  // that each gets a checkbox.
  const billingAccounts = accounts.map(account =>
    account.copyWith({ payPlan: account.payPlan.copyWith({ billingMethodType: 'Direct Billed' }) }),
  );
  const landing = billingPages.pageOf('/automaticPaymentsLanding', { billingAccounts, firstTimeSetup: true });
  await openPage(landing, { userName: 'henrycole' });
  loadAccounts();
  // Every box starts ticked, so this press unticks 1003 and leaves 1001 and 1002 to be enrolled.
  await press(/1003/, 'checkbox');
  await press('Add payment method');
  sandbox.answer('8807201002/pay-plans', { drop: true });
  // Losing the list as well leaves 1002 unconfirmed and the landing page without accounts, so it
  // has only "Try again" to offer.
  sandbox.answer('/billing-accounts', { method: 'GET', drop: true, times: 2 });
  await enterAddress();
  await agreeToCard();
  await press('OK');
  await press('Cancel');
  await press('Try again');

  await screen.findByRole('button', { name: 'Manage billing account 1001' }, { timeout: 10_000 });
  // Account 1002 is still open to enrolment and ticked. Account 1003 is still unticked, because
  // the page keeps its ticks while the list is reloaded.
  expect(screen.getByRole('checkbox', { name: /1002/ })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: /1003/ })).not.toBeChecked();
});

test('a savings account replaces a card', async () => {
  await manage({ type: 'CARD' });
  await press('Update payment');
  await press('Replace autopay method');
  await press('Savings', 'tab');
  await enterAddress();
  await agreeTo({ 'Routing number': '071199993', 'Account number': '1234' });
  await see('Success!');
  // A replacement by another type of method is also a PUT with the id of the old one, not a new
  // enrolment.
  expect(planCalls()).toMatchObject([{ method: 'PUT', body: { id: 'held', type: 'EFT', bankAccountType: 'SAVINGS' } }]);
});
