/*
 * Sends quick quote analytics events with a page name added.
 */
import type { Json } from '../../base/model';
import { Reports } from '../common/reports';

const quoteScreen = 'Quick Quote Vehicle';

/**
 * The caller's parameters come last, so their own `page` replaces `quoteScreen`.
 */
export const reportQuote = (name: string, parameters?: Json) =>
  Reports.fireAnalyticsEvent(name, { parameters: { page: quoteScreen, ...parameters } });
