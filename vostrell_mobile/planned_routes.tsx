import type { Route, RouteTables } from '../base/routes';
import { NotAvailableYet } from './common/pages/not_available_yet';
import type { VehicleChangeToAssign } from './policy_changes/drivers_and_vehicles';
import type { Agreement } from './services/policies/agreement';

interface VehiclePolicies {
  agreements: readonly Agreement[];
  isFromPolicyScroll: boolean;
}

/** Pages that the app already opens, and that are still to come. */
interface PlannedRoutes {
  '/accountSettings': Route<'misc'>;
  '/viewOrManageCoverages': Route<'policies', unknown>;
  '/retirementPolicyDetails': Route<'policies', Agreement>;
  '/manageVehicles': Route<'policies', VehiclePolicies>;
  '/quickQuoteVehicle': Route<'policies', VehiclePolicies>;
  DriverVehicleAssignmentScreen: Route<'policies', VehicleChangeToAssign>;
  RemoveVehicleDVA: Route<'policies', VehicleChangeToAssign>;
  '/rsaGettingStarted': Route<'claims'>;
  '/accidentalDots': Route<'claims'>;
}
declare module '../base/routes' {
  interface Routes extends PlannedRoutes {}
}

const toCome = () => <NotAvailableYet />;

export const plannedRoutes: RouteTables<PlannedRoutes> = {
  misc: { '/accountSettings': toCome },
  policies: {
    '/viewOrManageCoverages': toCome,
    '/retirementPolicyDetails': toCome,
    '/manageVehicles': toCome,
    '/quickQuoteVehicle': toCome,
    DriverVehicleAssignmentScreen: toCome,
    RemoveVehicleDVA: toCome,
  },
  claims: { '/rsaGettingStarted': toCome, '/accidentalDots': toCome },
};
