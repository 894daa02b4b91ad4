import { AppState } from 'react-native';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { endSession } from '../services/session';
import { InactivityBloc, StillHere } from './inactivity_bloc';

jest.mock('../services/session', () => ({ endSession: jest.fn(async () => {}) }));
jest.mock('../../vostrell_ui/dialogs/platform_alert_dialog', () => ({ showAlert: jest.fn(async () => true) }));

const minutes = (count: number) => count * 60_000;
const touchIn = (inactivity: InactivityBloc) => {
  inactivity.add(new StillHere());
  return jest.advanceTimersByTimeAsync(0);
};
/** Time passes, but the phone runs no timers. */
const sleep = (time: number) => jest.setSystemTime(Date.now() + time);

let comeBack: () => void;
let inactivity: InactivityBloc;
beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, react) => {
    comeBack = () => react('active');
    return { remove() {} } as never;
  });
  inactivity = new InactivityBloc();
  await touchIn(inactivity);
});

test('each touch gives another twenty minutes', async () => {
  await jest.advanceTimersByTimeAsync(minutes(19));
  await touchIn(inactivity);
  await jest.advanceTimersByTimeAsync(minutes(19));
  expect(endSession).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(minutes(1));
  expect(endSession).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'You have been logged out due to inactivity.' }),
  );
});

test('a session that ran out in the background ends with the return, or with the first touch', async () => {
  sleep(minutes(19));
  comeBack();
  expect(endSession).not.toHaveBeenCalled();
  sleep(minutes(1));
  comeBack();
  expect(endSession).toHaveBeenCalledTimes(1);

  await touchIn(inactivity);
  sleep(minutes(20));
  await touchIn(inactivity);
  expect(endSession).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(minutes(60));
  expect(endSession).toHaveBeenCalledTimes(2);
});

test('nothing follows a sign-out', async () => {
  inactivity.logout();
  await jest.advanceTimersByTimeAsync(minutes(60));
  comeBack();
  expect(endSession).not.toHaveBeenCalled();
});
