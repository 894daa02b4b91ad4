import { type Accepted, type Bloc, Failure } from '../../base/bloc';
import { usePageIsGone } from '../../base/place_in_stack';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { showSpinner } from '../../vostrell_ui/dialogs/spinner';
import { generalMessage } from '../settings';

export interface SendOptions {
  spinner?: boolean;
  /** Shows a failure in place of the alert. */
  showFailure?(failure: Failure): unknown;
  /** What else a failure leads to; it does not wait until the customer has closed the alert. */
  onFailure?(failure: Failure): unknown;
}

/**
 * How a page asks a holder for something and waits, behind the spinner, for the last state that the event's handler
 * gives. What follows the `await` runs only after a success: not for a second tap, after the page has gone or after
 * sign-out, and not after a `Failure`, which the customer is shown. A handler that throws fails with the general message.
 */
export function useSend<Event, State>(bloc: Bloc<Event, State>) {
  const pageIsGone = usePageIsGone();
  return (event: Accepted<NoInfer<Event>>, { spinner = true, showFailure = showAlert, onFailure }: SendOptions = {}) =>
    new Promise<State>(async resolve => {
      const closeSpinner = spinner ? showSpinner() : undefined;
      const outcome = await bloc.submit(event);
      closeSpinner?.();
      if (outcome === 'dropped' || pageIsGone()) return;
      if (outcome !== 'crashed' && !(outcome instanceof Failure)) return resolve(outcome.state);
      const failure = outcome === 'crashed' ? new Failure(generalMessage) : outcome;
      showFailure(failure);
      onFailure?.(failure);
    });
}
