/** @jest-environment node */
import { DriverDataProvider } from '../../vostrell_mobile/driver_changes/driver_data_provider';
import { DriverRequest } from '../../vostrell_mobile/driver_changes/driver_models';
import { PolicyChangesProvider } from '../../vostrell_mobile/policy_changes/policy_changes_provider';
import { Person } from '../../vostrell_mobile/services/policies/person';
import { signIn } from '../../vostrell_mobile/services/test_sandbox';
import { AssignedDriverVehicle } from '../../vostrell_mobile/services/vehicles/vehicles_covered';

const { addDriver, editDriver, removeDriver, assignDrivers } = DriverDataProvider;

test('a removed driver can be neither edited nor assigned, and nobody gets their identifier', async () => {
  await signIn('carlamendez');
  // The change works on a copy of the sample policy, whose three drivers are the insured, the
  // spouse and the child.
  const change = await PolicyChangesProvider.createPolicyChange({
    policyNumber: 'AU-OH-8202',
    effectiveDate: '2030-01-15',
  });
  const zoe = new DriverRequest({ person: new Person({ firstName: 'Zoe', lastName: 'Lee' }) });
  // Has to come before the calls below, which all rely on driver 3 being gone from the draft.
  await removeDriver(change, 3);

  await expect(editDriver(change, 3, zoe)).rejects.toMatchObject({ statusCode: 404 });
  const assignment = new AssignedDriverVehicle({ driverId: '3', vehicleId: '1' });
  // An unknown driver among the assignments is a refused change, hence 400, whereas one named in
  // the path is 404.
  await expect(assignDrivers(change, [assignment])).rejects.toMatchObject({ statusCode: 400 });
  const { driversByChangeId } = await addDriver(change, zoe);
  // The new identifier is one above the highest of the original and current drivers: 3 + 1 = 4.
  // Counting just the remaining two would hand out 3 again.
  expect(driversByChangeId?.map(({ driverId }) => driverId)).toEqual([1, 2, 4]);
});
