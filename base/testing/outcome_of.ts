import type { Accepted, Bloc } from '../bloc';

/** What the sender of the event hears: the state that it ends in, or its `Failure`. */
export async function outcomeOf<Event, State>(bloc: Bloc<Event, State>, event: Accepted<NoInfer<Event>>): Promise<any> {
  const outcome = await bloc.submit(event);
  return typeof outcome === 'object' && 'state' in outcome ? outcome.state : outcome;
}
