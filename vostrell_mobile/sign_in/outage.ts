import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { generalMessage } from '../settings';
import { BaseAuthenticationState } from './auth_flow';

/**
 * The service was out of reach, or its answer cannot be read. That is not the customer's doing: no attempt counts, and
 * the flow keeps what it had.
 */
export class Outage extends BaseAuthenticationState {
  readonly before: object;
  constructor(state: BaseAuthenticationState) {
    super(state.user, state.otp);
    this.before = beforeOutage(state);
  }
}

/** The last state that the service had a say in. */
export const beforeOutage = (state: object): object => (state instanceof Outage ? state.before : state);

/** The page stays as it is, for another try. */
export const tellOfOutage = () => void showAlert({ message: generalMessage });
