import { AssignedDriverVehicle } from '../../services/vehicles/vehicles_covered';
import type { DriversAndVehicles } from '../drivers_and_vehicles';
import { isCalifornia } from '../pending_change';

/** A form's choices by the name of their field; each is the identifier of a vehicle or of a driver. */
export type Choices = Readonly<Record<string, number | undefined>>;

/** Names can occur twice on a policy, so every field is named after an identifier. */
export const vehicleOf = (driverId: number | undefined) => `vehicle_of_${driverId}`;
export const driverOf = (vehicleId: number | undefined) => `driver_of_${vehicleId}`;

export const spareVehicles = ({ driversByChangeId = [], vehiclesByChangeId = [] }: DriversAndVehicles) =>
  vehiclesByChangeId.length - driversByChangeId.length;

/** California wants to know who drives a shared vehicle most. */
export const needsPrincipalDrivers = (change: { policyState?: string; lists: DriversAndVehicles }) =>
  isCalifornia(change) && spareVehicles(change.lists) < 0;

/** The vehicles that no driver has chosen; asked for only where there are not enough drivers to go round. */
export function additionalVehicles(lists: DriversAndVehicles, choices: Choices) {
  const { driversByChangeId = [], vehiclesByChangeId = [] } = lists;
  if (spareVehicles(lists) <= 0) return [];
  const chosen = driversByChangeId.map(({ driverId }) => choices[vehicleOf(driverId)]);
  return vehiclesByChangeId.filter(({ vehicleId }) => !chosen.includes(vehicleId));
}

/** One entry for each row of the page: the drivers, then the additional vehicles. A row without a choice stays empty. */
export function assignmentsOf(lists: DriversAndVehicles, choices: Choices, isPrimaryDriver: boolean | undefined) {
  const own = (lists.driversByChangeId ?? []).map(({ driverId }) => ({
    driverId,
    vehicleId: choices[vehicleOf(driverId)],
    isPrimaryVehicle: true,
  }));
  const additional = additionalVehicles(lists, choices).map(({ vehicleId }) => ({
    driverId: choices[driverOf(vehicleId)],
    vehicleId,
    isPrimaryVehicle: false,
  }));
  return [...own, ...additional].map(
    ({ driverId, vehicleId, isPrimaryVehicle }) =>
      new AssignedDriverVehicle(
        driverId === undefined || vehicleId === undefined
          ? {}
          : { driverId: `${driverId}`, vehicleId: `${vehicleId}`, isPrimaryVehicle, isPrimaryDriver },
      ),
  );
}

/** Drivers and vehicles, and how the customer has paired them. */
export interface Pairing {
  lists: DriversAndVehicles;
  assignments: readonly AssignedDriverVehicle[];
}

/** The vehicles with more than one driver, in the order in which they were first assigned. */
export function sharedVehicles({ lists: { driversByChangeId = [], vehiclesByChangeId = [] }, assignments }: Pairing) {
  return [...new Set(assignments.map(({ vehicleId }) => vehicleId))].flatMap(id => {
    const vehicle = vehiclesByChangeId.find(({ vehicleId }) => `${vehicleId}` === id);
    const driverIds = assignments.filter(({ vehicleId }) => vehicleId === id).map(({ driverId }) => driverId);
    const drivers = driversByChangeId.filter(({ driverId }) => driverIds.includes(`${driverId}`));
    return vehicle && drivers.length > 1 ? [{ vehicle, drivers }] : [];
  });
}

/** The assignments with the chosen driver of each shared vehicle, and no other, as its principal driver. */
export function withPrincipalDrivers(pairing: Pairing, choices: Choices) {
  const shared = sharedVehicles(pairing).map(({ vehicle }) => vehicle);
  return pairing.assignments.map(entry => {
    const vehicle = shared.find(({ vehicleId }) => `${vehicleId}` === entry.vehicleId);
    if (!vehicle) return entry;
    return entry.copyWith({ isPrimaryDriver: `${choices[driverOf(vehicle.vehicleId)]}` === entry.driverId });
  });
}
