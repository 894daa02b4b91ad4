/** @jest-environment node */
import { once } from 'node:events';
import { request } from 'node:http';
import { text } from 'node:stream/consumers';
import { sampleCustomers } from './data/customers';
import { type Sandbox, startSandbox } from './server';
import { passcode } from './state/passcodes';

let sandbox: Sandbox;
// One server serves all the tests, on a free port so that it can't collide with a sandbox already
// running.
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
// Puts fresh data, switches and token lives in place, so what one test changes, such as tokenLife
// or a new account, doesn't reach the next.
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

/** Over Node's own client, since the tests' `fetch` is the phone's. */
async function call(method: string, path: string, { token, body }: { token?: string; body?: object } = {}) {
  const url = `${sandbox.url}/api/customer-relationship-management/kelvora/v1/${path}`;
  const sent = request(url, { method, headers: { Authorization: `Bearer ${token}` } });
  sent.end(body && JSON.stringify(body));
  // once rejects when the request emits an error, so a dropped connection surfaces as a rejected
  // call. The tests of lost answers rely on that.
  const [response] = await once(sent, 'response');
  const answer = await text(response);
  // An empty answer, as with 204, stays an empty string, because JSON.parse would throw on it.
  return { status: response.statusCode, body: answer && JSON.parse(answer) };
}

/**
 * Without a deviceToken, JSON.stringify leaves the field out, and the sign-in counts as one from a
 * new device.
 */
const logIn = (userName: string, password: string, deviceToken?: string) =>
  call('POST', 'identities', { body: { type: 'CREDENTIAL', user: { userName, password }, device: { deviceToken } } });

const sendPasscode = (user: object) =>
  call('POST', 'otps', { body: { otpType: 'VERIFY', user, contactPoint: { type: 'phone_number' }, device: {} } });

/**
 * The prt from the login's challenge tells the service whose sign-in this code completes.
 */
const submit = (prt: string, code: string) =>
  call('POST', 'identities', { body: { type: 'OTP', prt, code, device: {} } });

/** Through the passcode that a new device needs. */
async function signIn({ userName, password } = sampleCustomers[0]) {
  // The order matters: the login yields the prt, and a passcode must be live before it can be
  // submitted.
  const { body } = await logIn(userName, password);
  await sendPasscode({ userName });
  return (await submit(body.tokens.prt, passcode)).body;
}

/**
 * Trades a passcode for a key, with the code sent as the bearer token. The exchange uses the
 * passcode up, so every call here sends a new one.
 */
async function verifiedKey(ecn: string) {
  const { body } = await sendPasscode({ ecn });
  return (await call('GET', `otps/${body.id}`, { token: passcode })).body.key;
}

test('a passcode confirms a new device, and is good once', async () => {
  const { userName, password } = sampleCustomers[0];
  expect(await logIn(userName, 'wrong')).toMatchObject({ status: 401 });

  const challenge = await logIn(userName, password);
  const { prt, eat } = challenge.body.tokens;
  // The right password alone gives 422 and a prt, but no access token yet.
  expect([challenge.status, eat]).toEqual([422, undefined]);
  expect(await submit(prt, passcode)).toMatchObject({ status: 401 }); // none was sent yet
  await sendPasscode({ userName });
  // A wrong code must leave the live passcode in place, since the next submit succeeds without
  // another being sent.
  expect(await submit(prt, '654321')).toMatchObject({ status: 401 });
  const { status, body } = await submit(prt, passcode);
  expect(status).toBe(201);
  expect(await submit(prt, passcode)).toMatchObject({ status: 401 });
  // With the device token from the confirmed sign-in, the password is enough and no challenge
  // comes.
  expect(await logIn(userName, password, body.device.deviceToken)).toMatchObject({ status: 201 });
});

test('tokens expire, are refreshed once, and open the data of their customer only', async () => {
  // Has to be set before the sign-in, because the expiry is fixed when a token is issued. With a
  // life of 0 it equals the current second, which already counts as expired.
  sandbox.tokenLife = 0;
  const { tokens, user } = await signIn();
  const policies = `customers/${user.ecn}/policies`;
  expect(await call('GET', policies, { token: tokens.eat })).toMatchObject({ status: 401 });

  const refresh = () => call('POST', 'identities', { body: { type: 'REFRESH', refreshToken: tokens.ert } });
  const { eat, eatExpiry } = (await refresh()).body.tokens;
  // Expiries are in seconds, hence the division. A refreshed token has its own life of 3600
  // seconds, untouched by tokenLife, and 3500 leaves room for a slow run.
  expect(eatExpiry - Date.now() / 1000).toBeGreaterThan(3500);
  expect(await refresh()).toMatchObject({ status: 401 });
  expect((await call('GET', policies, { token: eat })).body.agreements).toHaveLength(16);
  // The token is valid here, but the customer number in the path is another's, so the answer is
  // 403 and not 401.
  expect(await call('GET', 'customers/40933107/policies', { token: eat })).toMatchObject({ status: 403 });
});

test('an account is opened with a key, which is used up, and a free name', async () => {
  const ecn = '51100201';
  const found = await call('POST', 'inquiries', {
    body: { type: 'PERSON', firstName: 'amelia', lastName: 'Hart', zipCode: '62703' },
  });
  expect(found).toMatchObject({ status: 200, body: { ecn, contactPoints: [{}, {}] } });

  const verificationKey = await verifiedKey(ecn);
  const open = (username: string) =>
    call('POST', 'accounts', { body: { ecn, username, password: 'Sunrise1', verificationKey } });
  // The refusal for a taken name must not use up the key, as the next line opens the account with
  // the same one.
  expect(await open('MargaretAllen')).toMatchObject({ status: 409 });
  expect(await open('ameliahart')).toMatchObject({ status: 201, body: { username: 'ameliahart', tokens: {} } });
  // 204 means that the name is taken, whatever its letter case, and 404 that it is free.
  expect(await call('GET', 'accounts?username=AmeliaHart')).toMatchObject({ status: 204 });
  expect(await call('GET', 'accounts?username=somebodyelse')).toMatchObject({ status: 404 });

  const { guid } = (await logIn('ameliahart', 'Sunrise1')).body.user;
  const change = (key: string) =>
    call('PUT', `accounts/${guid}/credentials`, {
      body: { type: 'RESET', verificationKey: key, newPassword: 'Sunset22', newUsername: null },
    });
  // Opening the account used this key up, so the credential change needs a new one.
  expect(await change(verificationKey)).toMatchObject({ status: 401 });
  expect(await change(await verifiedKey(ecn))).toMatchObject({ status: 200 });
  expect(await logIn('ameliahart', 'Sunrise1')).toMatchObject({ status: 401 });
  // 422 shows that the new password was accepted: only the passcode for an unknown device is still
  // due.
  expect(await logIn('ameliahart', 'Sunset22')).toMatchObject({ status: 422 });
});

// 409 means that several customers fit, and the criteria name what would tell them apart. In the
// second row the phone number is given, so only the email is still asked for.
test.each([
  [{ firstName: 'James', lastName: 'Miller' }, 409, ['phoneNumber', 'email']],
  [{ firstName: 'James', lastName: 'Miller', phoneNumber: '2175550112' }, 409, ['email']],
  [{ firstName: 'Anna', lastName: 'Schmidt' }, 409, ['email']],
  [{ firstName: 'William', lastName: 'Turner' }, 409, ['dateOfBirth']],
  [{ firstName: 'Mei', lastName: 'Wong' }, 409, ['addressNumber']],
  [{ firstName: 'Mei', lastName: 'Wong', addressNumber: '118' }, 200, undefined],
  [{ firstName: 'Thea', lastName: 'Vance' }, 404, undefined],
  [{ otherIdentifier: 'AU-51100251' }, 200, undefined],
  [{ type: 'ORGANIZATION', agreementNumber: 'CP-51100261', taxIdentificationNumber: '360147721' }, 200, undefined],
])('looking up %j answers %d', async (known, status, uniquenessCriteria) => {
  // The row is spread after the default type, so the last one can replace PERSON with
  // ORGANIZATION.
  const answer = await call('POST', 'inquiries', { body: { type: 'PERSON', ...known } });
  expect([answer.status, answer.body.uniquenessCriteria]).toEqual([status, uniquenessCriteria]);
});

test('calls can be told to fail, and are recorded', async () => {
  const signal = () =>
    call('GET', 'signals?ecn=1').then(
      ({ status }) => status,
      () => 'dropped',
    );
  // Switches with a limited count go before the unlimited one, though this was set first. So the
  // drop takes the first call and 503 the next two, while the POST switch never fits a GET.
  sandbox.answer('signals', { status: 503, times: Infinity });
  sandbox.answer('signals', { drop: true });
  sandbox.answer('signals', { status: 500, body: { message: 'No' }, method: 'POST' });
  expect([await signal(), await signal(), await signal()]).toEqual(['dropped', 503, 503]);
  // Zero removes every switch set for this path, the unlimited one included.
  sandbox.answer('signals', { times: 0 });
  expect(await signal()).toBe(204);
  // The dropped call is recorded too, with the status 0 that it started with.
  expect(sandbox.calls.map(({ status }) => status)).toEqual([0, 503, 503, 204]);
  expect(sandbox.calls[0]).toMatchObject({ method: 'GET', query: { ecn: '1' } });
});

// Without takesEffect the service never handles the call, so the account doesn't exist afterwards.
// With it the account is there, although the app saw only a failure.
test.each([
  [{ drop: true }, 404],
  [{ drop: true, takesEffect: true }, 204],
  [{ status: 504, takesEffect: true }, 204],
])('after an answer lost by %j, asking for the new account gets %d', async (instead, status) => {
  const ecn = '51100201';
  const body = { ecn, username: 'ameliahart', password: 'Sunrise1', verificationKey: await verifiedKey(ecn) };
  sandbox.answer('accounts', instead);
  // The catch turns a dropped connection into an empty object, so one check covers both the drop
  // and the 504. This call uses the switch up, and the lookup below gets the true answer.
  expect(await call('POST', 'accounts', { body }).catch(() => ({}))).not.toMatchObject({ status: 201 });
  expect(await call('GET', 'accounts?username=ameliahart')).toMatchObject({ status });
});
