/*
 * Checks what surrounds each call to the service: the bearer token and its refresh, the tokens
 * taken from answers, the common headers, and the shape of answers and failures. A test sets
 * `service.answer`, makes calls and then looks at `service.calls` in the order in which they
 * arrived. Held tokens are shared state between the tests, so the store is cleared before each
 * one.
 */
import { generalMessage } from '../settings';
import { ApiProvider } from './api_provider';
import { AppSettingsProvider } from './app_settings';
import { MobileException, messageOfError } from './exceptions';
import { Tokens } from './identity/tokens';
import { testService } from './test_service';
import { tokenStore } from './token_store';

const service = testService();
/**
 * Whole seconds since the epoch, the unit in which tokens carry their expiry.
 */
const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;
const call = (more = {}) => ApiProvider.get({ path: 'policies', headers: {}, protected: true, ...more });
/**
 * An empty store reads as null, because the text 'null' is parsed in its place.
 */
const stored = async () => JSON.parse((await AppSettingsProvider.getValue('tokens')) ?? 'null');
/**
 * By default the access token has 30 seconds left, which already makes it due for a refresh; tests
 * that want none give it 90.
 */
const signedIn = (more = {}) =>
  tokenStore.replace(
    new Tokens({ accessToken: 'old', refreshToken: 'refresh', eatExpiry: inSeconds(30), idToken: 'id', ...more }),
  );

beforeEach(() => tokenStore.clear());

describe('the bearer token', () => {
  test('is refreshed once for calls that start together, and stored', async () => {
    await signedIn();
    const fresh = { eat: 'new', ert: 'refresh 2', eatExpiry: inSeconds(3600), ertExpiry: inSeconds(7200) };
    service.answer = ({ name }) => (name === 'POST identities' ? [201, { tokens: fresh }] : [200, {}]);
    // The calls start together, before any refresh can have ended, so they have to share one.
    await Promise.all([call(), call(), call()]);

    // Four requests in all: one refresh, then the three calls that waited for it.
    const [refresh, ...calls] = service.calls;
    // The transaction id in the body has to equal the one in the header of the same request.
    expect(refresh.body).toEqual({
      type: 'REFRESH',
      tokenDomain: 'EUA',
      refreshToken: 'refresh',
      device: {
        deviceDetails: expect.objectContaining({ deviceName: 'Test phone', osName: null }),
        transactionId: refresh.headers['x-vl-transaction-id'],
      },
    });
    // The refresh goes out without the old bearer token.
    expect(refresh.headers.authorization).toBeUndefined();
    expect(calls.map(({ name, headers }) => [name, headers.authorization])).toEqual(
      Array(3).fill(['GET policies', 'Bearer new']),
    );
    // The answer had no id token, so the held one stays beside the new values.
    expect(await stored()).toMatchObject({ accessToken: 'new', refreshToken: 'refresh 2', idToken: 'id' });
  });

  // The last column lists the authorization header of each request. In the third row the undefined
  // one is the failed refresh, after which the call still goes out with the old token.
  test.each([
    ['in time', { eatExpiry: inSeconds(90) }, ['Bearer old']],
    ['due, but nothing to refresh it with', { refreshToken: undefined }, ['Bearer old']],
    ['due, and the refresh fails', {}, [undefined, 'Bearer old']],
  ])('stays when it is %s', async (_, tokens, sent) => {
    await signedIn(tokens);
    service.answer = ({ name }) => (name === 'POST identities' ? [500] : [200, {}]);
    await call();
    expect(service.calls.map(({ headers }) => headers.authorization)).toEqual(sent);
  });

  test('goes with protected calls only, and never without a customer', async () => {
    await call();
    await signedIn({ eatExpiry: inSeconds(90) });
    await call({ protected: false });
    await ApiProvider.delete({ path: 'x', headers: {} });
    // No customer, then an unprotected call, then a delete that says nothing of protection and
    // gets the token: calls are protected unless they say otherwise.
    expect(service.calls.map(({ headers }) => headers.authorization)).toEqual([undefined, undefined, 'Bearer old']);
  });
});

describe('the tokens of an answer', () => {
  test('are stored when the answer arrives, those of a refusal too; an absent one leaves the held one', async () => {
    await signedIn({ eatExpiry: inSeconds(90) });
    service.answer = () => [422, { tokens: { eat: 'new', eatExpiry: 5 } }];
    // The call rejects, yet its tokens are stored. The refresh token is absent from the answer and
    // so keeps its held value.
    await expect(call()).rejects.toThrow(MobileException);
    expect(await stored()).toMatchObject({ accessToken: 'new', eatExpiry: 5, refreshToken: 'refresh' });
  });

  test('are dropped when the customer signed out meanwhile', async () => {
    service.answer = async () => {
      // The sign-out happens after the call was sent and before its tokens arrive; storing them
      // would bring back a session that has ended.
      await tokenStore.clear();
      return [200, { tokens: { eat: 'late' } }];
    };
    await call();
    expect(tokenStore.tokens).toBeUndefined();
    expect(await stored()).toBeNull();
  });
});

test('every call names the session, the app and its version', async () => {
  // A missing body is sent as null, and the caller's own headers go along with the common ones.
  await ApiProvider.patch({ path: 'x', headers: { client_id: 'c' } });
  expect(service.calls[0]).toMatchObject({
    name: 'PATCH x',
    body: null,
    headers: {
      'x-vl-session-id': expect.any(String),
      'x-vl-app-version': '1.2.3.45',
      'user-agent': 'VostrellMobile/1.2.3.45',
      'content-type': 'application/json',
      client_id: 'c',
    },
  });
});

const refusal = { message: 'No.', developerMessage: 'Not with this number.' };
const late = new Promise<[]>(resolve => setTimeout(resolve, 300, []));
const getBytes = () => ApiProvider.getBytes({ path: 'documents/1', headers: {} });

// Columns are the case, the answer, the call to make, and the expected status and message. An
// answer without a status counts as 503. Bodies that aren't an object with messages lead to the
// general message, and a document needs exactly 200, so 206 fails too.
test.each([
  ['a refusal with its reasons', () => [422, refusal] as const, call, 422, refusal.developerMessage],
  ['an empty answer', () => [503] as const, call, 503, generalMessage],
  ['an empty object', () => [500, {}] as const, call, 500, generalMessage],
  ['a page', () => [502, '<h1>Bad gateway</h1>'] as const, call, 502, generalMessage],
  ['a list', () => [400, ['x']] as const, call, 400, generalMessage],
  ['no answer', () => [] as const, call, 503, generalMessage],
  ['a late answer', () => late, () => call({ timeout: 0.1 }), 408, generalMessage],
  ['a refused document', () => [404, refusal] as const, getBytes, 404, refusal.developerMessage],
  ['a document with another status than 200', () => [206, 'part'] as const, getBytes, 206, generalMessage],
])('%s is a failure with a status and a message', async (_, answer, send, statusCode, message) => {
  service.answer = answer;
  // The rejection becomes a value here. Should the call succeed, its result lacks the name and
  // status, and the next check fails.
  const error = await send().catch(error => error);
  expect(error).toMatchObject({ name: 'MobileException', statusCode });
  expect(messageOfError(error)).toBe(message);
});

// Callers can read fields without checking the type first: a list or a text is put under `data`,
// an empty answer gives just its status, and an object stays as it is. `postToGateway` relies on
// `data` for JSON sent as text.
test('an answer is always an object', async () => {
  for (const [answer, expected] of [
    [[204], { statusCode: 204 }],
    [[200, ['x']], { data: ['x'] }],
    [[200, 'text'], { data: 'text' }],
    [[200, { a: 1 }], { a: 1 }],
  ] as const) {
    service.answer = () => answer;
    expect(await call()).toEqual(expected);
  }
});
