import type { Accepted, Bloc } from '../../base/bloc';
import { usePageIsGone } from '../../base/place_in_stack';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { showSpinner } from '../../vostrell_ui/dialogs/spinner';
import { generalMessage } from '../settings';

/**
 * How a page asks a holder for something and waits, behind the spinner, for its own answer: the last state that the
 * event's handler gives. What follows the `await` does not run for a second tap, after the page has gone or after
 * sign-out; nor when the handler throws or gives no state, which shows the general message.
 */
export function useSend<Event, State>(bloc: Bloc<Event, State>) {
  const pageIsGone = usePageIsGone();
  return (event: Accepted<NoInfer<Event>>, { spinner = true } = {}) =>
    new Promise<State>(async resolve => {
      const closeSpinner = spinner ? showSpinner() : undefined;
      const outcome = await bloc.submit(event);
      closeSpinner?.();
      if (outcome === 'dropped' || pageIsGone()) return;
      if (outcome === 'failed') void showAlert({ message: generalMessage });
      else resolve(outcome.state);
    });
}
