import { Model, list, object } from '../../base/model';
import { putAssignments } from '../policy_changes/assignment/put_assignments';
import { driversAndVehicles } from '../policy_changes/drivers_and_vehicles';
import { RatePolicyChangeResponse, VehicleChangeResponse, priced } from '../policy_changes/policy_change_responses';
import { changeCall, ratingCall } from '../policy_changes/policy_changes_provider';
import { ApiProvider, path } from '../services/client/api_provider';
import { HeadersProvider } from '../services/client/headers_provider';
import { PolicyChangePremium } from '../services/policies/issue_policy_change_response';
import { AssignedDriverVehicle, VehiclesCovered } from '../services/vehicles/vehicles_covered';
import type { NewVehicle } from './add_replace/new_vehicle';

interface VehicleChangeRequest {
  vehicle: NewVehicle;
  /** The vehicle that makes way; none when one is added. */
  replaceVehicleId?: number;
  /** For a change that is rated only to be deleted. */
  isQuickQuote?: true;
}

export class RemoveVehicleResponse extends Model({
  /** Comes, even empty, when the drivers have to be assigned to the vehicles anew. */
  assignedVehicles: list(object(() => AssignedDriverVehicle)),
  premium: object(() => PolicyChangePremium),
  ...driversAndVehicles,
}) {}

type ChangeId = string | undefined;

/**
 * What an open change can do to the vehicles of its policy. Each call that alters it also rates it, unless the drivers
 * have to be assigned first.
 */
export const VehicleChangesProvider = {
  async addOrReplaceVehicle(policyChangeId: ChangeId, request: VehicleChangeRequest) {
    const { vehicle, replaceVehicleId, isQuickQuote } = request;
    const answer = await ApiProvider.post({
      ...ratingCall(path`policy-changes/${policyChangeId}/vehicles`),
      body: {
        quickQuoteCounter: 1,
        replaceVehicleId: replaceVehicleId?.toString(),
        vehicle: vehicle.toJson(),
        isQuickQuote,
      },
    });
    const rated = VehicleChangeResponse.fromJson(answer);
    return rated.driversByChangeId ? rated : priced(rated);
  },

  /** Here the change's identifier stands for the policy. */
  async getVehicleById(policyChangeId: ChangeId, vehicleId: number | undefined) {
    const answer = await ApiProvider.get(changeCall(path`policies/${policyChangeId}/vehicles/${vehicleId}`));
    return VehiclesCovered.fromJson(answer);
  },

  async updateVehicle(policyChangeId: ChangeId, vehicle: VehiclesCovered, body: { includeCustomization: boolean }) {
    const answer = await ApiProvider.put({
      ...ratingCall(path`policy-changes/${policyChangeId}/vehicles`),
      headers: HeadersProvider.getPoliciesRequestHeaders(),
      body: vehicle.toUpdateVehicleJson(body),
    });
    return priced(RatePolicyChangeResponse.fromJson(answer)).premium;
  },

  async removeVehicleById(policyChangeId: ChangeId, { vehicleId, state }: { vehicleId?: number; state?: string }) {
    const call = changeCall(path`policy-changes/${policyChangeId}/vehicles/${vehicleId}`);
    const removal = RemoveVehicleResponse.fromJson(await ApiProvider.delete({ ...call, query: { state } }));
    return removal.assignedVehicles ? removal : priced(removal);
  },

  async assignDrivers(policyChangeId: ChangeId, assignments: readonly AssignedDriverVehicle[]) {
    const answer = await putAssignments(path`policy-changes/${policyChangeId}/driver-vehicle-assignments`, assignments);
    return priced(RatePolicyChangeResponse.fromJson(answer));
  },
};
