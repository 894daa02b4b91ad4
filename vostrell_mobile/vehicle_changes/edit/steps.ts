import { pagesOf } from '../../common/pages/pages_of';

export const steps = pagesOf('policies', {
  '/updateVehicleLocationAndDate': 'Edit a Vehicle - Effective date and garaging address',
  '/updateVehicleAddGaragingAddress': 'Edit a Vehicle - New garaging address',
  '/updateVehicleCustomizations': 'Edit a Vehicle - Customization',
  '/updateVehicleLoanLease': 'Edit a Vehicle - Loan and or lease select',
  '/updateVehicleEditLoanLease': 'Edit a Vehicle - Loan and or lease info',
  '/updateVehicleConfirmSubmit': 'Edit a Vehicle - Confirm and submit',
});
