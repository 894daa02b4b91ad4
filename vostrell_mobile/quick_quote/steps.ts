/*
 * Builds the `steps` through which quick quote pages are opened.
 */
import { pagesOf } from '../common/pages/pages_of';

export const steps = pagesOf('policies', {
  '/quickQuoteVehicle': 'Quick Quote Vehicle',
  '/quickQuoteVehicleSummary': 'Quick Quote Summary',
});
