import { Model, object, required, text } from '../../base/model';
import { notDone } from '../services/client/exceptions';
import { PolicyChangePremium } from '../services/policies/issue_policy_change_response';
import { VehiclesCovered } from '../services/vehicles/vehicles_covered';
import { driversAndVehicles } from './drivers_and_vehicles';

/** A change that was opened; every later call of it carries its identifier. */
export class PolicyChangeResponse extends Model({ policyChangeId: required(text), effectiveDate: text }) {}

/** The fields of every answer that says what a change will cost. */
export const ratedChangeFields = {
  policyChangeId: text,
  effectiveDate: text,
  startDate: text,
  endDate: text,
  premium: object(() => PolicyChangePremium),
};

/** An answer that names no new premium is a failure: nothing is issued whose price the customer has not seen. */
export function priced<Answer extends { premium?: PolicyChangePremium }>(answer: Answer): Answer {
  const { newMonthlyPremium, newPolicyFullTermPremium } = answer.premium ?? {};
  if (!newMonthlyPremium?.shown && !newPolicyFullTermPremium?.shown) throw notDone('The answer names no premium');
  return answer;
}

export class RatePolicyChangeResponse extends Model(ratedChangeFields) {}

/** A rated change of a vehicle. The two lists come when drivers have to be assigned to vehicles anew. */
export class VehicleChangeResponse extends Model({
  ...ratedChangeFields,
  vehicle: object(() => VehiclesCovered),
  ...driversAndVehicles,
}) {}
