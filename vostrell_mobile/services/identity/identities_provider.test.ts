/** @jest-environment node */
import { sampleCustomers } from '../../../sandbox/data/customers';
import { beginLaunch } from '../../globals';
import { settings } from '../../settings';
import { tokenStore } from '../client/token_store';
import { nulls, sandbox, signIn } from '../test_sandbox';
import { DeviceDetails } from './device';
import { IdentitiesProvider } from './identities_provider';

const { userName, password } = sampleCustomers[0];
const print = new DeviceDetails({ deviceName: 'Phone', emulator: 0 });
/**
 * Without arguments this sends the right password and no device token, which makes the phone a new
 * one to the service.
 */
const tryToSignIn = (typed = password, deviceToken?: string) =>
  IdentitiesProvider.grabIdentityWithCredentials({ deviceDetails: print, deviceToken, userName, password: typed });

test('a new device signs in with a passcode, and is known from then on', async () => {
  const challenge = await tryToSignIn();
  // The 422 still carries an identity, because its body holds user, device and tokens. The
  // password in it is the typed one, which the provider sets again after reading the answer.
  expect(challenge).toMatchObject({ statusCode: 422, identity: { user: { firstName: 'Margaret', password } } });
  // With toEqual a field without a value has to be sent as null, not left out. The `ecn` stands
  // twice, at the top of the body and within the user.
  expect(sandbox.calls[0].body).toEqual({
    type: 'CREDENTIAL',
    otpType: null,
    prt: null,
    code: null,
    rememberDevice: false,
    ecn: null,
    user: {
      userName,
      password,
      contactPoints: [],
      ...nulls('firstName lastName email ecn guid accountStatus accountPin esaCompliant phoneNumber'),
      ...nulls('maritalStatus gender dateOfBirth'),
    },
    device: {
      deviceDetails: {
        deviceName: 'Phone',
        emulator: 0,
        ...nulls('osName osVersion osId model modelId viewport languages rsaSdkKey rsaSdkVersion'),
        ...nulls('compromised timestamp'),
      },
      ...nulls('deviceToken transactionId sessionId channel'),
    },
  });

  const { statusCode, identity } = await signIn();
  expect([statusCode, identity?.device?.deviceDetails.deviceName]).toEqual([201, 'Test phone']);
  expect(tokenStore.tokens?.accessToken).toBe(identity?.tokens?.accessToken);
  // The last call submits the passcode. Its device token is still null, as the accepted passcode
  // is what brings one.
  expect(sandbox.calls.at(-1)?.body).toMatchObject({
    type: 'OTP',
    otpType: 'MFA',
    rememberDevice: true,
    user: { userName },
    device: { deviceDetails: { deviceName: 'Test phone' }, deviceToken: null },
  });
  // The token alone makes the device known: the print sent here says 'Phone', while the passcode
  // was confirmed for 'Test phone'.
  expect(await tryToSignIn(password, identity?.device?.deviceToken)).toMatchObject({
    statusCode: 201,
    identity: { user: { password } },
  });
});

test('a refused sign-in has no identity', async () => {
  const { statusCode, message, identity } = await tryToSignIn('wrong');
  expect([statusCode, message, identity]).toEqual([401, "We couldn't log you in.", undefined]);
});

test('what the app makes no use of cannot spoil a sign-in', async () => {
  // Numbers stand where the fields are texts, yet reading them gives undefined instead of an
  // error.
  const user = { ecn: '1', phoneNumber: 2175550142, accountPin: 1234 };
  const authority = { agreementAuthorities: [{ permissions: [{ name: 'VIEW' }] }] };
  // Empty objects are enough for device and tokens, since an identity only needs them to be
  // present.
  sandbox.answer('identities', { status: 201, body: { user, authority, device: {}, tokens: {} } });
  expect(await tryToSignIn()).toMatchObject({
    statusCode: 201,
    identity: { user: { ecn: '1', phoneNumber: undefined, accountPin: undefined } },
  });
});

test('a launch test says so', async () => {
  // The flag has to be set before the call, because the provider looks at it each time it builds a
  // body.
  beginLaunch({ sessionId: 's', launchFlag: true });
  await tryToSignIn();
  // The array keeps the key whole; as a plain string, a dot in it would be taken for a path.
  expect(sandbox.calls[0].body).toHaveProperty([settings.keys.launchTest], true);
});
