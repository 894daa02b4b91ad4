/*
 * Makes the service calls for the steps of a driver change and turns each answer into its typed
 * form. The methods take the identifiers from the change they are given and keep nothing
 * themselves, so the caller has to merge the answers into the change. Errors are not caught here
 * but pass on to the caller.
 */
import { putAssignments } from '../policy_changes/assignment/put_assignments';
import { ratingCall } from '../policy_changes/policy_changes_provider';
import { ApiProvider, path } from '../services/client/api_provider';
import { HeadersProvider } from '../services/client/headers_provider';
import { EligibleDiscount } from '../services/vehicles/eligible_discount';
import type { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import {
  AddEditDriverResponse,
  AddressCandidatesResponse,
  AssignmentsResponse,
  type DriverRequest,
  RemoveDriverResponse,
} from './driver_models';

/**
 * Just the fields that the calls read, so a whole change can be passed as it is.
 */
interface OpenChange {
  policyChangeId?: string;
  policyState?: string;
}

/**
 * The parameter hides the imported `path` tag, so callers have to pass a finished path. A missing
 * state is sent as null, because JSON would drop an undefined one together with its key.
 */
const driverCall = (path: string, { policyState }: OpenChange, driver: DriverRequest) => ({
  path,
  headers: HeadersProvider.getPoliciesRequestHeaders(),
  body: { driver: driver.toJson(), state: policyState ?? null },
  protected: true,
});

export const DriverDataProvider = {
  async addDriver(change: OpenChange, driver: DriverRequest) {
    const call = driverCall(path`policy-changes/${change.policyChangeId}/drivers`, change, driver);
    return AddEditDriverResponse.fromJson(await ApiProvider.post({ ...call, expects: 'content' }));
  },

  async editDriver(change: OpenChange, driverId: number | undefined, driver: DriverRequest) {
    const call = driverCall(path`policy-changes/${change.policyChangeId}/drivers/${driverId}`, change, driver);
    return AddEditDriverResponse.fromJson(await ApiProvider.put(call));
  },

  // A removal sends no driver data, so the state travels in the query and not in a body as it does
  // for adding and editing.
  async removeDriver({ policyChangeId, policyState = '' }: OpenChange, driverId: number | undefined) {
    const answer = await ApiProvider.delete({
      path: path`policy-changes/${policyChangeId}/drivers/${driverId}`,
      query: { state: policyState },
      headers: HeadersProvider.getPoliciesRequestHeaders(),
      expects: 'content',
    });
    return RemoveDriverResponse.fromJson(answer);
  },

  // One call stores one answer. That is why the bloc loops over the discounts and can keep those
  // stored before a failure.
  async updateDiscount({ policyChangeId }: OpenChange, driverId: number, discount: EligibleDiscount) {
    const call = ratingCall(
      path`policy-changes/${policyChangeId}/drivers/${driverId}/eligible-discounts/${discount.eligibleDiscountId}`,
    );
    return EligibleDiscount.fromJson(await ApiProvider.put({ ...call, body: discount.toJson(), expects: 'content' }));
  },

  async assignDrivers({ policyChangeId }: OpenChange, assignments: readonly AssignedDriverVehicle[]) {
    const answer = await putAssignments(
      path`policy-changes/${policyChangeId}/driver/driver-vehicle-assignments`,
      assignments,
    );
    return AssignmentsResponse.fromJson(answer);
  },

  // The address goes through the `path` tag because it is free text: the # in '1 Elm St #4' would
  // otherwise end the query, and the service would check a shorter address.
  async validateAddress(address: string) {
    const answer = await ApiProvider.get({
      path: path`validate-address?address=${address}`,
      headers: HeadersProvider.getPoliciesRequestHeaders(),
      expects: 'content',
    });
    return AddressCandidatesResponse.fromJson(answer);
  },
};
