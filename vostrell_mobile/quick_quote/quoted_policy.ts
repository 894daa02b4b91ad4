import type { Agreement } from '../services/policies/agreement';
import type { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import type { VehicleTrailerCovered } from '../services/vehicles/vehicle_trailer_covered';

/** From the signed-in home with all policies that can be changed, or from the details of one. */
export type QuickQuoteArguments =
  | { isFromPolicyScroll: true; agreements: readonly Agreement[] }
  | { isFromPolicyScroll: false; agreement: Agreement; details: AutoPolicyDetails };

/** A policy that a vehicle can be priced for. */
export interface QuotedPolicy {
  agreement: Agreement;
  policyNumber: string | undefined;
  vehicles: readonly VehicleTrailerCovered[];
}

/** Where the new vehicle goes. A replaced one stays with its policy: identifiers repeat from one policy to the next. */
export interface Placement {
  policy: QuotedPolicy;
  replaced?: VehicleTrailerCovered;
}

export function policiesOf(start: QuickQuoteArguments): QuotedPolicy[] {
  if (start.isFromPolicyScroll) {
    return start.agreements.map(agreement => ({
      agreement,
      policyNumber: agreement.displayNumber,
      vehicles: agreement.vehicleList ?? [],
    }));
  }
  const { agreement, details } = start;
  return [{ agreement, policyNumber: details.policySummary?.policyNumber, vehicles: details.vehiclesCovered }];
}
