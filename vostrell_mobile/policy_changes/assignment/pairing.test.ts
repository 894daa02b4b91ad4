import type { AssignedDriverVehicle } from '../../services/vehicles/vehicles_covered';
import { DriverInChange, VehicleInChange } from '../drivers_and_vehicles';
import { assignmentsOf, driverOf, sharedVehicles, vehicleOf, withPrincipalDrivers } from './pairing';

/** All of one name, which must not matter. */
const listsOf = (driverIds: number[], vehicleIds: number[]) => ({
  driversByChangeId: driverIds.map(driverId => new DriverInChange({ driverId, driverDisplayName: 'Sam Lee' })),
  vehiclesByChangeId: vehicleIds.map(vehicleId => new VehicleInChange({ vehicleId, displayName: '2020 Kia Soul' })),
});
const pairs = (assignments: AssignedDriverVehicle[]) =>
  assignments.map(({ driverId, vehicleId }) => driverId && `${driverId}>${vehicleId}`);

test('a vehicle that a driver takes over is sent once, and the one left behind is asked for', () => {
  const lists = listsOf([1], [1, 2, 3]);
  const choices = { [vehicleOf(1)]: 1, [driverOf(2)]: 1, [driverOf(3)]: 1 };
  expect(pairs(assignmentsOf(lists, choices, false))).toEqual(['1>1', '1>2', '1>3']);
  expect(pairs(assignmentsOf(lists, { ...choices, [vehicleOf(1)]: 2 }, false))).toEqual(['1>2', undefined, '1>3']);
});

test('rows without a choice share no vehicle', () => {
  const lists = listsOf([1, 2], [7]);
  expect(sharedVehicles({ lists, assignments: assignmentsOf(lists, {}, true) })).toEqual([]);
});

test('each shared vehicle has the chosen principal driver and no other', () => {
  const lists = listsOf([1, 2, 3, 4, 5], [7, 8, 9]);
  const choices = Object.fromEntries([7, 7, 8, 8, 9].map((vehicleId, index) => [vehicleOf(index + 1), vehicleId]));
  const pairing = { lists, assignments: assignmentsOf(lists, choices, true) };
  const principals = (chosen: Record<string, number>) =>
    pairs(withPrincipalDrivers(pairing, chosen).filter(({ isPrimaryDriver }) => isPrimaryDriver));
  expect(principals({ [driverOf(7)]: 1, [driverOf(8)]: 4 })).toEqual(['1>7', '4>8', '5>9']);
  expect(principals({ [driverOf(7)]: 2 })).toEqual(['2>7', '5>9']);
});
