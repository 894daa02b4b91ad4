import type { Accepted, Bloc } from '../bloc';

/** The state that the events end in, provided that what they call answers at once. */
export async function stateAfter<Event, State>(
  bloc: Bloc<Event, State>,
  ...events: Accepted<NoInfer<Event>>[]
): Promise<any> {
  events.forEach(event => bloc.add(event));
  await new Promise(resolve => setTimeout(resolve));
  return bloc.state;
}
