import type { Route, RouteTables } from '../../base/routes';
import { Gatekeeper } from './gatekeeper';
import { HomePage } from './home_page';

interface VisitorsRoutes {
  '/': Route<'/'>;
  '/homepage': Route<'authentication'>;
}
declare module '../../base/routes' {
  interface Routes extends VisitorsRoutes {}
}

export const visitorsRoutes: RouteTables<VisitorsRoutes> = {
  '/': { '/': () => <Gatekeeper /> },
  authentication: { '/homepage': () => <HomePage /> },
};
