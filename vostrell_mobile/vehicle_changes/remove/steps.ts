/*
 * Titles the pages of a removal, the confirming page alike under both its names.
 */
import { pagesOf } from '../../common/pages/pages_of';

export const steps = pagesOf('policies', {
  RemoveVehicleReview: 'Remove a Vehicle',
  ConfirmRemoveVehicle: 'Remove a Vehicle - Confirm and submit',
  ConfirmVehicleRemove: 'Remove a Vehicle - Confirm and submit',
});
