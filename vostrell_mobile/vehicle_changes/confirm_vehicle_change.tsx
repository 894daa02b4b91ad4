import { Fact } from '../policy_changes/review/fact';
import { NewCoverageCost } from '../policy_changes/review/new_coverage_cost';
import { vehicleText } from '../policy_changes/vehicle_text';
import type { PolicyChangePremium } from '../services/policies/issue_policy_change_response';
import type { VehiclesCovered } from '../services/vehicles/vehicles_covered';

interface RatedVehicle {
  vehicle?: VehiclesCovered;
  premium?: PolicyChangePremium;
  effectiveDate?: string;
}

/** The vehicle of a rated change and what it will cost, for a `ChangeReviewPage`. */
export const ConfirmVehicleChange = ({ vehicle, premium, effectiveDate }: RatedVehicle) => (
  <>
    <Fact label="Vehicle" value={vehicleText(vehicle)} />
    <Fact label="Vehicle Identification Number (VIN)" value={vehicle?.vin} />
    <NewCoverageCost premium={premium} effectiveDate={effectiveDate} />
  </>
);
