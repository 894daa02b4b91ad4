/*
 * Checks when UsernameAvailabilityBloc looks a name up and which state each answer leaves behind.
 * Fake timers play the pause in typing and a spy plays the service, so a test can tell which names
 * were asked for by a given moment. Each test starts with a new bloc and a spy without calls or
 * answers.
 */
import { outcomeOf } from '../../../base/testing/outcome_of';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { generalMessage } from '../../settings';
import { Clear, ConfirmIsFree, RequestCheck, UsernameAvailabilityBloc } from './username_availability_bloc';

const get = jest.spyOn(ApiProvider, 'get');
const asked = () => get.mock.calls.map(([{ query }]) => query?.username);

let availability: UsernameAvailabilityBloc;
beforeEach(() => {
  jest.useFakeTimers();
  get.mockReset();
  availability = new UsernameAvailabilityBloc();
});
const type = (...names: string[]) => names.forEach(name => availability.add(new RequestCheck(name)));
/**
 * The default is just long enough for a look-up to start: the first test sees none after 600 ms
 * and one after 700. The async variant also lets promises settle between timers.
 */
const pause = (milliseconds = 700) => jest.advanceTimersByTimeAsync(milliseconds);

test('only the name before a pause is looked up', async () => {
  // A 404 means that no account has the name, which makes it "available".
  get.mockRejectedValue(new MobileException(404, {}));
  type('amelia', 'ameliah');
  await pause(600);
  type('ameliaha');
  // By now 1200 ms have passed since "amelia" but only 600 since "ameliaha", which started the
  // pause anew.
  await pause(600);
  expect(asked()).toEqual([]);
  await pause(100);
  expect(asked()).toEqual(['ameliaha']);
  expect(availability.state).toBe('available');

  type('ameliahart');
  // This comes while "ameliahart" still waits, so its request is never made and the count stays at
  // one.
  availability.add(new Clear());
  await pause();
  expect(asked()).toHaveLength(1);
  expect(availability.state).toBe('none');
});

test('an answer for a name that is gone does not count', async () => {
  let answer = () => {};
  // Holds the answer back until answer() is called, so that Clear can arrive while the request is
  // at work.
  get.mockReturnValueOnce(new Promise(resolve => (answer = () => resolve({}))));
  type('margaretallen');
  await pause();
  expect(availability.state).toBe('checking');
  availability.add(new Clear());
  answer();
  await pause();
  expect(availability.state).toBe('none');
});

test('an answer does not count for the name that is typed after it', async () => {
  get.mockResolvedValueOnce({});
  type('margaretallen');
  await pause();
  expect(availability.state).toBe('unavailable');
  type('margaretallen7');
  // No time has passed here: "checking" replaces the old answer at once, before the pause begins.
  expect(availability.state).toBe('checking');
});

const taken = 'This username is taken.';
test.each([
  ['a name that has an account', () => get.mockResolvedValue({}), 'unavailable', taken],
  ['a refused look-up', () => get.mockRejectedValue(new MobileException(400, {})), 'unavailable', taken],
  ['an outage', () => get.mockRejectedValue(new MobileException(500, {})), 'none', generalMessage],
  ['a failure', () => get.mockRejectedValue(new TypeError()), 'none', generalMessage],
])('%s lets nobody go on, and only the first two call the name taken', async (_, answer, state, message) => {
  answer();
  type('margaretallen');
  await pause();
  expect(availability.state).toBe(state);

  // This name is still waiting when ConfirmIsFree drops its check and asks at once. Both requests
  // are therefore for "margaretallen", the first from typing and the second from the confirmation.
  type('margaretalle');
  expect(await outcomeOf(availability, new ConfirmIsFree('margaretallen'))).toMatchObject({ message });
  await pause();
  expect(asked()).toEqual(['margaretallen', 'margaretallen']);
  expect(availability.state).toBe(state);
});
