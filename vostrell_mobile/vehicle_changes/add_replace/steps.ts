import { pagesOf } from '../../common/pages/pages_of';
import type { PolicyToChange } from '../start_change';

export const verbOf = ({ vehicle }: PolicyToChange) => (vehicle ? 'Replace' : 'Add');

export const screenName = (start: PolicyToChange, topic: string) => `${verbOf(start)} a Vehicle - ${topic}`;

export const steps = pagesOf('policies', {
  AddReplaceVin: start => screenName(start, 'VIN and effective date'),
  '/addReplaceVin': start => screenName(start, 'VIN and effective date'),
  AddReplaceVehicleAddlInt: ({ start }) => screenName(start, 'Loan and or lease select'),
  AddReplaceVehicleAddlIntForm: ({ start }) => screenName(start, 'Loan and or lease info'),
  AddReplaceVehicleUsage: ({ start }) => screenName(start, 'Vehicle use and previously owned'),
  AddReplaceVehicleDamage: ({ start }) => screenName(start, 'Damage and customization'),
  AddReplaceVehicleRegdOwner: ({ start }) => screenName(start, 'Registered owner'),
  AddReplaceVehicleGarage: ({ start }) => screenName(start, 'Garaging address'),
  AddReplaceVehicleReview: ({ start }) => screenName(start, 'Confirm and submit'),
});
