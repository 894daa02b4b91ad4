/*
 * Pays bills, manages payment methods and sets up automatic payments in a browser, comparing the
 * page with the calls the sandbox service has recorded. A test usually signs in as a customer
 * whose data fits its case, opens the bills and works from the tile of one account. Dates are
 * reckoned from today, so expected texts and request bodies move along with the calendar. The
 * later tests delay or drop answers to prove that a payment is not made twice.
 */
import type { Page } from '@playwright/test';
import { inDays, slashed } from '../sandbox/data/days';
import type { Sandbox } from '../sandbox/server';
import { heading, press } from './entries';
import { expect, test } from './fixtures';
import { billTile, dragToConfirm, dragToPay, enterBankAccount, enterCard, fill, openBills } from './flows/billing';
import { callsTo } from './received';
import { enterCredentials, openApp, signIn, signOut, startAs } from './steps';

async function billsOf(page: Page, userName: string) {
  await startAs(page, userName);
  await openBills(page);
}

const payments = (service: Sandbox) => callsTo(service, 'POST', '/payments').map(({ body }) => body);
/**
 * Reports the app sends about itself. The tests use them to count events and to follow the hidden
 * flag, and also check that no card number ends up in them.
 */
const reports = (service: Sandbox) => callsTo(service, 'POST', '/device/log').map(({ body }) => body);

/**
 * Gives a text such as "May 12", with negative numbers for past days. It has no year, so checks of
 * older dates add one.
 */
const monthDay = (days: number) => inDays(days).toLocaleDateString('en-US', { month: 'long', day: 'numeric' });
const autoTile = (page: Page) => billTile(page, 'Auto 4550');

/**
 * A string given to toHaveText must be the whole text, so the label of the OK button is appended
 * to the message. Any additional wording in the dialog fails.
 */
async function dismiss(page: Page, message: string) {
  await expect(page.getByRole('alertdialog')).toHaveText(`${message}OK`);
  await press(page, 'OK');
}

/**
 * Waits for the message to come and also to go. Otherwise the next step could run while it is
 * still shown, or a later check could be met by the old message.
 */
async function seeSuccess(page: Page) {
  await expect(page.getByText('Success!')).toBeVisible();
  await expect(page.getByText('Success!')).toBeHidden();
}

async function pickTomorrow(page: Page) {
  await press(page, 'Show calendar');
  // Relies on the calendar opening at the current month. On January 31, tomorrow has the date 1
  // and lies on the next page.
  if (inDays(1).getDate() === 1) await press(page, 'Next month');
  // Labels match by substring, so "May 1" also finds "May 10" to "May 19". The first match in the
  // document is the day wanted.
  await page.getByLabel(monthDay(1)).first().click();
  await press(page, 'OK');
}

test('the minimum is paid in two moves', async ({ page, service }) => {
  await billsOf(page, 'paulabennett');
  for (const text of ['Auto policy', '$45.50', `Due ${monthDay(12)}`, '2 events impacted your bill']) {
    await expect(autoTile(page)).toContainText(text);
  }
  await press(autoTile(page), 'Make a payment');
  await expect(heading(page, 'Pay bill')).toBeVisible();
  // The list fixes the number and the order of the choices as well as their texts.
  await expect(page.getByRole('radio')).toHaveText([/\$45.50Amount due/, /\$300.00Full term/, /\$1.00\+Other/]);
  await expect(page.getByText('Drag to Pay')).toBeVisible();
  await dragToPay(page);
  await seeSuccess(page);

  // 300.00 for the full term less the 45.50 just paid leaves 254.50.
  await expect(autoTile(page)).toContainText('$254.50Remaining balance');
  await expect(autoTile(page).getByRole('button', { name: 'Pay ahead' })).toBeVisible();
  // One entry in the list means one payment. The amount is sent as a number and the date is
  // today's.
  expect(payments(service)).toMatchObject([
    {
      amount: 45.5,
      paymentDate: slashed(inDays(0)),
      paymentMethod: { id: 'QELT-SAP-5100371', description: 'Credit/Debit Card' },
    },
  ]);
  // A single payment is expected to leave two reports of this event.
  expect(reports(service).filter(({ event }) => event === 'payment_success')).toHaveLength(2);
});

test('another amount is scheduled for tomorrow, and cancelled', async ({ page, service }) => {
  await billsOf(page, 'paulabennett');
  await press(autoTile(page), 'Make a payment');
  await page.getByRole('radio', { name: 'Other' }).click();
  // Focus has to follow the switch between the choices and the text field in both directions, for
  // those who work with the keyboard.
  await expect(page.getByRole('textbox', { name: 'Other amount' })).toBeFocused();
  await press(page, 'Back to the amounts');
  await expect(page.getByRole('radio', { name: 'Other' })).toBeFocused();
  await page.getByRole('radio', { name: 'Other' }).click();
  // Half a dollar is below the limit of 1.00, so the drag must end in a message and send no
  // payment.
  await fill(page, { 'Other amount': '0.50' });
  await dragToPay(page);
  await expect(page.getByText('Enter amount greater than 1.00')).toBeVisible();
  expect(payments(service)).toEqual([]);

  await fill(page, { 'Other amount': '12.5' });
  await pickTomorrow(page);
  await dragToPay(page);
  await seeSuccess(page);
  // The list holds the second attempt alone, with "12.5" turned into the number 12.5 and tomorrow
  // as its date.
  expect(payments(service)).toMatchObject([{ amount: 12.5, paymentDate: slashed(inDays(1)) }]);
  // The pieces run together without spaces because the text of neighbouring elements is joined.
  await expect(autoTile(page)).toContainText(`$12.50Scheduled ${monthDay(1)}Visa 4418One-Time Payment`);

  await press(autoTile(page), 'Cancel payment');
  await expect(page.getByRole('alertdialog')).toContainText(`cancel the payment of $12.50 on ${monthDay(1)}?`);
  await press(page, 'Yes');
  await expect(autoTile(page).getByRole('button', { name: 'Make a payment' })).toBeVisible();
  // The trailing slash limits the match to paths that go on after it, as when one particular
  // payment is addressed.
  expect(callsTo(service, 'DELETE', '/payments/')).toHaveLength(1);
});

test('a refused payment says why, and the page stays', async ({ page }) => {
  await billsOf(page, 'paulabennett');
  await press(autoTile(page), 'Make a payment');
  await page.getByRole('radio', { name: 'Other' }).click();
  // No answer is prepared here: the amount itself decides which refusal comes back. The page stays
  // open with the amount in place, so the next round just replaces it.
  for (const [amount, message] of [
    [
      '4.22',
      "There's a problem with your payment. Try verifying your payment information or choose a different form of payment.",
    ],
    ['5.55', "We aren't able to process payments now. Please try again later."],
    ['4.40', 'This amount cannot be paid on this account.'],
  ]) {
    await fill(page, { 'Other amount': amount });
    await dragToPay(page);
    await dismiss(page, message);
    await expect(page.getByRole('textbox', { name: 'Other amount' })).toHaveValue(amount);
  }
});

test('a card is saved, left as it was, and removed', async ({ page, service }) => {
  await billsOf(page, 'paulabennett');
  await press(page, 'Manage payment methods');
  await press(page, 'Add payment method');
  await enterCard(page, '4000 0000 0000 0002');
  await dragToConfirm(page);
  await dismiss(page, 'Credit card number is invalid');
  // Corrects the number alone; the other fields must have kept their entries after the refusal, or
  // this drag could not succeed.
  await fill(page, { 'Card number': '4111 1111 1111 1111' });
  await dragToConfirm(page);
  // Does not use seeSuccess, which would wait until the message is gone, because the hidden flag
  // is to be read while the message still shows.
  await expect(page.getByText('Success!')).toBeVisible();
  // Takes the newest report that has the key at all, since others are sent in between. It throws
  // if there is none yet.
  const isHidden = () => reports(service).findLast(report => 'hidden' in report).hidden;
  expect(isHidden()).toBe(true);

  await expect(page.getByText('Visa 1111')).toBeVisible();
  // Polled, as the report that clears the flag may come later than the list of cards.
  await expect.poll(isHidden).toBe(false);
  // This is the first call, and it already carries 1111, so the refused number ending in 0002 was
  // not posted here. The cvv is sent empty, and the year 30 of the form becomes 2030.
  const [{ body }] = callsTo(service, 'POST', '/payment-methods');
  expect(body).toMatchObject({ brand: 'Visa', cardNumberLastFour: '1111', expirationDate: '07/2030', cvv: '' });
  // The optional space catches the number both as typed and with its blanks removed, in the saved
  // method as well as in the reports.
  expect(JSON.stringify([body, reports(service)])).not.toMatch(/4111 ?1111/);

  await press(page, 'Edit Visa 1111');
  await expect(page.getByRole('textbox', { name: 'Expiration date' })).toHaveValue('07/30');
  // The switch is turned on and the form then cancelled, so Visa 4418 must remain the one default.
  await page.getByRole('switch', { name: 'Set as default payment method' }).check();
  await press(page, 'Cancel');
  // Steps up to the parent element to read the method's name together with its mark; the list of
  // one rules out a second default.
  await expect(page.getByText('Default', { exact: true }).locator('..')).toHaveText(['Visa 4418Default']);

  await press(page, 'Delete Visa 1111');
  await expect(page.getByRole('alertdialog')).toContainText('Are you sure you want to remove this payment method?');
  await press(page, 'Yes');
  await seeSuccess(page);
  await expect(page.getByRole('button', { name: /^Delete/ })).toHaveCount(3);
  await expect(page.getByText('Visa 1111')).toHaveCount(0);
});

test('three declined bank accounts lock out the fourth, but no card', async ({ page, service }) => {
  const locked =
    'For your security, we temporarily removed the ability to add a new checking or savings account. Please use a credit/debit card or try again later.';
  async function enterDeclinedAccount() {
    await press(page, 'Manage payment methods');
    await press(page, 'Add payment method');
    await enterBankAccount(page, 'Checking', '000000001');
  }
  await billsOf(page, 'paulabennett');
  await enterDeclinedAccount();
  // Drags four times on the same form: three attempts are declined by the bank, and the fourth
  // meets the lock.
  for (const message of [...Array(3).fill('Your bank could not confirm this account.'), locked]) {
    await dragToConfirm(page);
    await dismiss(page, message);
  }

  // The lock has to outlast both a reload and a new sign-in, so the next attempt gets its message
  // at once.
  await page.reload();
  await enterCredentials(page, 'paulabennett');
  await openBills(page);
  await enterDeclinedAccount();
  await dragToConfirm(page);
  await dismiss(page, locked);
  // Five drags but three calls: the two locked attempts were stopped before they reached the
  // service.
  expect(callsTo(service, 'POST', '/payment-methods')).toHaveLength(3);

  // The lock concerns bank accounts; a card can still be added from the same page.
  await page.getByRole('tab', { name: 'Credit / Debit' }).click();
  await enterCard(page);
  await dragToConfirm(page);
  await expect(page.getByText('Visa 1111')).toBeVisible();
});

test('automatic payments are set up, edited and stopped', async ({ page, service }) => {
  // A locator looks up its element at each use, so it can be made before the customer has signed
  // in.
  const tile = billTile(page, 'Auto 1001');
  const authorize = () => page.getByRole('checkbox', { name: /I hereby authorize/ }).click();
  await billsOf(page, 'henrycole');
  await press(page, 'Automatic payments');
  await expect(heading(page, 'Set up')).toBeVisible();
  await press(page, 'Continue');
  // Also makes sure that the boxes are there, because all() in the next line does not wait for
  // them.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  // Clears the three preselected accounts, so that the next press has nothing to work on and must
  // raise the alert.
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await press(page, 'Add payment method');
  await expect(page.getByRole('alert')).toHaveText('Select billing account(s) to add an automatic payment method');

  await page.getByRole('checkbox', { name: '1001' }).click();
  await press(page, 'Add payment method');
  await enterBankAccount(page, 'Savings');
  // Dragged without the authorization on purpose: a required field is reported and no plan is
  // created.
  await dragToConfirm(page);
  await expect(page.getByText('Field Required')).toBeVisible();
  expect(callsTo(service, 'POST', '/pay-plans')).toEqual([]);
  await authorize();
  await dragToConfirm(page);
  await seeSuccess(page);
  // The path names the chosen account, and an id of null marks a new plan. The update further down
  // has to carry a string instead.
  expect(callsTo(service, 'POST', '/pay-plans')).toMatchObject([
    { path: expect.stringContaining('8807201001'), body: { bankAccountType: 'SAVINGS', id: null } },
  ]);
  await expect(tile).toContainText('Savings 345Automatic payment');

  await press(tile, 'Manage auto pay');
  await press(page, 'Update payment');
  await press(page, 'Edit current autopay');
  // Just the two numbers are typed. The savings type and the payer's address in the PUT must
  // therefore come from what the form already held, while the authorization has to be given again.
  await fill(page, { 'Routing number': '071199993', 'Account number': '55012399' });
  await authorize();
  await dragToConfirm(page);
  await seeSuccess(page);
  expect(callsTo(service, 'PUT', '/pay-plans')).toMatchObject([
    { body: { bankAccountType: 'SAVINGS', id: expect.any(String), payer: { city: 'Peoria', state: 'IL' } } },
  ]);

  await press(tile, 'Manage auto pay');
  await press(page, 'Stop payment');
  await expect(heading(page, "Stop this month's Automatic Payments")).toBeVisible();
  await dragToConfirm(page);
  await seeSuccess(page);
  // A stopped plan brings back the button for paying by hand.
  await expect(tile.getByRole('button', { name: 'Make a payment' })).toBeVisible();
});

test('an account tells of its bills, payments and documents', async ({ page, service }) => {
  // The same text can occur several times, partly in hidden elements. Filtering comes before
  // first(), which might otherwise pick a hidden one.
  const see = (text: string | RegExp) => expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  await billsOf(page, 'paulabennett');
  // The 1 is the number shown on the tab, joined to its label.
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Bills1');
  await press(autoTile(page), '2 events impacted your bill');
  await see('• Towing added');
  await press(page, 'Back');

  await press(autoTile(page), 'Proceed to Billing Details');
  await see(`$45.50 due ${monthDay(12)}`);
  await press(page, 'Future bills');
  await see('1 event(s) impacted your bill');
  await press(page, 'Back');
  await press(page, 'Payment history');
  // 800 days ago lies in an earlier year, so the year is written out.
  await see(`${monthDay(-800)}, ${inDays(-800).getFullYear()}`);
  await press(page, 'Back');
  await press(page, 'Billing documents');
  await page.getByRole('button', { name: `${monthDay(-800)} ${inDays(-800).getFullYear()}` }).click();
  await expect(heading(page, 'Billing statement')).toBeVisible();
  // Both start together, with the listener first, so that a download which begins immediately is
  // not missed.
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'Share')]);
  expect(download.suggestedFilename()).toBe('Billingstatement.pdf');
  expect(callsTo(service, 'GET', '/8807100451/documents')).toHaveLength(1);
});

test('without bills the collection says why, and nothing of the last customer shows', async ({ page }) => {
  await billsOf(page, 'paulabennett');
  // Waits until the first customer's bills are really on the page; without that, there would be
  // nothing that could be left over after signing out.
  await expect(autoTile(page)).toBeVisible();
  await signOut(page);
  await signIn(page, 'victorlane');
  await openBills(page);
  // For this customer the bills fail to load, which must look different from the next customer,
  // who has none.
  await expect(heading(page, "This can't be right.")).toBeVisible();
  await signOut(page);
  await signIn(page, 'noraquinn');
  await openBills(page);
  await expect(heading(page, 'Hmm. No bills here...')).toBeVisible();
});

test('a payment whose answer is late is made once', async ({ page, service }) => {
  await billsOf(page, 'paulabennett');
  await press(autoTile(page), 'Make a payment');
  // Measured before paying, while the button is surely there. boundingBox gives null for an
  // element that is not visible, hence the exclamation mark.
  const track = (await page.getByRole('button', { name: 'Submit payment' }).boundingBox())!;
  service.answer('/payments', { method: 'POST', delay: 4000 });
  await dragToPay(page);
  // Once the service has the request, its answer is still held back for the rest of the 4000 ms;
  // the second drag falls into that time.
  await expect.poll(() => payments(service)).toHaveLength(1);

  // Repeats the drag with the bare mouse at the measured place. Locator actions would wait for a
  // usable button, whereas this acts no matter what state the page is in.
  await page.mouse.move(track.x + 30, track.y + 30);
  await page.mouse.down();
  await page.mouse.move(track.x + track.width, track.y + 30, { steps: 5 });
  await page.mouse.up();
  // Back is tried during the wait too, and the success message must still appear afterwards.
  await page.goBack();
  await seeSuccess(page);

  await press(autoTile(page), 'Pay ahead');
  // The amount due is settled, so its choice is marked as paid and cannot be picked again.
  await expect(page.getByRole('radio', { name: 'Paid Amount due' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Submit payment' })).toBeDisabled();
  await expect(page.getByText('Success!')).toHaveCount(0);
  expect(payments(service)).toHaveLength(1);
});

test('a payment that was taken although its answer got lost cannot be made again', async ({ page, service }) => {
  await billsOf(page, 'paulabennett');
  await press(autoTile(page), 'Make a payment');
  await page.getByRole('radio', { name: 'Other' }).click();
  await fill(page, { 'Other amount': '20' });
  // Passes the request on to the service and then drops the answer: the payment is recorded, but
  // the page sees a broken connection.
  await page.route('**/payments', async route => {
    await route.fetch();
    await route.abort();
  });
  // Fails the next loading of the accounts, once, so the page cannot find out at first whether the
  // payment counted.
  await page.route('**/billing-accounts', route => route.abort(), { times: 1 });
  await dragToPay(page);
  await expect(page.getByRole('alertdialog')).toContainText('your payment may have gone through');
  await press(page, 'OK');
  await expect(heading(page, "This can't be right.")).toBeVisible();
  // As long as the outcome is unknown, no way to pay may be offered, neither here nor after the
  // accounts have loaded again.
  await expect(page.getByRole('button', { name: 'Submit payment' })).toHaveCount(0);

  await press(page, 'Try again');
  await expect(heading(page, 'Your payment may have gone through')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Submit payment' })).toHaveCount(0);
  await press(page, 'Back to bills');
  // 45.50 less the 20 paid gives 25.50, so the reloaded bills show that the payment was taken.
  await expect(autoTile(page)).toContainText('$25.50');
  expect(payments(service)).toHaveLength(1);
});

test('entries last while a card is added, and the wallet pays today', async ({ page, service }) => {
  const method = page.getByRole('combobox', { name: 'Payment method' });
  const date = page.getByRole('textbox', { name: 'Payment date' });
  await openApp(page);
  await page.goto('/?wallet');
  await signIn(page, 'paulabennett');
  await openBills(page);
  await press(autoTile(page), 'Make a payment');
  await page.getByRole('radio', { name: 'Other' }).click();
  await fill(page, { 'Other amount': '20' });
  await pickTomorrow(page);

  await method.click();
  // This saved card has a problem, and agreeing to the question leads to the form for a new one.
  await press(page, 'Mastercard 2073');
  await expect(heading(page, 'There is an issue with your payment method')).toBeVisible();
  await press(page, 'Yes');
  await enterCard(page);
  await dragToConfirm(page);
  // Back on the payment page, the new card is chosen and tomorrow's date is kept; the amount of 20
  // is checked in the final request.
  await expect(method).toContainText('Visa 1111');
  await expect(date).toHaveValue(slashed(inDays(1)));

  await method.click();
  await press(page, 'Apple Pay');
  // Choosing the wallet replaces the date picked earlier with today.
  await expect(date).toHaveValue(slashed(inDays(0)));
  await dragToPay(page);
  await seeSuccess(page);
  // The field shows today, but the request carries null as its date. The payer's name was not
  // typed in this test.
  expect(payments(service)).toMatchObject([
    { amount: 20, paymentDate: null, paymentMethod: { type: 'DIGITAL_WALLET_ORBITAL', payer: { firstName: 'Paula' } } },
  ]);
});
