import { pagesOf } from '../../common/pages/pages_of';
import { maritalStatusPageName, screenNameOf } from './page_names';

/** A page gets the change as it stands now, and so still has something to draw while an abandoned change closes it. */
export const steps = pagesOf('policies', {
  '/driverInfo': ({ driverFlowName, partnerChoice }) =>
    screenNameOf(partnerChoice === 'ADD_ANOTHER' ? 'ADD_DRIVER' : driverFlowName, 'Driver Info'),
  '/removeDriver': ({ driverFlowName }) => screenNameOf(driverFlowName, 'Driver selected'),
  '/addEditDriverDiscounts': ({ driverFlowName }) => screenNameOf(driverFlowName, 'Discounts'),
  '/maritalStatusInteraction': maritalStatusPageName,
  '/addRemoveDriverDVA': ({ driverFlowName }) => screenNameOf(driverFlowName, 'Driver Vehicle Assignment'),
  '/addRemoveDriverPrinciple': ({ change }) => screenNameOf(change.driverFlowName, 'Principal Driver'),
  '/driverReview': ({ driverFlowName }) => screenNameOf(driverFlowName, 'Confirm and submit'),
  '/driverSuccess': ({ driverFlowName }) => screenNameOf(driverFlowName, 'Submit'),
});
