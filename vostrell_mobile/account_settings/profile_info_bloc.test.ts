/*
 * Checks what ProfileInfoBloc makes of the service's answers to a change of password or user name.
 * Each test queues answers on a stubbed put, submits an event to a new bloc and looks at the
 * outcome, and some also at the values stored on the device. The thread through them is that an
 * accepted change counts even when its answer is poor or the device fails to follow, while a
 * failed one leaves the stored values alone.
 */
import { outcomeOf } from '../../base/testing/outcome_of';
import { BioAuthProvider } from '../common/biometrics/bio_auth_provider';
import { AppSettingsProvider } from '../services/app_settings';
import { ApiProvider } from '../services/client/api_provider';
import { MobileException } from '../services/client/exceptions';
import { Identity } from '../services/identity/identity';
import { generalMessage } from '../settings';
import { ChangePassword, ChangeUsername, ProfileInfoBloc } from './profile_info_bloc';

const put = jest.spyOn(ApiProvider, 'put');
/**
 * The slash in the guid shows whether the path is encoded, and the account status is one that the
 * change has to clear.
 */
const identity = Identity.fromJson({
  user: { userName: 'Ruth', guid: 'g/1', password: 'old', accountStatus: 'CSRRESET' },
  device: { deviceToken: 'd1', sessionId: 's1' },
  tokens: { eat: 'a1', idt: 'i1' },
});

const change = () =>
  outcomeOf(new ProfileInfoBloc(), new ChangePassword(identity, { password: 'old', newPassword: 'new' }));

test('after the change the customer has the new password and is no longer forced to change it', async () => {
  // Differs from the identity's user name only in case, and the stored password is still expected
  // to follow the change.
  await AppSettingsProvider.saveValue('bioAuthDataUsername', 'ruth');
  // The answer brings only one new token, so the access token becomes a2 while the ID token i1 has
  // to be kept.
  put.mockResolvedValueOnce({ username: 'Ruth', tokens: { eat: 'a2' } });
  expect(await change()).toMatchObject({
    identity: {
      user: { userName: 'Ruth', password: 'new', accountStatus: undefined },
      tokens: { accessToken: 'a2', idToken: 'i1' },
    },
  });
  expect(await AppSettingsProvider.getValue('bioAuthDataPassword')).toBe('new');
  const { path, body } = put.mock.lastCall![0];
  expect(path).toBe('accounts/g%2F1/credentials');
  expect(body).toEqual({
    type: 'UPDATE',
    credentials: { username: 'Ruth', password: 'old' },
    newUsername: null,
    newPassword: 'new',
    device: expect.objectContaining({ deviceToken: 'd1', sessionId: null }),
  });
});

test('a refused change says why and leaves everything as it was', async () => {
  await AppSettingsProvider.saveValue('bioAuthDataPassword', 'old');
  put.mockRejectedValueOnce(new MobileException(401, { developerMessage: 'Wrong password.' }));
  expect(await change()).toMatchObject({ message: 'Wrong password.' });
  // Without a message from the service the customer gets the general one.
  put.mockRejectedValueOnce(new MobileException(500, {}));
  expect(await change()).toMatchObject({ message: generalMessage });
  // An error that is not a MobileException does not tell whether the service acted, so the message
  // must leave that open.
  put.mockRejectedValueOnce(new TypeError('x is undefined'));
  expect(await change()).toMatchObject({ message: expect.stringContaining('may have gone through') });
  expect(await AppSettingsProvider.getValue('bioAuthDataPassword')).toBe('old');
});

test('a user name that the service accepted counts, though the answer omits it and the device cannot store it', async () => {
  // Fails after the service has accepted the change, which must not turn the success into a
  // failure.
  jest.spyOn(BioAuthProvider, 'followChangedCredentials').mockRejectedValueOnce(new Error('The store is full'));
  jest.spyOn(console, 'error').mockImplementation();
  // The answer has no user name, so the one expected below can only come from the event.
  put.mockResolvedValueOnce({ statusCode: 204 });
  const event = new ChangeUsername(identity, { password: 'old', newUsername: 'RuthAnn' });
  expect(await outcomeOf(new ProfileInfoBloc(), event)).toEqual({ username: 'RuthAnn' });
});

test('a password that the service accepted counts, though its answer cannot be read', async () => {
  // Neither field has the type it should have; the new password is then taken from the request.
  put.mockResolvedValueOnce({ username: 5, tokens: 'none' });
  expect((await change()).identity?.user?.password).toBe('new');
});

test.each([
  ['ruth', 'RuthAnn'],
  ['somebodyelse', 'somebodyelse'],
])('after a change of the user name the remembered name %s is %s', async (before, after) => {
  // The remembered name is replaced only if it is the customer's old one, whatever its case: ruth
  // matches Ruth and becomes RuthAnn, while another person's name stays.
  await AppSettingsProvider.saveValue('userName', before);
  put.mockResolvedValueOnce({ username: 'RuthAnn' });
  const event = new ChangeUsername(identity, { password: 'old', newUsername: 'RuthAnn' });
  await outcomeOf(new ProfileInfoBloc(), event);
  expect(await AppSettingsProvider.getValue('userName')).toBe(after);
});
