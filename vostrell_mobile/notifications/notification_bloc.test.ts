import { pushMessaging } from '../../platform/outside_services/push_messaging';
import * as clipboard from '../../platform/phone/clipboard';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { NotificationBloc, PushNotificationReceived } from './notification_bloc';

jest.mock('../../platform/phone/clipboard', () => ({ copyToClipboard: jest.fn(async () => {}) }));
jest.mock('../../vostrell_ui/dialogs/platform_alert_dialog', () => ({ showAlert: jest.fn() }));

const text = 'Your Verification code is:123456';
const settled = () => jest.advanceTimersByTimeAsync(0);

let deliver: (message: object, inForeground: boolean) => void;
let notifications: NotificationBloc;
beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(pushMessaging, 'receive').mockImplementation(async handle => void (deliver = handle));
  notifications = new NotificationBloc();
  await notifications.init();
});

test('a passcode is copied, shown, and filled in once the customer has seen it', async () => {
  let confirm: (confirmed: boolean) => void;
  jest.mocked(showAlert).mockReturnValue(new Promise(resolve => (confirm = resolve)));
  deliver({ notification: { title: 'Vostrell', body: text } }, true);
  await settled();
  expect(clipboard.copyToClipboard).toHaveBeenCalledWith('123456');
  expect(showAlert).toHaveBeenCalledWith({ message: text });
  expect(notifications.state.message).toBeUndefined();
  confirm!(true);
  await settled();
  expect(notifications.state).toEqual(new PushNotificationReceived('123456'));
});

test('the passcode that opened the app is filled in a second later, without a question', async () => {
  deliver({ aps: { alert: {} }, data: { body: text } }, false);
  await jest.advanceTimersByTimeAsync(999);
  expect(notifications.state.message).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1);
  expect(notifications.state.message).toBe('123456');
  expect(showAlert).not.toHaveBeenCalled();
});

test('a passcode that is sent again is filled in again', async () => {
  const heard: unknown[] = [];
  notifications.changes.subscribe(state => state instanceof PushNotificationReceived && heard.push(state.message));
  deliver({ data: { body: text } }, false);
  deliver({ data: { body: text } }, false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual(['123456', '123456']);
});

test.each([
  ['without the marker', { notification: { body: 'Your claim has news, take a look at it' } }, 1],
  ['with a text too short for a passcode', { notification: { body: 'verification code 12' } }, 1],
  ['with a plain text for a part', { aps: { alert: text } }, 0],
  ['with a body that is no text', { data: { body: 5 } }, 0],
  ['without a part', {}, 0],
])('a message %s has no passcode', async (_, message, dialogs) => {
  jest.mocked(showAlert).mockResolvedValue(true);
  deliver(message, true);
  await settled();
  expect(showAlert).toHaveBeenCalledTimes(dialogs);
  expect(clipboard.copyToClipboard).not.toHaveBeenCalled();
  expect(notifications.state.message).toBeUndefined();
});
