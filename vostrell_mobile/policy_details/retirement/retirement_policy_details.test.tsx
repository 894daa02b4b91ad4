/** @jest-environment node */
import { screen } from '@testing-library/react-native';
import { Agreement } from '../../services/policies/agreement';
import { sandbox } from '../../services/test_sandbox';
import { openPage, press, see } from '../../testing/open_page';
import { policyDetailsPages } from '../pages';

/**
 * The answer is set before the page opens, because the page sends its request as soon as it
 * mounts.
 */
async function openWith(body: object) {
  sandbox.answer('retirement-accounts/', { body });
  const plan = new Agreement({ displayNumber: '610-20811' });
  await openPage(policyDetailsPages.pageOf('/retirementPolicyDetails', plan), { userName: 'helenbrooks' });
}

// The second tab finds no entry in rorTabs and falls back to its text.
test('a young plan shows its one period, and leaves out what it does not have', async () => {
  await openWith({ rorTabs: [{ gainLoss: 5, dateStart: '01/01/2030', dateEnd: '06/30/2030' }], assetBreakdown: [] });
  await see('+5.0 %');
  await press('1 Year', 'tab');
  await see(/will be available once you hit the one-year mark/);
  expect(screen.queryAllByText(/Balance details|Contributions|Investments/)).toEqual([]);
});

// This body has no balanceDetails, so the heading seen at the end can only come from a different
// answer to the second request.
test('an answer without its lists is a failure, which can be tried again', async () => {
  await openWith({ planName: 'Riverside Clinic 401(k) Plan' });
  await see("This can't be right.");
  await press('Try again');
  await see('Balance details');
});
