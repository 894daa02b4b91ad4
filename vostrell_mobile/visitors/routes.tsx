import type { RouteTables } from '../../base/navigator';
import { Gatekeeper } from './gatekeeper';
import { HomePage } from './home_page';

export const visitorsRoutes: RouteTables = {
  '/': { '/': () => <Gatekeeper /> },
  authentication: { '/homepage': () => <HomePage /> },
};
