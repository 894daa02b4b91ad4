import type { Route, RouteTables } from '../base/routes';
import { NotAvailableYet } from './common/pages/not_available_yet';
import type { VehiclePolicies } from './vehicle_changes/start_change';

/** Pages that the app already opens, and that are still to come. */
interface PlannedRoutes {
  '/quickQuoteVehicle': Route<'policies', VehiclePolicies>;
  '/rsaGettingStarted': Route<'claims'>;
}
declare module '../base/routes' {
  interface Routes extends PlannedRoutes {}
}

const toCome = () => <NotAvailableYet />;

export const plannedRoutes: RouteTables<PlannedRoutes> = {
  policies: {
    '/quickQuoteVehicle': toCome,
  },
  claims: { '/rsaGettingStarted': toCome },
};
