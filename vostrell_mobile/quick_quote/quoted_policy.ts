import type { Agreement } from '../services/policies/agreement';
import type { VehicleTrailerCovered } from '../services/vehicles/vehicle_trailer_covered';
import type { QuickQuoteArguments } from './open_quick_quote';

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
