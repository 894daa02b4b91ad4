import { Failure } from '../../../base/bloc';
import { outcomeOf } from '../../../base/testing/outcome_of';
import { remoteConfig } from '../../../platform/outside_services/remote_config';
import { biometrics } from '../../../platform/phone/biometrics';
import { secureStorage } from '../../../platform/storage/secure_storage';
import { AppSettingsProvider, type SettingKey } from '../../services/app_settings';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { generalMessage } from '../../settings';
import {
  AttemptLogin,
  AwaitingBioAuthEnrollment,
  AwaitingLoginResult,
  AwaitingOtpConfirmation,
  BioAuthOfferAnswered,
  GenerateDevicePrint,
  LoginBloc,
  MustChangePassword,
  RequestLoginCode,
  SubmitLoginCode,
  SuccessfulLogin,
} from './login_bloc';

const post = jest.spyOn(ApiProvider, 'post');
const kinds = jest.spyOn(biometrics, 'kinds');
const confirm = jest.spyOn(biometrics, 'confirm');

const { getValue, saveValue } = AppSettingsProvider;
const keep = (values: Partial<Record<SettingKey, string>>) =>
  Promise.all(Object.entries(values).map(([key, value]) => saveValue(key as SettingKey, value)));
const kept = async (...keys: SettingKey[]) => Promise.all(keys.map(getValue));

let login: LoginBloc;
beforeEach(async () => {
  login = new LoginBloc();
  kinds.mockResolvedValue([]);
  await keep({
    userName: undefined,
    deviceToken: 'known device',
    shouldShowEnrollScreen: undefined,
    bioAuthDataUsername: undefined,
    bioAuthDataPassword: undefined,
  });
});

const after = (event: Parameters<LoginBloc['add']>[0]) => outcomeOf(login, event);
const attempt = () => after(new AttemptLogin('MargaretAllen', 'pass word'));

const answer = (user = {}) => ({
  user: { userName: 'margaretallen', guid: 'g1', ecn: 'e1', ...user },
  device: { deviceToken: 'new token' },
  tokens: { eat: 'access', prt: 'ping' },
});
const refusal = (status: number, body = {}) => new MobileException(status, body);

test('a sign-in keeps what the next start needs, also the changed password for biometric sign-in', async () => {
  await keep({ bioAuthDataUsername: 'margaretallen', bioAuthDataPassword: 'old' });
  post.mockResolvedValueOnce(answer());
  const state = await attempt();
  expect(state.constructor).toBe(SuccessfulLogin);
  expect(state.identity?.user?.password).toBe('pass word');
  expect(await kept('userName', 'guid', 'ecn', 'deviceToken', 'bioAuthDataPassword')).toEqual([
    'MargaretAllen',
    'g1',
    'e1',
    'new token',
    'pass word',
  ]);
});

test('a device whose storage fails keeps nobody out', async () => {
  const failure = new Error('locked');
  const read = jest.spyOn(secureStorage, 'read').mockRejectedValue(failure);
  const write = jest.spyOn(secureStorage, 'write').mockRejectedValue(failure);
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  post.mockResolvedValueOnce(answer());
  expect((await attempt()).constructor).toBe(SuccessfulLogin);
  read.mockRestore();
  write.mockRestore();
});

test('the device print is asked for at the start alone, not again after a sign-out', async () => {
  const ask = jest
    .spyOn(jest.requireMock('../../../platform/phone/device_print'), 'getDevicePrint')
    .mockRejectedValueOnce(new Error('offline'));
  expect(await after(new GenerateDevicePrint())).toStrictEqual(new Failure(generalMessage));
  login.logout();
  await after(new GenerateDevicePrint());
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a slow remote configuration does not hold back the next sign-in', async () => {
  jest.spyOn(remoteConfig, 'refresh').mockReturnValueOnce(new Promise(() => {}));
  post.mockResolvedValueOnce(answer()).mockRejectedValueOnce(refusal(401));
  expect((await attempt()).constructor).toBe(SuccessfulLogin);
  expect(await attempt()).toBeInstanceOf(Failure);
});

test('a refused sign-in says why, and a failure never shows its own text', async () => {
  const messages = async (failure: unknown) => {
    post.mockRejectedValueOnce(failure);
    const state = await attempt();
    expect(state).toBeInstanceOf(Failure);
    expect(login.state).not.toBeInstanceOf(AwaitingLoginResult);
    return state.message;
  };
  expect(await messages(refusal(401, { message: 'No.', developerMessage: 'Wrong password.' }))).toBe('Wrong password.');
  expect(await messages(refusal(401, { message: 'No.' }))).toBe('No.');
  expect(await messages(refusal(500))).toBe(generalMessage);
  expect(await messages(new TypeError('x is undefined'))).toBe(generalMessage);
});

test('on a device that the service does not know a passcode is asked for, sent and checked', async () => {
  post.mockRejectedValueOnce(refusal(422, answer()));
  expect(await attempt()).toBeInstanceOf(AwaitingOtpConfirmation);

  post.mockRejectedValueOnce(refusal(400, { message: 'No such contact.' }));
  expect(await after(new RequestLoginCode('email_address'))).toStrictEqual(new Failure('No such contact.'));

  post.mockResolvedValueOnce({ user: {}, device: { deviceToken: 'theirs' }, id: 'p1' });
  await after(new RequestLoginCode('phone_number'));
  expect(post.mock.lastCall?.[0].body).toMatchObject({ otpType: 'MFA', user: { userName: 'margaretallen' } });

  post.mockRejectedValueOnce(refusal(401, { developerMessage: 'Wrong code.' }));
  const refused = await after(new SubmitLoginCode('000000'));
  expect(refused).toBeInstanceOf(Failure);
  expect(refused).toMatchObject({ message: 'Wrong code.' });

  post.mockResolvedValueOnce({ ...answer({ firstName: 'Margaret' }), tokens: { eat: 'later' } });
  const accepted = await after(new SubmitLoginCode('123456'));
  expect(post.mock.lastCall?.[0].body).toMatchObject({
    prt: 'ping',
    code: '123456',
    device: { deviceToken: 'theirs' },
  });
  expect(accepted.constructor).toBe(SuccessfulLogin);
  expect(accepted.identity).toMatchObject({
    user: { firstName: 'Margaret', guid: 'g1', password: 'pass word' },
    tokens: { accessToken: 'later' },
  });
  expect(await kept('deviceToken', 'userName')).toEqual(['new token', 'MargaretAllen']);
});

test.each([[[]], [['fingerprint'] as const]])(
  'a forced change of the password comes first, on a device that offers %j',
  async listOfBiometric => {
    kinds.mockResolvedValue(listOfBiometric);
    post.mockResolvedValueOnce(answer({ accountStatus: 'CSRRESET' }));
    expect(await attempt()).toBeInstanceOf(MustChangePassword);
    expect(await kept('deviceToken')).toEqual(['new token']);

    post.mockRejectedValueOnce(refusal(422, answer({ accountStatus: 'CSRRESET' })));
    await attempt();
    post.mockResolvedValueOnce(answer());
    expect(await after(new SubmitLoginCode('123456'))).toBeInstanceOf(MustChangePassword);
  },
);

test('biometric sign-in is offered until it is set up', async () => {
  kinds.mockResolvedValue(['fingerprint']);
  post.mockResolvedValue(answer());
  const enroll = () => after(new BioAuthOfferAnswered(true, { userName: 'margaretallen', password: 'pass word' }));

  expect(await attempt()).toBeInstanceOf(AwaitingBioAuthEnrollment);
  expect(await kept('deviceToken', 'userName')).toEqual(['new token', 'MargaretAllen']);
  confirm.mockRejectedValueOnce(new Error('cancelled'));
  expect(await enroll()).toBeInstanceOf(SuccessfulLogin);
  expect(await kept('bioAuthEnabled', 'bioAuthDataPassword')).toEqual(['false', undefined]);

  expect(await attempt()).toBeInstanceOf(AwaitingBioAuthEnrollment);
  confirm.mockResolvedValueOnce(true);
  expect((await enroll()).identity?.user?.guid).toBe('g1');
  expect(await kept('bioAuthEnabled', 'bioAuthDataPassword')).toEqual(['true', 'pass word']);
  expect(await attempt()).toBeInstanceOf(SuccessfulLogin);
});
