import { wizardSteps } from '../../common/pages/wizard_steps';

export const steps = wizardSteps('policies', {
  RemoveVehicleReview: 'Remove a Vehicle',
  ConfirmRemoveVehicle: 'Remove a Vehicle - Confirm and submit',
  ConfirmVehicleRemove: 'Remove a Vehicle - Confirm and submit',
});
