import { Bloc, Failure, afterPause } from '../../../base/bloc';
import { type Observable, concat, from, switchMap } from '../../../base/rx';
import type { UsernameAvailabilityCheckState } from '../../common/fields/credential_fields';
import { AccountsProvider } from '../../services/accounts/accounts_provider';
import { isOutage } from '../../services/client/exceptions';
import { generalMessage } from '../../settings';

export class RequestCheck {
  constructor(readonly username: string) {}
}
/** Asks at once, and fails unless the name is free. */
export class ConfirmIsFree extends RequestCheck {}
/** There is no name to look up any more. */
export class Clear {
  readonly kind = 'Clear';
}
type UsernameAvailabilityEvent = RequestCheck | Clear;

/** Tells whether a user name is still free, as soon as the customer pauses in typing it. */
export class UsernameAvailabilityBloc extends Bloc<UsernameAvailabilityEvent, UsernameAvailabilityCheckState> {
  get initialState(): UsernameAvailabilityCheckState {
    return 'none';
  }

  /** Each event drops the check before it, whether that still waits or is at work. */
  protected transformEvents(
    events: Observable<UsernameAvailabilityEvent>,
    handle: (event: UsernameAvailabilityEvent) => Observable<UsernameAvailabilityCheckState>,
  ) {
    return events.pipe(
      switchMap(event =>
        event.constructor === RequestCheck
          ? concat(
              from(['checking'] as const),
              afterPause(() => handle(event)),
            )
          : handle(event),
      ),
    );
  }

  async *mapEventToState(event: UsernameAvailabilityEvent): AsyncGenerator<UsernameAvailabilityCheckState | Failure> {
    if (event instanceof Clear) {
      yield 'none';
      return;
    }
    const availability = await check(event.username);
    yield availability;
    if (event instanceof ConfirmIsFree && availability !== 'available')
      yield new Failure(availability === 'unavailable' ? 'This username is taken.' : generalMessage);
  }
}

/** An outage says nothing about the name. */
async function check(username: string): Promise<UsernameAvailabilityCheckState> {
  const answer = await AccountsProvider.checkAccountExists(username).catch(() => undefined);
  if (!answer || isOutage(answer)) return 'none';
  return answer.statusCode === 404 ? 'available' : 'unavailable';
}
