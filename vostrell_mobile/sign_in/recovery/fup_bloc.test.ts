/*
 * Drives the recovery bloc through its events with the HTTP methods of `ApiProvider` mocked, then
 * checks the resulting states, the request bodies and the credentials kept on the device. The
 * setup walks a new bloc through a requested and an accepted code, so each test starts with a
 * confirmed customer and an old stored password. A test then queues answers for the calls it
 * expects: `put` changes the credentials, `patch` records the agreement, `get` reads the account.
 */
import { Failure } from '../../../base/bloc';
import { outcomeOf } from '../../../base/testing/outcome_of';
import { stateAfter } from '../../../base/testing/state_after';
import { AppSettingsProvider } from '../../services/app_settings';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { FupBloc, RequestFupCode, SubmitFupCode, UpdateCredentials } from './fup_bloc';

/**
 * Matched by position: the names on the left must keep the order of the list on the right.
 */
const [post, get, put, patch] = (['post', 'get', 'put', 'patch'] as const).map(method =>
  jest.spyOn(ApiProvider, method),
);
const { getValue, saveValue } = AppSettingsProvider;

/**
 * Reads `recovery` when called, by which time `beforeEach` has assigned it.
 */
const after = (event: Parameters<FupBloc['add']>[0]) => outcomeOf(recovery, event);

let recovery: FupBloc;
beforeEach(async () => {
  // Also drops queued answers that a test did not use up, which would otherwise be served to the
  // next one.
  [post, get, put, patch].forEach(call => call.mockReset());
  recovery = new FupBloc();
  // Keeps the failures that tests provoke on purpose from reaching the real handler.
  jest.spyOn(recovery as any, 'onError').mockImplementation(() => {});
  post.mockResolvedValueOnce({ user: {}, device: {}, id: 'p1' });
  await after(
    new RequestFupCode('email_address', {
      type: 'fup',
      contactPoints: [],
      ecn: 'e1',
      guid: 'g1',
      userName: 'jamesmiller1',
    }),
  );
  // `k1` takes the place of `p1` as the passcode's `id`, which is why the reset is later expected
  // to send `k1`.
  get.mockResolvedValueOnce({ key: 'k1' });
  await after(new SubmitFupCode('123456'));
  // Capitalised differently from the held `jamesmiller1`; the stored pair is expected to be
  // updated all the same.
  await saveValue('bioAuthDataUsername', 'JamesMiller1');
  await saveValue('bioAuthDataPassword', 'old');
});

test('an answer without a code leaves the recovery open for another try', async () => {
  // A 200 without a passcode in it has to end as a failure.
  post.mockResolvedValueOnce({ statusCode: 200 });
  const request = new RequestFupCode('email_address', { type: 'fup', contactPoints: [], ecn: 'e1' });
  expect(await after(request)).toBeInstanceOf(Failure);
});

const changed = { user: { firstName: 'James' }, tokens: { eat: 'access', idt: 'identity' } };

test('the new credentials sign in, with the contact data on file', async () => {
  put.mockResolvedValueOnce(changed);
  patch.mockResolvedValueOnce({});
  // No email here, so a single contact point is expected, built from the phone number; `pin` turns
  // up as `accountPin`.
  get.mockResolvedValueOnce({ phoneNumber: '217-555-0111', pin: '123456' });
  const { identity } = await after(new UpdateCredentials('Meadow42!', true, 'jimmymiller'));
  expect(identity).toMatchObject({
    tokens: { accessToken: 'access' },
    user: {
      guid: 'g1',
      firstName: 'James',
      userName: 'jimmymiller',
      password: 'Meadow42!',
      accountPin: '123456',
      contactPoints: [{ type: 'phone_number', number: '217-555-0111' }],
    },
  });
  expect(put.mock.lastCall?.[0].body).toMatchObject({
    type: 'RESET',
    verificationKey: 'k1',
    newUsername: 'jimmymiller',
  });
  expect(patch.mock.lastCall?.[0].body).toMatchObject({ esaVersion: '2.0' });
  expect([await getValue('bioAuthDataUsername'), await getValue('bioAuthDataPassword')]).toEqual([
    'jimmymiller',
    'Meadow42!',
  ]);
});

test('the account is read only when the agreement is on record', async () => {
  // Forgets the `get` made during setup, which would break the last expectation.
  get.mockClear();
  put.mockResolvedValueOnce(changed);
  // Never settles, so the bloc stays waiting at the agreement and yields no state. A `get` seen
  // now would mean that it did not wait.
  patch.mockReturnValueOnce(new Promise(() => {}));
  await stateAfter(recovery, new UpdateCredentials('Meadow42!', true));
  expect(patch).toHaveBeenCalled();
  expect(get).not.toHaveBeenCalled();
});

test('once the credentials are changed, no later failure takes that back', async () => {
  put.mockResolvedValueOnce(changed);
  patch.mockRejectedValueOnce(new MobileException(500, {}));
  get.mockRejectedValueOnce(new MobileException(500, {}));
  const state = await after(new UpdateCredentials('Meadow42!', true));
  expect(state.identity.user).toMatchObject({ userName: 'jamesmiller1', password: 'Meadow42!' });
  // Without a new name the request carries null, and the identity keeps `jamesmiller1`.
  expect(put.mock.lastCall?.[0].body).toMatchObject({ newUsername: null });
});

test('a refused change says why, and nothing else is called or kept', async () => {
  get.mockClear();
  put.mockRejectedValueOnce(new MobileException(400, { message: 'You had this password before.' }));
  const state = await after(new UpdateCredentials('Meadow42!', true));
  expect(state).toBeInstanceOf(Failure);
  expect(state.message).toBe('You had this password before.');
  expect([get, patch].map(call => call.mock.calls)).toEqual([[], []]);
  expect(await getValue('bioAuthDataPassword')).toBe('old');
});

test('a change whose answer is lost, or cannot be read, is not called a failure', async () => {
  put.mockRejectedValueOnce(new MobileException(504, {}));
  const mayHaveGoneThrough = { message: expect.stringContaining('may have gone through') };
  expect(await after(new UpdateCredentials('Meadow42!', true))).toMatchObject(mayHaveGoneThrough);
  // A number where the user name belongs makes the answer unreadable although the call succeeded.
  put.mockResolvedValueOnce({ username: 7 });
  expect(await after(new UpdateCredentials('Meadow42!', true))).toMatchObject(mayHaveGoneThrough);
});
