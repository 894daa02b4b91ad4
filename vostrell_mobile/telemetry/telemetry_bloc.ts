import { Bloc } from '../../base/bloc';

/** Hands reports to a service, one after the other; nothing waits for them. */
export abstract class TelemetryBloc<Event> extends Bloc<Event, undefined> {
  protected abstract report(event: Event): void | Promise<void>;

  get initialState() {
    return undefined;
  }

  async *mapEventToState(event: Event): AsyncGenerator<undefined> {
    await this.report(event);
  }
}
