import type { Route, RouteTables } from '../../base/routes';
import { TheWebView, type WebPage } from './the_web_view';

interface WebPagesRoutes {
  '/theWebView': Route<'misc', WebPage>;
}
declare module '../../base/routes' {
  interface Routes extends WebPagesRoutes {}
}

export const webPagesRoutes: RouteTables<WebPagesRoutes> = {
  misc: { '/theWebView': webPage => <TheWebView {...webPage} /> },
};
