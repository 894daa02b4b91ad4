/** @jest-environment node */
import { PolicyChangesProvider } from '../../vostrell_mobile/policy_changes/policy_changes_provider';
import { signIn } from '../../vostrell_mobile/services/test_sandbox';
import { NewVehicle } from '../../vostrell_mobile/vehicle_changes/add_replace/new_vehicle';
import { VehicleChangesProvider } from '../../vostrell_mobile/vehicle_changes/vehicle_changes_provider';
import { civic } from './catalogue';

const { addOrReplaceVehicle, removeVehicleById } = VehicleChangesProvider;
const vehicle = new NewVehicle({ ...civic, year: String(civic.year) });
/**
 * What a broken rule looks like to the app: status 400 with some pop-up text, whose wording is
 * left open. An unknown id gives 404 instead.
 */
const refused = { statusCode: 400, body: { policyManagementPopUpMessage: expect.any(String) } };
let change: string;

// Opens a new change for each test, on the sample policy with one car; the ids and prices expected
// below follow from that policy.
beforeEach(async () => {
  await signIn('owenpark');
  const request = { policyNumber: 'AU-7100145', effectiveDate: '2030-01-15' };
  change = (await PolicyChangesProvider.createPolicyChange(request)).policyChangeId;
});

test('a vehicle that is sent twice is added twice; one that is removed twice is not found', async () => {
  await addOrReplaceVehicle(change, { vehicle });
  const { vehiclesByChangeId } = await addOrReplaceVehicle(change, { vehicle });
  expect(vehiclesByChangeId?.map(({ vehicleId }) => vehicleId)).toEqual([1, 2, 3]);

  // Vehicle 1 may go because 2 and 3 stay. The second call no longer finds it in the draft, which
  // is checked before the rule about the last vehicle.
  await removeVehicleById(change, { vehicleId: 1 });
  await expect(removeVehicleById(change, { vehicleId: 1 })).rejects.toMatchObject({ statusCode: 404 });
});

test('a quick quote needs no VIN and has its own price', async () => {
  const { premium } = await addOrReplaceVehicle(change, { vehicle: vehicle.without('vin'), isQuickQuote: true });
  // The policy costs 142.50 a month, and the quick quote adds its flat 7.50.
  expect([premium?.previousMonthlyPremium?.amount, premium?.newMonthlyPremium?.amount]).toEqual([142.5, 150]);
});

test('a policy gets no vehicle a second time, and keeps its last one', async () => {
  const again = vehicle.copyWith({ vin: '4T1BF1FK5GU204718' });
  await expect(addOrReplaceVehicle(change, { vehicle: again })).rejects.toMatchObject(refused);
  // The refused addition left no vehicle behind, so vehicle 1 is still the last one.
  await expect(removeVehicleById(change, { vehicleId: 1 })).rejects.toMatchObject(refused);
});
