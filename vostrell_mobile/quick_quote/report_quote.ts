import type { Json } from '../../base/model';
import { Util } from '../common/util';

export const quoteScreen = 'Quick Quote Vehicle';

export const reportQuote = (name: string, parameters?: Json) =>
  Util.fireAnalyticsEvent(name, { parameters: { page: quoteScreen, ...parameters } });
