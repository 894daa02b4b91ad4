import type { Route, RouteTables } from '../../base/routes';
import { Gatekeeper } from './gatekeeper';
import { HomePage } from './home_page';
import { StartQuote } from './quote/start_quote';

interface VisitorsRoutes {
  '/': Route<'/'>;
  '/homepage': Route<'authentication'>;
  '/startQuote': Route<'claims'>;
}
declare module '../../base/routes' {
  interface Routes extends VisitorsRoutes {}
}

export const visitorsRoutes: RouteTables<VisitorsRoutes> = {
  '/': { '/': () => <Gatekeeper /> },
  authentication: { '/homepage': () => <HomePage /> },
  claims: { '/startQuote': () => <StartQuote /> },
};
