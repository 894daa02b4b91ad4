import type { Json } from '../../base/model';
import { RatePolicyChangeResponse, priced } from '../policy_changes/policy_change_responses';
import { ratingCall } from '../policy_changes/policy_changes_provider';
import { ApiProvider, path } from '../services/client/api_provider';
import { HeadersProvider } from '../services/client/headers_provider';
import { EligibleDiscount } from '../services/vehicles/eligible_discount';
import type { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import {
  AddEditDriverResponse,
  type DriverRequest,
  LocationServiceResponse,
  RemoveDriverResponse,
} from './driver_models';

interface OpenChange {
  policyChangeId?: string;
  policyState?: string;
}

const driverCall = ({ policyState }: OpenChange, driver: DriverRequest) => ({
  headers: { 'Content-Type': 'application/json', ...HeadersProvider.getPoliciesRequestHeaders() },
  body: { driver: driver.toJson(), state: policyState ?? null },
  protected: true,
});

const put = (path: string, body: Json) => ApiProvider.put({ ...ratingCall(path), body });

const vehicleDrivers = (assignments: readonly AssignedDriverVehicle[]) => ({
  vehicleDrivers: assignments.map(entry => entry.toJson()),
});

export const DriverDataProvider = {
  addDriver: async (change: OpenChange, driver: DriverRequest) =>
    AddEditDriverResponse.fromJson(
      await ApiProvider.post({
        path: path`policy-changes/${change.policyChangeId}/drivers`,
        ...driverCall(change, driver),
      }),
    ),

  editDriver: async (change: OpenChange, driverId: number | undefined, driver: DriverRequest) =>
    AddEditDriverResponse.fromJson(
      await ApiProvider.put({
        path: path`policy-changes/${change.policyChangeId}/drivers/${driverId}`,
        ...driverCall(change, driver),
      }),
    ),

  removeDriver: async ({ policyChangeId, policyState = '' }: OpenChange, driverId: number | undefined) =>
    RemoveDriverResponse.fromJson(
      await ApiProvider.delete({
        path: path`policy-changes/${policyChangeId}/drivers/${driverId}`,
        query: { state: policyState },
        headers: HeadersProvider.getPoliciesRequestHeaders(),
      }),
    ),

  updateEligibleDiscounts: async ({ policyChangeId }: OpenChange, driverId: number, discount: EligibleDiscount) =>
    EligibleDiscount.fromJson(
      await put(
        path`policy-changes/${policyChangeId}/drivers/${driverId}/eligible-discounts/${discount.eligibleDiscountId}`,
        discount.toJson(),
      ),
    ),

  /** For a change of drivers; the service confirms it with the list that it now holds. */
  async updateDriverVehicleAssignmentForDriver(change: OpenChange, assignments: readonly AssignedDriverVehicle[]) {
    const { data } = await put(
      path`policy-changes/${change.policyChangeId}/driver/driver-vehicle-assignments`,
      vehicleDrivers(assignments),
    );
    if (!Array.isArray(data)) throw new TypeError('expected the list of assignments');
  },

  /** For a change of vehicles, which this call also rates. */
  async updateDriverVehicleAssignment(change: OpenChange, assignments: readonly AssignedDriverVehicle[]) {
    const call = path`policy-changes/${change.policyChangeId}/driver-vehicle-assignments`;
    return priced(RatePolicyChangeResponse.fromJson(await put(call, vehicleDrivers(assignments))));
  },

  validateAddress: async (address: string) =>
    LocationServiceResponse.fromJson(
      await ApiProvider.get({
        path: path`validate-address?address=${address}`,
        headers: HeadersProvider.getPoliciesRequestHeaders(),
      }),
    ),
};
