import { navigator, page } from '../../base/navigator';
import { Argument } from '../../base/routes';

const screens = {
  '/rsaGettingStarted': 'Lets get started',
  '/rsaVehicleInfo': 'Vehicle info',
  '/rsaContactInformation': 'Contact info',
  '/rsaSummary': 'Summary',
  '/rsaConfirmation': 'Success',
};
export type RsaStep = keyof typeof screens;

const pageOf = (step: RsaStep) => page('claims', new Argument(step, `Road Side Assistance _ ${screens[step]}`));

export const openStep = (step: RsaStep) => void navigator.push(pageOf(step));

/** A step that is no longer on the stack opens anew, with the stored answers. */
export const backToStep = (step: RsaStep) => navigator.backTo(pageOf(step));
