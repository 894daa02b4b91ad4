import { wizardSteps } from '../../common/pages/wizard_steps';

export const steps = wizardSteps('policies', {
  '/updateVehicleLocationAndDate': 'Edit a Vehicle - Effective date and garaging address',
  '/updateVehicleAddGaragingAddress': 'Edit a Vehicle - New garaging address',
  '/updateVehicleCustomizations': 'Edit a Vehicle - Customization',
  '/updateVehicleLoanLease': 'Edit a Vehicle - Loan and or lease select',
  '/updateVehicleEditLoanLease': 'Edit a Vehicle - Loan and or lease info',
  '/updateVehicleConfirmSubmit': 'Edit a Vehicle - Confirm and submit',
});
