import { Model, list, number, object, text } from '../../base/model';

export class DriverInChange extends Model({ driverId: number, driverDisplayName: text }) {}

export class VehicleInChange extends Model({ vehicleId: number, displayName: text }) {}

/** The fields of an answer that lists whom and what the open change now holds. */
export const driversAndVehicles = {
  driversByChangeId: list(object(() => DriverInChange)),
  vehiclesByChangeId: list(object(() => VehicleInChange)),
};

export interface DriversAndVehicles {
  readonly driversByChangeId?: readonly DriverInChange[];
  readonly vehiclesByChangeId?: readonly VehicleInChange[];
}
