import type { Route, RouteTables } from '../../../base/routes';
import { StartQuote } from './start_quote';

interface QuoteRoutes {
  '/startQuote': Route<'claims'>;
}
declare module '../../../base/routes' {
  interface Routes extends QuoteRoutes {}
}

export const quoteRoutes: RouteTables<QuoteRoutes> = { claims: { '/startQuote': () => <StartQuote /> } };
