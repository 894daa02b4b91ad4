/** @jest-environment node */
import { screen, waitFor } from '@testing-library/react-native';
import { analytics } from '../../../platform/outside_services/analytics';
import { sandbox } from '../../services/test_sandbox';
import { press, see } from '../../testing/open_page';
import { acknowledge, arriveAt, manageVehicles } from '../../testing/policy_changes';

test('the only vehicle is not asked for and cannot be removed; after a failure the same choice works', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  sandbox.answer('/policies/AU-7100145', { status: 500 });
  await manageVehicles('owenpark', 'Edit');
  await acknowledge(/having trouble processing this change/);
  expect(screen.queryByRole('radio', { name: 'Remove' })).toBeNull();

  await press('Edit', 'radio');
  await arriveAt('Edit a Vehicle - Effective date and garaging address');
  const parameters = { source: 'Policy Base Scroll', action: 'Edit', number_of_policies: 1, number_of_vehicles: 1 };
  await waitFor(() => expect(logEvent.mock.calls).toEqual([['manage_vehicles', parameters]]));
});

test('a vehicle is shown as the details have it, where the list of the home says less', async () => {
  const [policy]: any[] = sandbox.state.byUserName('ruthcole')!.policies.agreements;
  policy.vehicleList = policy.vehicleList.map(({ vehicleId, displayName }: any) => ({ vehicleId, displayName }));
  await manageVehicles('ruthcole', 'Remove', '2012 Jeep Wrangler');
  await see('1C4BJWDG7CL118342');
});

test('"Cancel" in the list of policies leaves the page too', async () => {
  await manageVehicles('victorhale', 'Add');
  await screen.findByRole('menuitem', { name: 'Auto Policy (**0422) - 2018 Volkswagen Jetta' });
  await press('Cancel', 'menuitem');
  await arriveAt('Base Scroll Collection');
});
