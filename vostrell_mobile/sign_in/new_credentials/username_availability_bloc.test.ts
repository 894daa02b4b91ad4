import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { Clear, RequestCheck, UsernameAvailabilityBloc } from './username_availability_bloc';

const get = jest.spyOn(ApiProvider, 'get');
const asked = () => get.mock.calls.map(([{ query }]) => query?.username);

let availability: UsernameAvailabilityBloc;
beforeEach(() => {
  jest.useFakeTimers();
  get.mockReset();
  availability = new UsernameAvailabilityBloc();
});
const type = (...names: string[]) => names.forEach(name => availability.add(new RequestCheck(name)));
const pause = (milliseconds = 700) => jest.advanceTimersByTimeAsync(milliseconds);

test('only the name before a pause is looked up', async () => {
  get.mockRejectedValue(new MobileException(404, {}));
  type('amelia', 'ameliah');
  await pause(600);
  type('ameliaha');
  await pause(600);
  expect(asked()).toEqual([]);
  await pause(100);
  expect(asked()).toEqual(['ameliaha']);
  expect(availability.state).toBe('available');

  type('ameliahart');
  availability.add(new Clear());
  await pause();
  expect(asked()).toHaveLength(1);
  expect(availability.state).toBe('none');
});

test('an answer for a name that is gone does not count', async () => {
  let answer = () => {};
  get.mockReturnValueOnce(new Promise(resolve => (answer = () => resolve({}))));
  type('margaretallen');
  await pause();
  expect(availability.state).toBe('checking');
  availability.add(new Clear());
  answer();
  await pause();
  expect(availability.state).toBe('none');
});

test.each([
  ['a name that has an account', () => get.mockResolvedValueOnce({})],
  ['a refused look-up', () => get.mockRejectedValueOnce(new MobileException(500, {}))],
  ['a failure', () => get.mockRejectedValueOnce(new TypeError())],
])('%s counts as taken', async (_, answer) => {
  answer();
  type('margaretallen');
  await pause();
  expect(availability.state).toBe('unavailable');
});
