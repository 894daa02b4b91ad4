import type { RouteTables } from '../../base/navigator';
import { TheWebView, type WebPage } from './the_web_view';

export const webPagesRoutes: RouteTables = {
  misc: { '/theWebView': (webPage: WebPage) => <TheWebView {...webPage} /> },
};
