import { type Observable, switchMap } from '../../../base/rx';
import { Bloc, afterPause } from '../../../base/bloc';
import type { UsernameAvailabilityCheckState } from '../../../vostrell_ui/forms/rules_input';
import { AccountsProvider } from '../../services/accounts/accounts_provider';

export class RequestCheck {
  constructor(readonly username: string) {}
}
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
    return events.pipe(switchMap(event => (event instanceof Clear ? handle(event) : afterPause(() => handle(event)))));
  }

  async *mapEventToState(event: UsernameAvailabilityEvent): AsyncGenerator<UsernameAvailabilityCheckState> {
    if (event instanceof Clear) yield 'none';
    else {
      yield 'checking';
      yield (await isFree(event.username)) ? 'available' : 'unavailable';
    }
  }
}

/** A name that could not be checked counts as taken. */
const isFree = (username: string) =>
  AccountsProvider.checkAccountExists(username).then(
    ({ statusCode }) => statusCode === 404,
    () => false,
  );
