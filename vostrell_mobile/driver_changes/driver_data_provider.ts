import type { Json } from '../../base/model';
import { RatePolicyChangeResponse, priced } from '../policy_changes/policy_change_responses';
import { ratingCall } from '../policy_changes/policy_changes_provider';
import { ApiProvider, path } from '../services/client/api_provider';
import { HeadersProvider } from '../services/client/headers_provider';
import { EligibleDiscount } from '../services/vehicles/eligible_discount';
import type { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import {
  AddEditDriverResponse,
  AssignmentsResponse,
  type DriverRequest,
  LocationServiceResponse,
  RemoveDriverResponse,
} from './driver_models';

interface OpenChange {
  policyChangeId?: string;
  policyState?: string;
}

const driverCall = (path: string, { policyState }: OpenChange, driver: DriverRequest) => ({
  path,
  headers: HeadersProvider.getPoliciesRequestHeaders(),
  body: { driver: driver.toJson(), state: policyState ?? null },
  protected: true,
});

const assign = (path: string, assignments: readonly AssignedDriverVehicle[]) =>
  ApiProvider.put({ ...ratingCall(path), body: { vehicleDrivers: assignments.map(entry => entry.toJson()) } });

/** An answer that was cut off comes as a text, and would pass for one whose fields are all empty. */
async function read<T>(model: { prototype: T; fromJson(json: Json): unknown }, call: Promise<Json>) {
  const answer = await call;
  if (typeof answer.data === 'string') throw new TypeError('expected an object, got a text');
  return model.fromJson(answer) as T;
}

export const DriverDataProvider = {
  addDriver: (change: OpenChange, driver: DriverRequest) =>
    read(
      AddEditDriverResponse,
      ApiProvider.post(driverCall(path`policy-changes/${change.policyChangeId}/drivers`, change, driver)),
    ),

  editDriver: (change: OpenChange, driverId: number | undefined, driver: DriverRequest) =>
    read(
      AddEditDriverResponse,
      ApiProvider.put(driverCall(path`policy-changes/${change.policyChangeId}/drivers/${driverId}`, change, driver)),
    ),

  removeDriver: ({ policyChangeId, policyState = '' }: OpenChange, driverId: number | undefined) =>
    read(
      RemoveDriverResponse,
      ApiProvider.delete({
        path: path`policy-changes/${policyChangeId}/drivers/${driverId}`,
        query: { state: policyState },
        headers: HeadersProvider.getPoliciesRequestHeaders(),
      }),
    ),

  updateEligibleDiscounts: ({ policyChangeId }: OpenChange, driverId: number, discount: EligibleDiscount) =>
    read(
      EligibleDiscount,
      ApiProvider.put({
        ...ratingCall(
          path`policy-changes/${policyChangeId}/drivers/${driverId}/eligible-discounts/${discount.eligibleDiscountId}`,
        ),
        body: discount.toJson(),
      }),
    ),

  /** For a change of drivers. */
  updateDriverVehicleAssignmentForDriver: (change: OpenChange, assignments: readonly AssignedDriverVehicle[]) =>
    read(
      AssignmentsResponse,
      assign(path`policy-changes/${change.policyChangeId}/driver/driver-vehicle-assignments`, assignments),
    ),

  /** For a change of vehicles, which this call also rates. */
  updateDriverVehicleAssignment: (change: OpenChange, assignments: readonly AssignedDriverVehicle[]) =>
    read(
      RatePolicyChangeResponse,
      assign(path`policy-changes/${change.policyChangeId}/driver-vehicle-assignments`, assignments),
    ).then(priced),

  validateAddress: (address: string) =>
    read(
      LocationServiceResponse,
      ApiProvider.get({
        path: path`validate-address?address=${address}`,
        headers: HeadersProvider.getPoliciesRequestHeaders(),
      }),
    ),
};
