import type { DriversAndVehicles } from '../../policy_changes/drivers_and_vehicles';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';
import type { VehiclesCovered } from '../../services/vehicles/vehicles_covered';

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
