import { ApiProvider } from '../../services/client/api_provider';
import type { AssignedDriverVehicle } from '../../services/vehicles/vehicles_covered';
import { ratingCall } from '../policy_changes_provider';

/** Replaces who drives what; each kind of change has its own path for it. */
export const putAssignments = (path: string, assignments: readonly AssignedDriverVehicle[]) =>
  ApiProvider.put({ ...ratingCall(path), body: { vehicleDrivers: assignments.map(entry => entry.toJson()) } });
