import { Failure } from '../../../base/bloc';
import { outcomeOf } from '../../../base/testing/outcome_of';
import { ContactPoint } from '../../services/accounts/contact_point';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { generalMessage } from '../../settings';
import {
  ChooseUserNameEvent,
  FailedToRegisterUser,
  FailedToVerifyPhoneNumber,
  GenerateOtp,
  GoToUpdatePhoneNumberEvent,
  OtpSubmittedEvent,
  RegBloc,
  RegisterUserEvent,
  RejectedOtpState,
  VerifyPhoneNumberEvent,
  UserRegistered,
} from './reg_bloc';

const post = jest.spyOn(ApiProvider, 'post');
const get = jest.spyOn(ApiProvider, 'get');

const contactPoints = [new ContactPoint({ type: 'email_address', address: 'amelia.hart@example.com' })];
const amelia = { ecn: 'e1', contactPoints };
const passcode = { user: {}, device: {}, id: 'p1' };

let registration: RegBloc;
beforeEach(() => {
  post.mockReset();
  get.mockReset();
  registration = new RegBloc();
});
const after = (event: Parameters<RegBloc['add']>[0]) => outcomeOf(registration, event);
async function confirm(customer = amelia) {
  post.mockResolvedValueOnce(passcode);
  await after(new GenerateOtp(contactPoints[0], customer));
  get.mockResolvedValueOnce({ key: 'k1' });
  return after(new OtpSubmittedEvent('123456'));
}

test('the accepted code opens the account; a refusal keeps everything for another try', async () => {
  expect((await confirm()).otp.id).toBe('k1');
  await after(new ChooseUserNameEvent('ameliahart', 'Prairie7!', '123456'));

  post.mockRejectedValueOnce(new MobileException(409, { message: 'This username is taken.' }));
  const refused = await after(new RegisterUserEvent('amelia@example.com', ''));
  expect(refused).toBeInstanceOf(FailedToRegisterUser);
  expect(refused.message).toBe('This username is taken.');

  post.mockResolvedValueOnce({ guid: 'g1', tokens: { eat: 'access' } });
  const registered = await after(new RegisterUserEvent('amelia@example.com', ''));
  expect(registered).toBeInstanceOf(UserRegistered);
  expect(registered.identity).toMatchObject({ user: { guid: 'g1', ecn: 'e1' }, tokens: { accessToken: 'access' } });
  expect(post.mock.lastCall?.[0].body).toMatchObject({
    verificationKey: 'k1',
    ecn: 'e1',
    username: 'ameliahart',
    password: 'Prairie7!',
    pin: '123456',
    email: 'amelia@example.com',
    phoneNumber: '',
  });
});

test.each([[{ statusCode: 200 }], [{ key: 7, user: 7, tokens: 7 }]])(
  'the answer %j costs no attempt and ends nothing',
  async answer => {
    await confirm();
    post.mockResolvedValue(answer);
    get.mockResolvedValue(answer);
    for (const event of [
      new VerifyPhoneNumberEvent('2175550101'),
      new OtpSubmittedEvent('123456'),
      new RegisterUserEvent('amelia@example.com', ''),
    ]) {
      expect(await after(event)).toBeInstanceOf(Failure);
    }
    expect(registration.state).toMatchObject({ user: { ecn: 'e1' }, otp: { id: 'k1' } });
  },
);

test('an account whose answer holds no sign-in may be open', async () => {
  await confirm();
  post.mockResolvedValueOnce({ statusCode: 201 });
  const outcome = await after(new RegisterUserEvent('amelia@example.com', ''));
  expect(outcome).toMatchObject({ message: expect.stringContaining('may have gone through') });
});

test('what somebody else entered before does not get into the account', async () => {
  await confirm();
  await after(new ChooseUserNameEvent('ameliahart', 'Prairie7!', '123456'));
  const { user } = await confirm({ ecn: 'e2', contactPoints: [] });
  expect(user).toEqual({ ...user, ecn: 'e2', accountPin: undefined, userName: undefined, password: undefined });
});

test('a refused code says why and counts the attempts', async () => {
  expect(await after(new OtpSubmittedEvent('123456'))).toMatchObject({ message: generalMessage, attempt: 1 });
  expect(get).not.toHaveBeenCalled();

  registration = new RegBloc();
  post.mockResolvedValueOnce(passcode);
  await after(new GenerateOtp(contactPoints[0], amelia));
  const refusedWith = (status: number, body = {}) => {
    get.mockRejectedValueOnce(new MobileException(status, body));
    return after(new OtpSubmittedEvent('000000'));
  };
  expect(await refusedWith(500)).toBeInstanceOf(Failure);
  expect(await refusedWith(401, { message: 'Wrong code.' })).toMatchObject({ message: 'Wrong code.', attempt: 1 });
  expect(await refusedWith(408)).toBeInstanceOf(Failure);
  expect(await refusedWith(401)).toBeInstanceOf(RejectedOtpState);
  expect(registration.state).toMatchObject({ message: generalMessage, attempt: 2, otp: { id: 'p1' } });
});

test('a new mobile number has two tries each time it is asked for', async () => {
  const tryNumber = async (status = 401) => {
    post.mockRejectedValueOnce(new MobileException(status, { message: 'Unknown.' }));
    return (await after(new VerifyPhoneNumberEvent('2175559999'))).tries;
  };
  await after(new GoToUpdatePhoneNumberEvent(amelia));
  expect([await tryNumber(503), await tryNumber(), await tryNumber(500), await tryNumber()]).toEqual([
    undefined,
    1,
    undefined,
    2,
  ]);
  await after(new GoToUpdatePhoneNumberEvent(amelia));
  expect(await tryNumber()).toBe(1);

  post.mockResolvedValueOnce(passcode);
  const verified = await after(new VerifyPhoneNumberEvent('2175550101'));
  expect(verified).not.toBeInstanceOf(FailedToVerifyPhoneNumber);
  expect(verified).toMatchObject({ user: { ecn: 'e1', phoneNumber: '2175550101' }, otp: { id: 'p1' } });
});
