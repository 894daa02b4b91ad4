import { pagesOf } from '../../common/pages/pages_of';
import type { DriverBloc } from '../driver_bloc';
import { type Topic, maritalStatusPageName, screenNameOf } from './page_names';

const nameOf = ({ state }: DriverBloc, topic: Topic) => screenNameOf(state.change.driverFlowName, topic);

export const steps = pagesOf('policies', {
  '/driverInfo': ({ state: { change } }) =>
    screenNameOf(change.partnerChoice === 'ADD_ANOTHER' ? 'ADD_DRIVER' : change.driverFlowName, 'Driver Info'),
  '/removeDriver': bloc => nameOf(bloc, 'Driver selected'),
  '/addEditDriverDiscounts': bloc => nameOf(bloc, 'Discounts'),
  '/maritalStatusInteraction': maritalStatusPageName,
  '/addRemoveDriverDVA': bloc => nameOf(bloc, 'Driver Vehicle Assignment'),
  '/addRemoveDriverPrinciple': ({ bloc }) => nameOf(bloc, 'Principal Driver'),
  '/driverReview': bloc => nameOf(bloc, 'Confirm and submit'),
  '/driverSuccess': bloc => nameOf(bloc, 'Submit'),
});
