import type { Agreement } from '../services/policies/agreement';
import type { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import type { VehicleTrailerCovered } from '../services/vehicles/vehicle_trailer_covered';
import { steps as addReplaceSteps } from './add_replace/steps';
import { steps as editSteps } from './edit/steps';
import { steps as removeSteps } from './remove/steps';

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

export const addVehicle = (policy: Omit<PolicyToChange, 'vehicle'>) =>
  addReplaceSteps.open(policy.isFromPolicyScroll ? '/addReplaceVin' : 'AddReplaceVin', policy);

export const replaceVehicle = (start: VehicleToChange) => addReplaceSteps.open('/addReplaceVin', start);

export const editVehicle = (start: VehicleToChange) => editSteps.open('/updateVehicleLocationAndDate', start);

export const removeVehicle = (start: VehicleToChange) => removeSteps.open('RemoveVehicleReview', start);
