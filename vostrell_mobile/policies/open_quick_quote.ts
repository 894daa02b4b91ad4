import type { Routes } from '../../base/routes';
import { Reports } from '../common/reports';
import { steps } from '../quick_quote/steps';

export function openQuickQuote(start: Routes['/quickQuoteVehicle']['payload']) {
  Reports.fireAnalyticsEvent('quickQuoteButtonClicked', {
    parameters: { page: steps.screenOf('/quickQuoteVehicle', start) },
  });
  steps.open('/quickQuoteVehicle', start);
}
