/** @jest-environment node */
import { setTimeout as pause } from 'node:timers/promises';
import { AxiosError, create } from 'axios';
import type { Instead } from '../../../sandbox/switches';
import { generalMessage } from '../../settings';
import { AppSettingsProvider } from '../app_settings';
import { Tokens } from '../identity/tokens';
import { sandbox } from '../test_sandbox';
import { ApiProvider, type RequestObject } from './api_provider';
import { MobileException, isOutcomeUnknown, messageOfError } from './exceptions';
import { KelvoraInterceptor, whenSessionIsOver } from './kelvora_interceptor';
import { tokenStore } from './token_store';

/**
 * Whole seconds since 1970, the unit in which the interceptor compares eatExpiry with the clock.
 */
const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;
/**
 * Protected unless a test says otherwise, since `more` is spread last.
 */
const call = (more: Partial<RequestObject> = {}) =>
  ApiProvider.get({ path: 'policies', headers: {}, protected: true, ...more });
const getBytes = () => ApiProvider.getBytes({ path: 'policies', headers: {} });
/**
 * Reads the stored copy, not the tokens in memory; null when nothing is stored.
 */
const stored = async () => JSON.parse((await AppSettingsProvider.getValue('tokens')) ?? 'null');
/**
 * With 30 seconds left the token is inside the interceptor's margin of 60, so by default a
 * protected call tries a refresh first. Tests that want none pass 90 seconds.
 */
const signedIn = (more = {}) =>
  tokenStore.replace(
    new Tokens({ accessToken: 'old', refreshToken: 'refresh', eatExpiry: inSeconds(30), idToken: 'id', ...more }),
  );
/**
 * One entry per request in the order sent, undefined for a request without a bearer token, as the
 * refresh itself is.
 */
const sentTokens = () => sandbox.calls.map(({ headers }) => headers.authorization);
/** Until the service has answered every call, and the app has had time to go on. */
async function allAnswered() {
  // A status of 0 marks a call still waiting. The check for an empty list keeps the loop from
  // ending before the first call has gone out.
  while (sandbox.calls.length === 0 || sandbox.calls.some(({ status }) => status === 0)) await pause(10);
  await pause(200);
}

jest.spyOn(console, 'log').mockImplementation(); // of refreshes that fail on purpose

// Clearing also raises the session number, so an answer left over from the test before can store
// nothing in this one.
beforeEach(async () => {
  await tokenStore.clear();
  sandbox.answer('policies', { body: {}, times: Infinity });
});

describe('the bearer token', () => {
  test('is refreshed once for calls that start together, and stored', async () => {
    await signedIn();
    const tokens = { eat: 'new', ert: 'refresh 2', eatExpiry: inSeconds(3600), ertExpiry: inSeconds(7200) };
    sandbox.answer('identities', { status: 201, body: { tokens } });
    await Promise.all([call(), call(), call()]);

    // Four requests for three calls: the first call registers its refresh under the session, and
    // the other two find that promise and wait for it.
    expect(sentTokens()).toEqual([undefined, 'Bearer new', 'Bearer new', 'Bearer new']);
    const [refresh] = sandbox.calls;
    expect(refresh.body).toEqual({
      type: 'REFRESH',
      tokenDomain: 'EUA',
      refreshToken: 'refresh',
      device: {
        deviceDetails: expect.objectContaining({ deviceName: 'Test phone', osName: null }),
        transactionId: refresh.headers['x-vl-transaction-id'],
      },
    });
    // The refresh brought no identity token. It survives because the store copies just the two
    // tokens and their expiries over the held set.
    expect(await stored()).toMatchObject({ accessToken: 'new', refreshToken: 'refresh 2', idToken: 'id' });
  });

  // The last column lists the bearer tokens sent. 90 seconds exceed the margin, so no refresh goes
  // out; without a refresh token none can be sent; a failed one shows as the leading undefined,
  // and the call still goes out with the old token.
  test.each([
    ['in time', { eatExpiry: inSeconds(90) }, ['Bearer old']],
    ['due, but there is nothing to refresh it with', { refreshToken: undefined }, ['Bearer old']],
    ['due, and the refresh fails', {}, [undefined, 'Bearer old']],
  ])('stays when it is %s', async (_, tokens, sent) => {
    await signedIn(tokens);
    await call();
    expect(sentTokens()).toEqual(sent);
  });

  test('goes neither with a call of the customer before, nor does it wait for their refresh', async () => {
    // Slow enough that the refresh is still under way when the customer changes.
    sandbox.answer('identities', { delay: 200 });
    await signedIn();
    const hasEnded = jest.fn();
    // Given for success and failure alike, so it would notice the call settling in either way.
    call().then(hasEnded, hasEnded);
    while (sandbox.calls.length === 0) await pause(10);
    await tokenStore.clear();
    await signedIn({ accessToken: 'of the next', refreshToken: undefined });
    await call();
    expect(sentTokens()).toEqual([undefined, 'Bearer of the next']);
    await allAnswered();
    // The refresh and the next customer's call. The first call never reaches the service: after
    // its refresh the interceptor finds that the session has moved on and throws.
    expect(sandbox.calls).toHaveLength(2);
    expect(hasEnded).not.toHaveBeenCalled();
  });

  // Signed out, there is no access token, so nothing counts as due and no header is set. The
  // document call asks for no protection, yet carries the token.
  test('goes with protected calls only, and never without a customer', async () => {
    await call();
    await signedIn({ eatExpiry: inSeconds(90) });
    await call({ protected: false });
    await getBytes();
    expect(sentTokens()).toEqual([undefined, undefined, 'Bearer old']);
  });
});

/**
 * Already expired, whereas the default of signedIn is merely due for a refresh.
 */
const runOut = { eatExpiry: inSeconds(-1) };
const refused = { status: 401 };

// The columns are the tokens, the answer to the refresh, the answer to the call and how often the
// session ends. It ends only if the refresh was refused or impossible, the call got a 401 and the
// access token has run out. A lost answer or an outage is no refusal, so those rows expect 0.
test.each<[string, object, Instead, Instead, number]>([
  ['neither token is good any more', runOut, refused, refused, 1],
  ['there is nothing to refresh it with', { ...runOut, refreshToken: undefined }, {}, refused, 1],
  ['the access token has not run out', {}, refused, refused, 0],
  ['the service still takes the access token', runOut, refused, { body: {} }, 0],
  ['the answer to the refresh was lost', runOut, { drop: true }, refused, 0],
  ['the refresh met an outage', runOut, { status: 503 }, refused, 0],
])('when %s, the session is over or goes on', async (_, tokens, toRefresh, toCall, ends) => {
  const end = jest.fn();
  whenSessionIsOver(end);
  await signedIn(tokens);
  sandbox.answer('identities', toRefresh);
  sandbox.answer('policies', toCall);
  // Most rows make the call fail on purpose; what counts is whether the session was ended.
  await call().catch(() => {});
  expect(end).toHaveBeenCalledTimes(ends);
});

test('a refresh that nobody answers holds a call up for half a minute', async () => {
  await signedIn();
  jest.useFakeTimers();
  // Its own timeout is 180 seconds, so the call can be through after 30 only if the refresh brings
  // a shorter one.
  const client = create({
    timeout: 180_000,
    adapter: config =>
      new Promise((answer, fail) => {
        // The refresh is posted without the customer flag, which tells the two requests apart
        // here: the call is answered at once, the refresh fails when its timeout is up.
        if (config.customer) answer({ status: 200, statusText: '', data: '', headers: {}, config });
        else setTimeout(() => fail(new AxiosError('late', 'ETIMEDOUT', config)), config.timeout);
      }),
  });
  new KelvoraInterceptor(client).install();
  const answered = jest.fn();
  // The session has to be passed by hand, or the interceptor would take the call for one of an
  // earlier customer and throw a 401.
  void client.get('policies', { customer: true, session: tokenStore.session }).then(answered);
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  expect(answered).toHaveBeenCalled();
});

describe('the tokens of an answer', () => {
  test('are stored when the answer arrives, those of a refusal too; an absent one leaves the held one', async () => {
    await signedIn({ eatExpiry: inSeconds(90) });
    // A refusal takes the interceptor's error path, which keeps tokens as well. No refresh token
    // is in the answer, so the held one must remain.
    sandbox.answer('policies', { status: 422, body: { tokens: { eat: 'new', eatExpiry: 5 } } });
    await expect(call()).rejects.toThrow(MobileException);
    expect(await stored()).toMatchObject({ accessToken: 'new', eatExpiry: 5, refreshToken: 'refresh' });
  });

  test('do not spoil the answer when they cannot be read', async () => {
    // A number stands where a text belongs. The error is caught and reported while the tokens are
    // kept, so the answer still gets through and the store stays as it was.
    sandbox.answer('policies', { body: { tokens: { eat: 5 }, data: [] } });
    expect(await call()).toMatchObject({ data: [] });
    expect(tokenStore.tokens).toBeUndefined();
  });

  test('are dropped when the customer has signed out meanwhile', async () => {
    // The delay lets the sign-out overtake the answer, whose session is then one behind the
    // store's.
    sandbox.answer('policies', { body: { tokens: { eat: 'late' } }, delay: 50 });
    const hasEnded = jest.fn();
    call({ protected: false }).then(hasEnded, hasEnded);
    await tokenStore.clear();
    await allAnswered();
    expect(hasEnded).not.toHaveBeenCalled();
    expect([tokenStore.tokens, await stored()]).toEqual([undefined, null]);
  });
});

test('every call names the session, the app and its version, and forbids caches', async () => {
  // No content type is given, so the interceptor's default shows; the caller's own client_id has
  // to survive.
  await call({ headers: { client_id: 'c' } });
  expect(sandbox.calls[0].headers).toMatchObject({
    'x-vl-session-id': expect.any(String),
    'x-vl-app-version': '1.2.3.45',
    'user-agent': 'VostrellMobile/1.2.3.45',
    'content-type': 'application/json',
    'cache-control': 'no-store',
    client_id: 'c',
  });
});

const refusal = { message: 'No.', developerMessage: 'Not with this number.' };

// The columns are the answer, the way to call, the expected status and the message shown. A status
// inside the body replaces the 200 around it, a web page with status 200 counts as a lost answer
// with 503, and a body without usable reasons gives the general message.
test.each<[string, Instead, () => Promise<unknown>, number, string]>([
  ['a refusal with its reasons', { status: 422, body: refusal }, call, 422, refusal.developerMessage],
  ['a refusal inside a 200', { body: { statusCode: 422, ...refusal } }, call, 422, refusal.developerMessage],
  ['an empty answer', { status: 503 }, call, 503, generalMessage],
  ['an empty object', { status: 500, body: {} }, call, 500, generalMessage],
  ['half an answer', { status: 500, body: 'broken' }, call, 500, generalMessage],
  ['a page', { status: 502, body: 'html' }, call, 502, generalMessage],
  ['the page of a Wi-Fi that wants a log-in', { body: 'html' }, call, 503, generalMessage],
  ['a list', { status: 400, body: ['x'] }, call, 400, generalMessage],
  ['no answer', { drop: true }, call, 503, generalMessage],
  ['a late answer', { delay: 300 }, () => call({ timeout: 0.1 }), 408, generalMessage],
  ['a refused document', { status: 404, body: refusal }, getBytes, 404, refusal.developerMessage],
  ['a part of a document', { status: 206, body: 'html' }, getBytes, 206, generalMessage],
])('%s is a failure with a status and a message', async (_, instead, send, statusCode, message) => {
  sandbox.answer('policies', instead);
  // Turns the failure into a value. A call that succeeds by mistake fails the next check, as its
  // answer is no MobileException.
  const error = await send().catch(error => error);
  expect(error).toMatchObject({ name: 'MobileException', statusCode });
  expect(messageOfError(error)).toBe(message);
});

// Statuses 502 and 504 leave open whether the service acted, while 500 and 503 count as not done.
// With 'content', an empty body, an empty object or a list is not enough. With 'anyCompletion',
// unreadable JSON and even a status of 400 inside a 200 pass as done, but a web page does not.
test.each<[Instead, Partial<RequestObject>, string]>([
  [{ drop: true }, {}, 'unknown'],
  [{ delay: 300 }, { timeout: 0.1 }, 'unknown'],
  [{ status: 502, body: 'html' }, {}, 'unknown'],
  [{ status: 504, body: refusal }, {}, 'unknown'],
  [{ body: 'broken' }, {}, 'unknown'],
  [{ body: 'html' }, { expects: 'anyCompletion' }, 'unknown'],
  [{ body: 'empty' }, { expects: 'content' }, 'unknown'],
  [{ body: {} }, { expects: 'content' }, 'unknown'],
  [{ body: ['x'] }, { expects: 'content' }, 'unknown'],
  [{ body: 'broken' }, { expects: 'anyCompletion' }, 'done'],
  [{ body: 'empty' }, {}, 'done'],
  [{ status: 422, body: refusal }, {}, 'not done'],
  [{ status: 500, body: 'broken' }, {}, 'not done'],
  [{ status: 503 }, {}, 'not done'],
  [{ body: { statusCode: 400 } }, { expects: 'content' }, 'not done'],
  [{ body: { statusCode: 504 } }, {}, 'unknown'],
  [{ body: { statusCode: 400 } }, { expects: 'anyCompletion' }, 'done'],
])('after %j a call with %j is %s', async (instead, request, expected) => {
  sandbox.answer('policies', instead);
  const outcome = await call(request).then(
    () => 'done',
    error => (isOutcomeUnknown(error) ? 'unknown' : 'not done'),
  );
  expect(outcome).toBe(expected);
});

// Callers can rely on an object: an empty answer turns into its status, a list goes under `data`,
// and an object stays as it is.
test.each([
  [{ status: 204 }, { statusCode: 204 }],
  [{ body: ['x'] }, { data: ['x'] }],
  [{ body: { a: 1 } }, { a: 1 }],
])('an answer with %j is an object', async (instead, expected) => {
  sandbox.answer('policies', instead);
  expect(await call()).toEqual(expected);
});

// The check for web pages has to look at the empty body before the content type, or this 204 would
// be thrown as a lost answer.
test('an empty answer is no web page, whatever type a gateway gives it', async () => {
  const headers = { 'content-type': 'text/html' };
  const client = create({ adapter: async config => ({ status: 204, statusText: '', data: '', headers, config }) });
  new KelvoraInterceptor(client).install();
  expect((await client.put('email')).status).toBe(204);
});
