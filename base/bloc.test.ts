import { Bloc } from './bloc';
import { type Observable, switchMap } from './rx';

/** Answers when the test says so. */
class Counter extends Bloc<Add, number> {
  readonly answers: (() => void)[] = [];
  readonly errors: unknown[] = [];
  get initialState() {
    return 0;
  }
  async *mapEventToState({ amount }: Add) {
    await new Promise<void>(resolve => this.answers.push(resolve));
    if (!amount) throw new Error('nothing to add');
    yield this.state + amount;
  }
  protected onError(error: unknown) {
    this.errors.push(error);
  }
}
class Add {
  constructor(readonly amount: number) {}
}

let counter: Counter;
let shown: number[];
beforeEach(() => {
  counter = new Counter();
  shown = [];
  counter.changes.subscribe(state => shown.push(state));
});
const settled = () => new Promise(resolve => setTimeout(resolve));
const answer = async () => {
  counter.answers.shift()!();
  await settled();
};

test('events wait for each other, and a failed one holds up nobody', async () => {
  for (const amount of [1, 0, 10]) counter.add(new Add(amount));
  expect(counter.answers).toHaveLength(1);
  for (let event = 0; event < 3; event++) await answer();
  expect(shown).toEqual([1, 11]);
  expect(counter.errors).toHaveLength(1);
});

test('a reset shows nothing of what was under way or waiting, and the next event starts at once', async () => {
  counter.add(new Add(1));
  await answer();
  counter.add(new Add(2));
  counter.add(new Add(3));
  counter.logout();
  counter.add(new Add(10));
  expect(counter.answers).toHaveLength(2);
  while (counter.answers.length) await answer();
  expect(shown).toEqual([1, 0, 10]);
});

test('what is submitted again before the answer counts once; after the answer, a failure or a reset it counts', async () => {
  const submit = () => void counter.submit(new Add(1));
  submit();
  submit();
  await answer();
  submit();
  counter.logout();
  submit();
  await answer();
  await answer();
  void counter.submit(new Add(0));
  await answer();
  submit();
  await answer();
  expect(shown).toEqual([1, 0, 1, 2]);
  expect(counter.answers).toHaveLength(0);
});
test('a submitted event tells what became of it, and of no other event', async () => {
  counter.add(new Add(1));
  const outcomes = [counter.submit(new Add(2)), counter.submit(new Add(2))];
  await answer();
  outcomes.push(counter.submit(new Add(2)));
  await answer();
  outcomes.push(counter.submit(new Add(0)));
  await answer();
  outcomes.push(counter.submit(new Add(5)));
  counter.logout();
  expect(await Promise.all(outcomes)).toEqual([{ state: 3 }, 'dropped', 'dropped', 'crashed', 'dropped']);
});

test('what waited in line at a reset can be submitted again', async () => {
  counter.add(new Add(1));
  void counter.submit(new Add(2));
  counter.logout();
  void counter.submit(new Add(10));
  while (counter.answers.length) await answer();
  expect(shown).toEqual([10]);
});

test('who waits for an event that a newer one ended is told so, whatever state it had given', async () => {
  class Latest extends Counter {
    protected transformEvents(events: Observable<Add>, handle: (event: Add) => Observable<number>) {
      return events.pipe(switchMap(handle));
    }
    async *mapEventToState(event: Add) {
      yield -1;
      yield* super.mapEventToState(event);
    }
  }
  const latest = new Latest();
  const outcome = latest.submit(new Add(1));
  await settled();
  latest.add(new Add(2));
  expect(await outcome).toBe('dropped');
  expect(latest.state).toBe(-1);
});
