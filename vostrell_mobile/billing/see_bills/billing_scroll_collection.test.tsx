/** @jest-environment node */
import { screen } from '@testing-library/react-native';
import { sandbox } from '../../services/test_sandbox';
import { openPage, press, see } from '../../testing/open_page';
import { loadAccounts } from '../billing_bloc';
import { BillingScrollCollection } from './billing_scroll_collection';

/**
 * The accounts are loaded once the page is open, so a test has to set its sandbox answer before it
 * calls this.
 */
async function openBills() {
  await openPage(
    { name: 'bills', screen: 'Bills', build: () => <BillingScrollCollection /> },
    { userName: 'paulabennett' },
  );
  loadAccounts();
}
/**
 * Makes one policy for each label; null stands for a policy without one.
 */
const accountOf = (...labels: (string | null)[]) => ({
  payPlan: {},
  relatedPolicies: labels.map(policyLabel => ({ policyLabel })),
});

// The labels are also reworded on the way: 'Homeowner' appears as "Homeowners", 'PersonalUmbrella'
// as "Umbrella" and 'Fixed Life' as "Life". One remaining label gives "policy", several give
// "policies".
test('policies without a label are left out, and so are accounts that have no others', async () => {
  sandbox.answer('billing-accounts', {
    body: [accountOf('Auto', null, 'Homeowner', 'PersonalUmbrella'), accountOf('Fixed Life', null)],
  });
  await openBills();
  await see('Auto, Homeowners and Umbrella policies');
  await see('Life policy');

  // The page stays open and loads again. Its one account has no labelled policy, so the page
  // counts as having no bills.
  sandbox.answer('billing-accounts', { body: [accountOf(null)] });
  loadAccounts();
  await see('Hmm. No bills here...');
});

// Two bodies that are not a list, a list whose "paid" is a text instead of a flag, and a failed
// request: they have to end in the same message.
test.each([
  { body: {} },
  { body: { payPlan: {} } },
  { body: [{ payPlan: {}, currentBill: { paid: 'no' } }] },
  { status: 500 },
])('the answer %j leaves no spinner', async answer => {
  const reports = jest.spyOn(console, 'error').mockImplementation(); // of the unreadable answer
  sandbox.answer('billing-accounts', answer);
  await openBills();
  await see("This can't be right.");
  reports.mockRestore();
});

test('a scheduled payment shows its own amount and day beside what is due, and when it is cancelled', async () => {
  const due = { paid: false, late: false, remainingMinimumDue: 45.5, remainingBalance: 300, dueDate: '01/07/2031' };
  // The second payment has no amount, so it shows its day alone. That is why five texts are
  // expected below, not six.
  const scheduledPayments = [{ amount: 1, paymentDate: '12/30/2030' }, { paymentDate: '01/02/2031' }];
  sandbox.answer('billing-accounts', {
    body: [{ ...accountOf('Auto'), thirdParty: false, currentBill: { ...due, scheduledPayments } }],
  });
  await openBills();
  await see('$45.50');
  // Collects the texts that begin with "$", "Due" or "Scheduled" in the order of the page, so a
  // wrong order or an extra line fails too.
  expect(screen.getAllByText(/^(\$|Due|Scheduled)/).map(({ props }) => props.children)).toEqual([
    '$45.50',
    'Due January 7',
    '$1.00',
    'Scheduled December 30',
    'Scheduled January 2',
  ]);
  // Of the two scheduled payments, the question names the first.
  await press('Cancel payment');
  await see('Are you sure you want to cancel the payment of $1.00 on December 30?');
});

test('a bill that is past due says so, and why it matters', async () => {
  // Both expected texts also depend on thirdParty being false below, since the past due line and
  // the messages are drawn for accounts that pay for themselves.
  const late = { paid: false, canPay: true, late: true, remainingMinimumDue: 45.5, remainingBalance: 300 };
  const currentBill = { ...late, messages: { warning: 'Pay to keep this policy.' } };
  sandbox.answer('billing-accounts', { body: [{ ...accountOf('Auto'), thirdParty: false, currentBill }] });
  await openBills();
  await see('Past due');
  await see('Pay to keep this policy.');
});

// A status of 500 is a clear refusal, so the message says that it did not work. A dropped
// connection leaves the outcome open, so the message says that the cancellation may have gone
// through.
test.each([
  [{ status: 500 }, 'We are unable to cancel your payment now. Please try again later.'],
  [{ drop: true }, /your cancellation may have gone through/],
])('a cancellation that ends in %j is told once, and the bills load once more', async (answer, message) => {
  // This sets the answer for the cancellation; no answer for the accounts is set here.
  sandbox.answer('/payments/', answer);
  await openBills();
  await press('Cancel payment');
  await press('Yes');
  await see(message);
  await press('OK');
  // The scheduled payment is still on the tile after the failure.
  await see('One-Time Payment');
  // With the first message closed, no second one may be waiting behind it.
  expect(screen.queryByText('OK')).toBeNull();
  // One load comes from openBills and one follows the cancellation. A third would mean that the
  // failure and the end of the cancellation had both loaded the bills.
  expect(sandbox.calls.filter(({ path }) => path.endsWith('/billing-accounts'))).toHaveLength(2);
});
