import { act, render } from '@testing-library/react-native';
import { AppNavigator, type Page, navigator, useBackGuard } from './navigator';

const leave = jest.fn<Promise<boolean>, []>();
function Guarded() {
  useBackGuard(leave);
  return null;
}
const pageOf = (name: string, content = <></>): Page => ({ name, screen: name, build: () => content });
const home = pageOf('/home');
const go = (act_: () => unknown) => act(async () => void act_());

beforeEach(() => {
  render(<AppNavigator first={home} frame={({ children }) => children} observers={[]} />);
});

test('what follows a page runs when it closes, with its result, and not after a restart', async () => {
  const closed = jest.fn();
  const open = () => go(() => navigator.push(pageOf('/picker')).then(closed));
  await open();
  await go(() => navigator.pop('picked'));
  await open();
  await go(() => navigator.back());
  expect(closed.mock.calls).toEqual([['picked'], [undefined]]);
  await open();
  await go(() => navigator.restart(pageOf('/signIn')));
  expect(closed).toHaveBeenCalledTimes(2);
});

test('going back closes the pages above the named one; one that is not open is opened alone', async () => {
  for (const name of ['/details', '/step 1', '/step 2']) await go(() => navigator.push(pageOf(name)));
  await go(() => navigator.backTo(home, '/details'));
  expect(navigator.top?.name).toBe('/details');
  await go(() => navigator.backTo(pageOf('/other')));
  expect(navigator.top?.name).toBe('/other');
  await go(() => navigator.pop());
  expect(navigator.top?.name).toBe('/other');
});

test('an answer to Back counts for the page that asked, and once', async () => {
  const answers: ((mayLeave: boolean) => void)[] = [];
  leave.mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  await go(() => navigator.push(pageOf('/details')));
  await go(() => navigator.push(pageOf('/form', <Guarded />)));
  await go(() => navigator.back());
  await go(() => navigator.back());
  await go(() => answers.forEach(answer => answer(true)));
  expect(navigator.top?.name).toBe('/details');
});
