/** @jest-environment node */
import { act, waitFor } from '@testing-library/react-native';
import { navigator } from '../../../base/navigator';
import { OpenChanges } from '../../../sandbox/policy_changes/open_changes';
import { VehicleChangeResponse } from '../../policy_changes/policy_change_responses';
import { sandbox, sent } from '../../services/test_sandbox';
import { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import { openPage, press, see } from '../../testing/open_page';
import { steps } from './steps';

const camry = '2021 Toyota Camry';

/** A Californian couple whose one car is new. */
async function openAssignment() {
  const policyNumber = 'AU-CA-8204';
  const customer = sandbox.state.byUserName('carlamendez')!;
  const open = sandbox.state.of(OpenChanges).create(customer, { policyNumber, effectiveDate: '2030-01-15' });
  open.draft.vehicles.pop();
  const assignment = steps.pageOf('DriverVehicleAssignmentScreen', {
    flowName: 'ADD_VEHICLE',
    policyNumber,
    policyChangeId: open.policyChangeId,
    policyState: 'CA',
    isFromPolicyScroll: true,
    lists: VehicleChangeResponse.fromJson(open.lists),
    vehicle: new VehiclesCovered({ year: '2021', fullMake: 'Toyota', model: 'Camry' }),
  });
  await openPage(assignment, { userName: 'carlamendez' });
}

async function choose(field: string, option: string) {
  await press(new RegExp(`^${field}`), 'combobox');
  await press(option, 'option');
}

const events = () =>
  sandbox.calls
    .filter(({ path }) => path.endsWith('events'))
    .map(({ body }) => `${body.ctmEventType}: ${body.actionCaptured}`);

test('the principal driver is the one chosen last, and an issued change cannot be submitted again', async () => {
  await openAssignment();
  await choose('Carla Mendez', camry);
  await choose('Victor Mendez', camry);
  await press('Continue');
  await choose(camry, 'Carla Mendez');
  sandbox.answer('assignments', { status: 400, body: { policyManagementPopUpMessage: 'Not her.' } });
  await press('Continue');
  await see('Not her.');
  await press('OK');
  await choose(camry, 'Victor Mendez');
  sandbox.answer('assignments', { takesEffect: true, drop: true });
  await press('Continue');
  await see(/may have gone through/);
  await press('OK');
  sandbox.answer('assignments', { body: {} }); // no price
  await press('Continue');
  await see(/having trouble processing this change/);
  await press('OK');
  await press('Continue');
  await see('Confirm add a vehicle');
  expect(sent()).toMatchObject({
    call: 'PUT policy-changes/7001/driver-vehicle-assignments',
    body: {
      vehicleDrivers: [
        { vehicleDriverId: null, driverId: '1', vehicleId: '1', isPrimaryVehicle: true, isPrimaryDriver: false },
        { vehicleDriverId: null, driverId: '2', vehicleId: '1', isPrimaryVehicle: true, isPrimaryDriver: true },
      ],
    },
  });

  await press('Submit');
  await see('Get my temporary ID card');
  await act(navigator.back);
  expect(navigator.top?.name).toBe('DvaVehicleSuccess');
  await waitFor(() => expect(events()).toEqual([`SUCCESSFUL_POLICY_CHANGE: Added vehicle "${camry}"`]));
});

test('nothing has to be chosen; Cancel deletes the change and says where', async () => {
  await openAssignment();
  await press('Continue');
  await see('Assign a principal driver for each vehicle that has multiple drivers.');
  await press('Cancel');
  await press('Yes');
  expect(navigator.top?.name).toBe('/baseScrollCollection');
  await waitFor(() => expect(sandbox.state.of(OpenChanges).open.size).toBe(0));
  await waitFor(() => expect(events()).toEqual(['POLICY_CHANGE_NOT_COMPLETED: Add a Vehicle - CA principal driver']));
});
