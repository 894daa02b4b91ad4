import type { Bloc } from './bloc';

/** For tests: the state that the event ends in, provided that what it calls answers at once. */
export async function stateAfter<Event, State>(bloc: Bloc<Event, State>, event: Event): Promise<any> {
  bloc.add(event);
  await new Promise(resolve => setTimeout(resolve));
  return bloc.state;
}
