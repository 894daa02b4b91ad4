import { dequal } from 'dequal';
import {
  BehaviorSubject,
  EMPTY,
  Observable,
  Subject,
  Subscription,
  catchError,
  concatMap,
  defer,
  filter,
  finalize,
  from,
  skip,
  switchMap,
  tap,
  timer,
} from './rx';

/** Anything passes for a class that has no required field, so one such event would let every value in. */
export type Accepted<Event> = Event & (object extends Event ? 'an event without fields needs a `kind`' : unknown);

/** How a handler ends that could not do what it was asked. It is no state: only who sent the event hears of it. */
export class Failure {
  constructor(
    /** What the customer reads. */
    readonly message: string,
    /** What the call failed with, for a page that has more to do than to tell. */
    readonly cause?: unknown,
  ) {}
}

/** What became of a submitted event: the last thing that its handler gave, or why there is none. */
type Outcome<State> = { state: State } | Failure | 'crashed' | 'dropped';

interface Submission<State> {
  event: unknown;
  end(outcome: Outcome<State>): void;
}

/**
 * A state holder: events in, states out.
 * Events are handled one at a time, in the order they arrive. A state equal to the current one is not emitted.
 */
export abstract class Bloc<Event, State> {
  // `private` would take these names away from every holder.
  readonly #events = new Subject<Event>();
  #states?: BehaviorSubject<State>;
  #work = Subscription.EMPTY;
  /** By the class of their event. */
  readonly #submitted = new Map<unknown, Submission<State>>();

  protected abstract get initialState(): State;
  protected abstract mapEventToState(event: Event): AsyncIterable<State | Failure>;

  get state(): State {
    return this.#held.value;
  }

  /** The states emitted from now on, each of them, without the one held at this moment. */
  get changes(): Observable<State> {
    return this.#held.pipe(skip(1));
  }

  /** Gives the holder back, so that one can be made with its first event. */
  add(event: Accepted<Event>): this {
    void this.#held;
    this.#events.next(event);
    return this;
  }

  /** Adds the event unless one of its class still waits or is at work: a second tap must not pay twice. */
  submit(event: Accepted<Event>): Promise<Outcome<State>> {
    return new Promise(end => {
      if (this.#submitted.has(classOf(event))) return end('dropped');
      this.#submitted.set(classOf(event), { event, end });
      this.add(event);
    });
  }

  /** Back to the initial state at once. What is under way or waiting is dropped and never shows. */
  logout(): void {
    if (!this.#states) return;
    this.#stop();
    this.#emit(this.initialState);
    this.#work = this.#start();
  }

  /** Ends the holder; its last state stays readable. */
  close(): void {
    this.#stop();
  }

  /** Where the events pass before they are handled; a holder that debounces its input overrides this. */
  protected transformEvents(events: Observable<Event>, handle: (event: Event) => Observable<State>) {
    return events.pipe(concatMap(handle));
  }

  protected onError(error: unknown): void {
    reportError(error);
  }

  /** For a step that the event can do without. */
  protected async orReport<T>(step: Promise<T>): Promise<T | undefined> {
    try {
      return await step;
    } catch (error) {
      this.onError(error);
    }
  }

  get #held(): BehaviorSubject<State> {
    if (!this.#states) {
      this.#states = new BehaviorSubject(this.initialState);
      this.#work = this.#start();
    }
    return this.#states;
  }

  #start(): Subscription {
    return this.transformEvents(this.#events, event => this.#handle(event)).subscribe(state => this.#emit(state));
  }

  #stop(): void {
    this.#submitted.forEach(({ end }) => end('dropped'));
    this.#submitted.clear();
    this.#work.unsubscribe();
  }

  #handle(event: Event): Observable<State> {
    let outcome: Outcome<State> = 'crashed';
    return defer(() => from(this.mapEventToState(event))).pipe(
      tap({
        next: given => (outcome = given instanceof Failure ? given : { state: given }),
        unsubscribe: () => (outcome = 'dropped'), // a newer event has ended it
      }),
      filter((given): given is State => !(given instanceof Failure)),
      catchError(error => {
        outcome = 'crashed';
        this.onError(error);
        return EMPTY;
      }),
      finalize(() => {
        const submission = this.#submitted.get(classOf(event));
        if (!submission || submission.event !== event) return;
        this.#submitted.delete(classOf(event));
        submission.end(outcome);
      }),
    );
  }

  #emit(state: State): void {
    if (!dequal(state, this.#held.value)) this.#held.next(state);
  }
}

const classOf = (event: unknown) => (event as object).constructor;

/** What a page has to load. While it has neither, it is on its way. */
export interface Loadable<Data> {
  readonly data?: Data;
  /** Whether it could not be loaded. */
  readonly hasFailed?: boolean;
}

/** For holders that answer typing: begins when the customer has paused. */
export const afterPause = <State>(work: () => Observable<State>) => timer(700).pipe(switchMap(work));

let reportError = (error: unknown): void => console.error(error);
/** Start-up hands the errors of every holder to crash reporting. */
export const reportBlocErrorsTo = (report: (error: unknown) => void) => (reportError = report);
