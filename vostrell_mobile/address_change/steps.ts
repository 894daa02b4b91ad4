import { wizardSteps } from '../common/pages/wizard_steps';

export const steps = wizardSteps('policies', {
  '/policyDetailsUpdateAddress': 'Edit Address - Address',
  '/updateAddressSummary': 'Edit Address - Confirm and submit',
});
