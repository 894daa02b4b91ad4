import { act, render, screen } from '@testing-library/react-native';
import { Bloc, Failure } from '../../base/bloc';
import { AppNavigator, navigator } from '../../base/navigator';
import { OverlayHost, closeOverlays } from '../../base/overlay';
import { generalMessage } from '../settings';
import { useSend } from './use_send';

class Ask {
  constructor(readonly answer: Promise<string | Failure>) {}
}
class Answers extends Bloc<Ask, string> {
  get initialState() {
    return 'done';
  }
  async *mapEventToState({ answer }: Ask) {
    yield await answer;
  }
  protected onError() {}
}

let holder: Answers;
let outcomes: string[];
let failures: string[];
let ask: (answer: Ask['answer']) => void;
function Asking({ onReady }: { onReady(send: ReturnType<typeof useSend<Ask, string>>): void }) {
  onReady(useSend(holder));
  return null;
}

beforeEach(async () => {
  [holder, outcomes, failures] = [new Answers(), [], []];
  render(
    <OverlayHost>
      <AppNavigator
        first={{ name: 'home', screen: '', build: () => <></> }}
        frame={({ children }) => children}
        observers={[]}
      />
    </OverlayHost>,
  );
  const onFailure = ({ message }: Failure) => failures.push(message);
  const build = () => (
    <Asking
      onReady={send => (ask = answer => void send(new Ask(answer), { onFailure }).then(state => outcomes.push(state)))}
    />
  );
  await act(async () => void navigator.push({ name: 'asking', screen: '', build }));
});
afterEach(() => act(closeOverlays));

test.each<[string, () => unknown, string[]]>([
  ['nothing else happens, although the state stays the same', () => {}, ['done']],
  ['it is sent a second time', () => ask(Promise.resolve('again')), ['done']],
  ['the page has gone', () => navigator.pop(), []],
  ['the customer is signed out', () => holder.logout(), []],
])('the spinner ends, and the page goes on as often as it should, when %s', async (_, meanwhile, expected) => {
  let answer = (_state: string) => {};
  await act(async () => ask(new Promise(resolve => (answer = resolve))));
  expect(screen.getByLabelText('Loading spinner')).toBeTruthy();
  await act(async () => void meanwhile());
  await act(async () => answer('done'));
  expect(outcomes).toEqual(expected);
  expect(screen.queryByLabelText('Loading spinner')).toBeNull();
});

test.each([
  ['a failure shows its words', async () => new Failure('No.'), 'No.'],
  ['a handler that throws shows the general message', () => Promise.reject(new Error('secret')), generalMessage],
])('%s and is followed up, and page and state stay as they are', async (_, answer, message) => {
  await act(async () => ask(answer()));
  expect(screen.getByText(message)).toBeTruthy();
  expect(failures).toEqual([message]);
  expect([outcomes, holder.state, screen.queryByLabelText('Loading spinner')]).toEqual([[], 'done', null]);
});
