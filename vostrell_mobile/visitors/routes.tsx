import type { RouteTables } from '../../base/navigator';
import { Gatekeeper } from './gatekeeper';
import { HomePage } from './home_page';
import { StartQuote } from './quote/start_quote';

export const visitorsRoutes: RouteTables = {
  '/': { '/': () => <Gatekeeper /> },
  authentication: { '/homepage': () => <HomePage /> },
  claims: { '/startQuote': () => <StartQuote /> },
};
