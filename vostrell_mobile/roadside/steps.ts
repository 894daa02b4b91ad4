import { pagesOf } from '../common/pages/pages_of';

export const steps = pagesOf('claims', {
  '/rsaPolicySelect': 'Road Side Assistance _ Policy select',
  '/rsaGettingStarted': 'Road Side Assistance _ Lets get started',
  '/rsaVehicleInfo': 'Road Side Assistance _ Vehicle info',
  '/rsaContactInformation': 'Road Side Assistance _ Contact info',
  '/rsaSummary': 'Road Side Assistance _ Summary',
  '/rsaConfirmation': 'Road Side Assistance _ Success',
});
