import { pagesOf } from '../common/pages/pages_of';

export const steps = pagesOf('policies', {
  '/policyDetailsUpdateAddress': 'Edit Address - Address',
  '/updateAddressSummary': 'Edit Address - Confirm and submit',
});
