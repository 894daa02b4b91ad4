import { navigator, page } from '../../base/navigator';
import { Argument, type RouteOf } from '../../base/routes';
import type { Agreement } from '../services/policies/agreement';
import type { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import type { VehicleTrailerCovered } from '../services/vehicles/vehicle_trailer_covered';

/** The policies that the customer chooses from before a change. */
export interface VehiclePolicies {
  agreements: readonly Agreement[];
  isFromPolicyScroll: boolean;
}

export interface PolicyToChange {
  details: AutoPolicyDetails;
  /** Whether the customer comes from the signed-in home, and goes back there. */
  isFromPolicyScroll?: boolean;
  /** The vehicle that is replaced, edited or removed. */
  vehicle?: VehicleTrailerCovered;
}
export interface VehicleToChange extends PolicyToChange {
  vehicle: VehicleTrailerCovered;
}

export const openStep = (step: Argument<RouteOf<'policies'>>) => void navigator.push(page('policies', step));

export function addVehicle(policy: Omit<PolicyToChange, 'vehicle'>) {
  const routeName = policy.isFromPolicyScroll ? '/addReplaceVin' : 'AddReplaceVin';
  openStep(new Argument(routeName, 'Add a Vehicle - VIN and effective date', policy));
}

export const replaceVehicle = (start: VehicleToChange) =>
  openStep(new Argument('/addReplaceVin', 'Replace a Vehicle - VIN and effective date', start));

export const editVehicle = (start: VehicleToChange) =>
  openStep(
    new Argument('/updateVehicleLocationAndDate', 'Edit a Vehicle - Effective date and garaging address', start),
  );

export const removeVehicle = (start: VehicleToChange) =>
  openStep(new Argument('RemoveVehicleReview', 'Remove a Vehicle', start));
