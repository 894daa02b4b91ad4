/** @jest-environment node */
import { screen } from '@testing-library/react-native';
import { BillingAccount } from '../../services/billing/billing_account';
import { Payment } from '../../services/billing/payment';
import { sandbox } from '../../services/test_sandbox';
import { openPage, press, see } from '../../testing/open_page';
import { billingPages } from '../pages';
import { paymentStatus } from './billing_summary';
import { byMonth } from './payments_history';

/**
 * The given fields are spread last, so a test can replace the empty payPlan.
 */
const accountWith = (json: object) => BillingAccount.fromJson({ payPlan: {}, ...json });

// A row holds the bill's fields, whether a third party pays, and the expected lines. Flags that
// are left out count: an unpaid bill without "late" gives no lines, and neither does a bill
// without "paid".
test.each([
  [{ paid: false, late: false, hasFees: true }, false, ['$120.50 due March 5', 'Includes fees']],
  [{ paid: false, late: true }, false, ['$120.50 Past due']],
  [{ paid: false, late: true }, true, ['$120.50', 'Escrow billed']],
  [{ paid: false }, false, []],
  [{ paid: true }, false, ['$15.00 Remaining Balance']],
  [{ paid: true, remainingBalance: 0 }, false, ['Paid in full']],
  [{}, false, []],
])('a bill %j, paid by a third party: %s', (bill, thirdParty, lines) => {
  // The row's fields come last, so a remainingBalance of 0 replaces the 15 here and turns
  // "Remaining Balance" into "Paid in full".
  const currentBill = { remainingMinimumDue: 120.5, remainingBalance: 15, dueDate: '03/05/2027', ...bill };
  expect(paymentStatus(accountWith({ currentBill, thirdParty }))).toEqual(lines);
});

// In the first row a March payment follows the February one, so "this month" heads two groups. In
// the second, December is one month back but in another year, so it is named with its year.
test.each([
  [
    '2027-03-20',
    ['03/09/2027', '03/02/2027', '02/10/2027', '03/01/2027', '01/05/2027'],
    ['this month', 'last month', 'this month', 'in January'],
  ],
  ['2027-01-20', ['12/30/2026', '01/05/2025'], ['in December 2026', 'in January 2025']],
])('on %s the payments of %j are headed %j', (today, days, headings) => {
  // The headings depend on the current date, so the clock is fixed while byMonth runs.
  jest.useFakeTimers({ now: new Date(today) });
  const months = byMonth(days.map(paymentDate => Payment.fromJson({ paymentDate })));
  jest.useRealTimers();
  expect(months.map(({ heading }) => heading)).toEqual(headings.map(heading => `Payments ${heading}`));
});

test('the details need both documents and payments, and can be tried again', async () => {
  // The delay leaves time to check the page before the failure arrives.
  sandbox.answer('/payments', { status: 500, delay: 300 });
  await openPage(billingPages.pageOf('/billingDetails', accountWith({ accountNumber: '8801447190' })));
  // Payments are still on their way here, so the page must not report a failure yet.
  expect(screen.queryByText("This can't be right.")).toBeNull();
  await see("This can't be right.");
  // No new answer is set before the retry, which is expected to succeed.
  await press('Try again');
  await see('Payment history');
});
