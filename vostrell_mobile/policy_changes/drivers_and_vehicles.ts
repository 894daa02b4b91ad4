import { Model, list, number, object, text } from '../../base/model';
import type { VehicleTrailerCovered } from '../services/vehicles/vehicle_trailer_covered';
import type { VehiclesCovered } from '../services/vehicles/vehicles_covered';

export class DriverByChangeId extends Model({ driverId: number, driverDisplayName: text }) {}

export class VehiclesByChangeId extends Model({ vehicleId: number, displayName: text }) {}

/** The fields of an answer that lists whom and what the open change now holds. */
export const driversAndVehicles = {
  driversByChangeId: list(object(() => DriverByChangeId)),
  vehiclesByChangeId: list(object(() => VehiclesByChangeId)),
};

export interface DriversAndVehicles {
  readonly driversByChangeId?: readonly DriverByChangeId[];
  readonly vehiclesByChangeId?: readonly VehiclesByChangeId[];
}

/** What a vehicle flow hands over when the drivers have to be assigned to the vehicles anew. */
export interface VehicleChangeToAssign {
  flowName: 'ADD_VEHICLE' | 'REPLACE_VEHICLE' | 'REMOVE_VEHICLE';
  policyNumber: string | undefined;
  policyChangeId: string | undefined;
  policyState: string | undefined;
  isFromPolicyScroll: boolean;
  /** The answer to adding, replacing or removing the vehicle. */
  lists: DriversAndVehicles;
  /** The vehicle that joins the policy. */
  vehicle?: VehiclesCovered;
  /** The vehicle that is replaced or removed. */
  existingVehicle?: VehicleTrailerCovered;
}
