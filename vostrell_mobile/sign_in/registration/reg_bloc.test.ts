import { Failure } from '../../../base/bloc';
import { outcomeOf } from '../../../base/testing/outcome_of';
import { ContactPoint } from '../../services/accounts/contact_point';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { generalMessage } from '../../settings';
import { wasRefused } from '../refusal';
import {
  ChooseCredentials,
  GenerateOtp,
  GoToUpdatePhoneNumber,
  RegBloc,
  RegisterUser,
  SubmitOtp,
  VerifyPhoneNumber,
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
  return after(new SubmitOtp('123456'));
}

test('the accepted code opens the account; a refusal keeps everything for another try', async () => {
  expect((await confirm()).otp.id).toBe('k1');
  await after(new ChooseCredentials('ameliahart', 'Prairie7!', '123456'));

  post.mockRejectedValueOnce(new MobileException(409, { message: 'This username is taken.' }));
  const refused = await after(new RegisterUser('amelia@example.com', ''));
  expect(wasRefused(refused)).toBe(true);
  expect(refused.message).toBe('This username is taken.');

  const unread = { pin: 123456 };
  post.mockResolvedValueOnce({ guid: 'g1', tokens: { eat: 'access' }, ...unread });
  const registered = await after(new RegisterUser('amelia@example.com', ''));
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
      new VerifyPhoneNumber('2175550101'),
      new SubmitOtp('123456'),
      new RegisterUser('amelia@example.com', ''),
    ]) {
      const failure = await after(event);
      expect(failure).toBeInstanceOf(Failure);
      expect(wasRefused(failure)).toBe(false);
    }
    expect(registration.state).toMatchObject({ user: { ecn: 'e1' }, otp: { id: 'k1' } });
  },
);

test('an account whose answer holds no sign-in may be open', async () => {
  await confirm();
  post.mockResolvedValueOnce({ statusCode: 201 });
  const outcome = await after(new RegisterUser('amelia@example.com', ''));
  expect(outcome).toMatchObject({ message: expect.stringContaining('may have gone through') });
});

test('what somebody else entered before does not get into the account', async () => {
  await confirm();
  await after(new ChooseCredentials('ameliahart', 'Prairie7!', '123456'));
  const { user } = await confirm({ ecn: 'e2', contactPoints: [] });
  expect(user).toEqual({ ...user, ecn: 'e2', accountPin: undefined, userName: undefined, password: undefined });
});

test('without a code that was sent none is right', async () => {
  const failure = await after(new SubmitOtp('123456'));
  expect([failure.message, wasRefused(failure)]).toEqual([generalMessage, true]);
  expect(get).not.toHaveBeenCalled();
});

test.each([
  [401, { message: 'Wrong code.' }, 'Wrong code.', true],
  [401, {}, generalMessage, true],
  [408, { message: 'Timeout.' }, generalMessage, false],
  [500, { message: 'Down.' }, generalMessage, false],
])('a code that is answered with %i %j can be tried again', async (status, body, message, isWrong) => {
  post.mockResolvedValueOnce(passcode);
  await after(new GenerateOtp(contactPoints[0], amelia));
  get.mockRejectedValueOnce(new MobileException(status, body));
  const failure = await after(new SubmitOtp('000000'));
  expect([failure.message, wasRefused(failure)]).toEqual([message, isWrong]);
  expect(registration.state.otp?.id).toBe('p1');
});

test("a code goes to a new mobile number once that is known as the customer's", async () => {
  await after(new GoToUpdatePhoneNumber(amelia));
  post.mockRejectedValueOnce(new MobileException(401, { message: 'Unknown.' }));
  const unknown = await after(new VerifyPhoneNumber('2175559999'));
  expect(unknown.message).toContain('Please choose another contact option.');
  expect(wasRefused(unknown)).toBe(true);

  post.mockResolvedValueOnce(passcode);
  expect(await after(new VerifyPhoneNumber('2175550101'))).toMatchObject({
    user: { ecn: 'e1', phoneNumber: '2175550101' },
    otp: { id: 'p1' },
  });
});
