import { wizardSteps } from '../common/pages/wizard_steps';

export const steps = wizardSteps('policies', {
  '/quickQuoteVehicle': 'Quick Quote Vehicle',
  '/quickQuoteVehicleSummary': 'Quick Quote Summary',
});
