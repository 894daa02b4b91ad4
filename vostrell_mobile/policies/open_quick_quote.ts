import { navigator, page } from '../../base/navigator';
import { Argument, type Routes } from '../../base/routes';
import { Reports } from '../common/reports';

const screen = 'Quick Quote Vehicle';

export function openQuickQuote(start: Routes['/quickQuoteVehicle']['payload']) {
  Reports.fireAnalyticsEvent('quickQuoteButtonClicked', { parameters: { page: screen } });
  void navigator.push(page('policies', new Argument('/quickQuoteVehicle', screen, start)));
}
