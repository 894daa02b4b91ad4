/** @jest-environment node */
import { screen, waitFor } from '@testing-library/react-native';
import { navigator } from '../../../base/navigator';
import { inDays, iso } from '../../../sandbox/data/days';
import type { Instead } from '../../../sandbox/switches';
import { sandbox } from '../../services/test_sandbox';
import { press, see } from '../../testing/open_page';
import {
  acknowledge,
  arriveAt,
  callsTo,
  expectEvents,
  manageVehicles,
  openChanges,
} from '../../testing/policy_changes';

// Leaves every test on the first page of a removal, before a change is open. The Jeep is the
// vehicle with the identifier 2, hence the paths below.
beforeEach(async () => {
  await manageVehicles('ruthcole', 'Remove', '2012 Jeep Wrangler');
  await see('Remove a vehicle');
});

// An answer without a premium and an answer that never comes fail with different messages, but the
// way on is the same for both.
test.each<[Instead, RegExp]>([
  [{ body: {} }, /having trouble processing this change/],
  [{ drop: true }, /may have gone through/],
])('a removal that ends in %j begins anew, and "Cancel" deletes it', async (instead, message) => {
  // Has to be set before the tap, since one tap on "Continue" both opens the change and takes the
  // vehicle out.
  sandbox.answer('/vehicles/2', { ...instead, takesEffect: true });
  await press('Continue');
  await acknowledge(message);
  await press('Continue');
  await see('Confirm remove vehicle');
  expect(callsTo('DELETE', '/vehicles/2').at(-1)?.query).toEqual({ state: 'IL' });
  // One date, not two: the second "Continue" found the first change used, deleted it and opened
  // another for the same day.
  expect(openChanges()).toEqual([iso(inDays(1))]);

  await navigator.back();
  expect(screen.queryByText('Unsaved Changes')).toBeNull();
  await acknowledge('Confirm remove vehicle', 'Cancel');
  await press('Yes');
  await arriveAt('Base Scroll Collection');
  await waitFor(() => expect(openChanges()).toEqual([]));
  // The two numbers differ because the failure belongs to the first change, 7001, and the
  // cancelling to its successor, 7002.
  await expectEvents(
    ['UNSUCCESSFUL_POLICY_CHANGE', 'Remove a Vehicle', '7001'],
    ['POLICY_CHANGE_NOT_COMPLETED', 'Remove a Vehicle - Confirm and submit', '7002'],
  );
});

// The answer holds bare numbers, so the texts that are seen must come from the app's own
// formatting.
test('the amounts are written out, the total without "/mo"', async () => {
  const premium = { changeInCost: { amount: -20.5 }, newPolicyFullTermPremium: { amount: 1464 } };
  sandbox.answer('/vehicles/2', { body: { premium } });
  await press('Continue');
  await see('-$20.50/mo');
  await see('$1,464.00');
});

// An empty array is truthy in JavaScript; a check of its length would lead to the confirming page
// instead.
test('an empty list of assignments still leads to the assignment', async () => {
  sandbox.answer('/vehicles/2', { body: { assignedVehicles: [] } });
  await press('Continue');
  await arriveAt('Remove a Vehicle - DVA');
});
