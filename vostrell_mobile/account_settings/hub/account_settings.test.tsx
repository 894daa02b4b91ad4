/** @jest-environment node */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { navigator } from '../../../base/navigator';
import { pushMessaging } from '../../../platform/outside_services/push_messaging';
import { biometrics } from '../../../platform/phone/biometrics';
import { samplePassword } from '../../../sandbox/data/sample';
import { BioAuthProvider } from '../../common/biometrics/bio_auth_provider';
import { AppSettingsProvider } from '../../services/app_settings';
import { User } from '../../services/identity/user';
import { PushNotificationProvider } from '../../services/push/push_notification_provider';
import { sandbox } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { openPage, press, see, type } from '../../testing/open_page';
import { accountPages } from '../pages';

const isPermitted = jest.spyOn(pushMessaging, 'isPermitted');
jest.spyOn(biometrics, 'kinds').mockResolvedValue(['fingerprint']);

beforeEach(async () => {
  isPermitted.mockResolvedValue(true);
  await BioAuthProvider.bioAuthUnenrollment();
  await AppSettingsProvider.saveValue('pushDeviceToken', undefined);
  await AppSettingsProvider.saveValue('notificationStatus', undefined);
});

const openHub = () => openPage(accountPages.pageOf('/accountSettings'));
const enroll = (userName: string) =>
  BioAuthProvider.bioAuthEnrollment(new User({ userName, password: 'Their1own!' }), { fromAccountSettings: true });
const lost = { takesEffect: true, drop: true };
const soon = (check: () => unknown) => waitFor(check, { timeout: 10_000 });

const [biometric, push] = ['Use Touch ID to log in', 'Receive push notifications'];
const shows = (name: string, isOn: boolean) => soon(() => expect(screen.getByLabelText(name).props.value).toBe(isOn));
async function turn(name: string, isOn: boolean) {
  await shows(name, !isOn);
  await act(async () => void fireEvent(screen.getByLabelText(name), 'valueChange', isOn));
}
const returnToApp = () => act(async () => jest.mocked(AppState.addEventListener).mock.lastCall![1]('active'));

async function change(button: string, field: RegExp, entry: string, current: string) {
  await press(button);
  await type(/^Current password/, current);
  await type(field, entry);
  await press('Save');
  await see('Success!');
  await see('Profile Information');
}

test('biometric sign-in follows the credentials, whether it is switched on before or after they change', async () => {
  await openHub();
  await change('Update password', /^New password/, 'Meadow88!', samplePassword);
  await turn(biometric, true);
  await shows(biometric, true);
  expect(await BioAuthProvider.credentials()).toEqual({ userName: 'margaretallen', password: 'Meadow88!' });

  await change('Update Username', /^New username/, 'maggieallen', 'Meadow88!');
  await see('maggieallen');
  expect(await BioAuthProvider.credentials()).toEqual({ userName: 'maggieallen', password: 'Meadow88!' });

  await turn(biometric, false);
  await shows(biometric, false);
  expect(await BioAuthProvider.credentials()).toEqual({ userName: '', password: '' });
});

test("another customer's biometric sign-in is left alone until this one switches it on", async () => {
  await enroll('danielreyes');
  await openHub();
  await shows(biometric, false);
  await change('Update password', /^New password/, 'Meadow88!', samplePassword);
  await change('Update Username', /^New username/, 'maggieallen', 'Meadow88!');
  expect(await BioAuthProvider.credentials()).toEqual({ userName: 'danielreyes', password: 'Their1own!' });

  await turn(biometric, true);
  await shows(biometric, true);
  expect(await BioAuthProvider.credentials()).toEqual({ userName: 'maggieallen', password: 'Meadow88!' });
});

test('the switches begin as the device has stored them', async () => {
  await enroll('MargaretAllen');
  await AppSettingsProvider.saveValue('notificationStatus', 'false');
  await openHub();
  await shows(biometric, true);
  await shows(push, false);
});

test.each([
  ['on', { status: 500 }, generalMessage],
  ['off', { status: 500 }, generalMessage],
  ['on', lost, /may have gone through. Please switch push notifications on again/],
  ['off', lost, /may have gone through. Please switch push notifications off again/],
])('push switched %s and answered with %j stays as it was, and can be tried again', async (to, answer, message) => {
  const isOn = to === 'on';
  await AppSettingsProvider.saveValue('notificationStatus', String(!isOn));
  await openHub();
  await shows(push, !isOn);
  sandbox.answer('push/devices', { ...answer, method: isOn ? 'PUT' : 'DELETE' });
  await turn(push, isOn);
  await see(message);
  await press('OK');
  expect(await PushNotificationProvider.isPushEnabled()).toBe(!isOn);

  await turn(push, isOn);
  await shows(push, isOn);
  expect(sandbox.calls.at(-1)).toMatchObject({
    path: expect.stringContaining('push/devices'),
    status: isOn ? 202 : 204,
  });
  expect(await PushNotificationProvider.isPushEnabled()).toBe(isOn);
});

test('a new permission switches push on; coming back to the app does not undo a "no"', async () => {
  await AppSettingsProvider.saveValue('notificationStatus', 'false');
  isPermitted.mockResolvedValue(false);
  await openHub();
  await see('Oh no, push notifications are off.');
  isPermitted.mockResolvedValue(true);
  await returnToApp();
  await turn(push, false);
  await shows(push, false);

  await returnToApp();
  await turn(biometric, true); // waits in line behind the check
  await shows(biometric, true);
  expect(await PushNotificationProvider.isWanted()).toBe(false);
});

test.each([{ status: 500 }, { status: 200 }])('an account answered with %j can be asked for again', async answer => {
  sandbox.answer('accounts/7d1f', { ...answer, method: 'GET' });
  await openHub();
  await see("This can't be right.");
  expect(screen.queryByText(/None provided|Retrieving data|PIN/)).toBeNull();
  await press('Try again');
  await see('No PIN created');
});

test('a mobile number that begins with the country code is not cut down to a wrong one', async () => {
  await openHub();
  await press('Update mobile number');
  await type(/^New mobile number/, '1217555019');
  await press('Save');
  await screen.findByLabelText(/Please enter a valid mobile phone number/);
});

test.each([{ status: 200 }, { status: 200, body: { address: 'saved' } }])(
  'an e-mail address answered with %j is in doubt',
  async answer => {
    await openHub();
    await press('Update email address');
    await type(/^New email address/, 'meg@example.org');
    sandbox.answer('notifications/email', answer);
    await press('Save');
    await see(/may have gone through/);
  },
);

test('after a lost answer the settings show what the service holds', async () => {
  await openHub();
  await press('Update mobile number');
  await type(/^New mobile number/, '3095550111');
  sandbox.answer('notifications/phone', lost);
  await press('Save');
  await see(/may have gone through/);
  await press('OK');
  await press('Cancel');
  await see(/may have gone through. Are you sure/);
  await press('Yes');
  await see('309-555-0111');
  await press('Update Insurance & Billing Documents preferences');
  const [texts] = await screen.findAllByRole('checkbox', { name: 'Text' });
  await act(async () => void fireEvent.press(texts));
  await screen.findByDisplayValue('309-555-0111');
});

test('a new username whose answer is lost counts once the account shows it', async () => {
  await enroll('margaretallen');
  await openHub();
  sandbox.answer('/credentials', lost);
  await change('Update Username', /^New username/, 'maggieallen', samplePassword);
  await see('maggieallen');
  await change('Update password', /^New password/, 'Meadow88!', samplePassword);
  expect(await BioAuthProvider.credentials()).toEqual({ userName: 'maggieallen', password: 'Meadow88!' });
});

test.each([
  ['shows the old one', false],
  ['cannot be read', true],
])('a new username whose answer is lost stays in doubt while the account %s', async (_, takesEffect) => {
  await openHub();
  await see('No PIN created');
  await press('Update Username');
  await type(/^Current password/, samplePassword);
  await type(/^New username/, 'maggieallen');
  sandbox.answer('/credentials', { drop: true, takesEffect });
  if (takesEffect) sandbox.answer('accounts/7d1f', { method: 'GET', drop: true });
  await press('Save');
  await see(/whether you can log in with your new username/);
});

describe.each([
  ['Update marketing preferences', /^Events/],
  ['Update Insurance & Billing Documents preferences', /^I have read and accept/],
])('%s', (button, box) => {
  async function saveWith(answer: Parameters<typeof sandbox.answer>[1], message: string | RegExp) {
    await openHub();
    await press(button);
    await fireEvent.press(await screen.findByRole('checkbox', { name: box }));
    sandbox.answer('/preferences', { ...answer, method: 'PUT' });
    sandbox.answer('/preferences', { drop: true, method: 'GET' });
    await press('Save');
    await see(message);
    await press('OK');
  }

  test.each([
    ['Cancel', () => press('Cancel')],
    ['Back', () => act(async () => void navigator.back())],
  ])('after a lost answer %s does not say that nothing is saved, and reads the record anew', async (_, leave) => {
    await saveWith(lost, /may have gone through/);
    await leave();
    await see(/may have gone through. Are you sure/);
    await press('Yes');
    await see('Profile Information');
    await soon(() =>
      expect(sandbox.calls.findLast(({ path }) => path.endsWith('/preferences'))).toMatchObject({
        method: 'GET',
        status: 200,
      }),
    );
  });

  test('after a refusal leaving says that nothing is saved', async () => {
    await saveWith({ status: 500 }, generalMessage);
    await press('Cancel');
    await see(/will not be saved/);
  });
});
