import type { Route, RouteTables } from '../base/routes';
import { NotAvailableYet } from './common/pages/not_available_yet';

/** Pages that the app already opens, and that are still to come. */
interface PlannedRoutes {
  '/rsaGettingStarted': Route<'claims'>;
}
declare module '../base/routes' {
  interface Routes extends PlannedRoutes {}
}

const toCome = () => <NotAvailableYet />;

export const plannedRoutes: RouteTables<PlannedRoutes> = {
  claims: { '/rsaGettingStarted': toCome },
};
