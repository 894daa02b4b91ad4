/** @jest-environment node */
import { pushMessaging } from '../../../platform/outside_services/push_messaging';
import { passcode } from '../../../sandbox/state/passcodes';
import { AppSettingsProvider } from '../app_settings';
import { tokenStore } from '../client/token_store';
import { DeviceDetails } from '../identity/device';
import { OtpsProvider } from '../identity/otps_provider';
import { User } from '../identity/user';
import { InquiriesProvider } from '../inquiries/inquiries_provider';
import { Inquiry } from '../inquiries/inquiry';
import { PushNotificationProvider } from '../push/push_notification_provider';
import { nulls, sandbox, sent, signIn } from '../test_sandbox';
import { Account } from './account';
import { AccountsProvider } from './accounts_provider';

/**
 * Pins only the device name; the other details may hold anything.
 */
const device = { deviceDetails: expect.objectContaining({ deviceName: 'Test phone' }) };

/**
 * Requests a passcode for the customer's phone and confirms it. The returned passcode carries the
 * confirmation key as its id, because Account.fromUser takes the verificationKey from there.
 */
async function confirmed(ecn: string) {
  const otp = await OtpsProvider.generatePassCode({ contactType: 'phone_number', ecn });
  const { key } = await OtpsProvider.submitPassCode({ code: passcode, id: otp.id! });
  return otp.copyWith({ id: key });
}

// The steps build on each other: the inquiry gives the ecn, the ecn the passcode, and the
// registration the guid that both later changes are addressed to.
test('a customer is found, registers, resets the credentials and accepts the agreement', async () => {
  const person = { type: 'PERSON', lastName: 'Hart', zipCode: '62703' };
  const found = await InquiriesProvider.retrieveInquiry(new Inquiry({ ...person, firstName: 'Amelia' }));
  expect(found).toMatchObject({ statusCode: 200, ecn: '51100201', accountStatus: undefined });
  const ecn = found.ecn!;

  const user = new User({ ecn, userName: 'ameliahart', password: 'Secret123', accountPin: '1234' });
  const otp = await confirmed(ecn);
  const { statusCode, guid, account } = await AccountsProvider.createAccount(Account.fromUser(user, otp));
  expect(statusCode).toBe(201);
  expect(account).toMatchObject({ tokens: { accessToken: expect.any(String) } });
  expect(sent()).toMatchObject({ call: 'POST accounts' });
  // Fields that nobody set travel as explicit nulls, which toEqual tells apart from absent ones.
  // The tokens are missing even as null, because Account.toJson drops them.
  expect(sent().body).toEqual({
    ecn,
    username: 'ameliahart',
    password: 'Secret123',
    pin: '1234',
    verificationKey: otp.id,
    device: { ...device, ...nulls('deviceToken transactionId sessionId channel') },
    ...nulls('email newPassword newUsername type phoneNumber esaVersion authority user'),
  });
  // The statuses read the other way round from a search for a free name: 204 means that the name
  // is taken, 404 that no account has it.
  expect(await AccountsProvider.checkAccountExists('ameliahart')).toMatchObject({ statusCode: 204 });
  expect(await AccountsProvider.checkAccountExists('ameliaheart')).toMatchObject({ statusCode: 404 });

  // With the token store emptied, the reset runs as it would for a customer who is signed out,
  // backed by a newly confirmed passcode.
  await tokenStore.clear();
  const { id: key } = await confirmed(ecn);
  const print = new DeviceDetails({ deviceName: 'Test phone' });
  const reset = await AccountsProvider.updateUsernamePassword({
    deviceDetails: print,
    guid,
    verificationKey: key,
    newPassword: 'Other123',
    newUsername: 'ameliahart2',
    type: 'RESET',
  });
  expect(reset).toMatchObject({ statusCode: 200, account: { username: 'ameliahart2' } });
  expect(sent()).toMatchObject({ call: `PUT accounts/${guid}/credentials` });
  // A reset sends six fields and nothing else. The device is reduced to its details here, without
  // the null token and session fields that the registration sends, and the guid appears in the
  // path only.
  expect(sent().body).toEqual({
    type: 'RESET',
    verificationKey: key,
    newPassword: 'Other123',
    newUsername: 'ameliahart2',
    esaVersion: null,
    device,
  });

  await tokenStore.clear();
  const accepted = await AccountsProvider.updateAccount(guid, new Account({ esaVersion: '4' }));
  expect(accepted).toMatchObject({ statusCode: 200, account: { esaVersion: '4' } });
  // Nobody is signed in at this point, so the call must go out without a bearer token.
  expect(sent().headers.authorization).toBeUndefined();
  // Unlike the reset, this body repeats the guid and includes the pin and the user. Whatever the
  // caller leaves unset is sent as null.
  const unchanged = nulls('device type verificationKey newPassword newUsername pin user');
  expect(sent().body).toEqual({ guid, esaVersion: '4', ...unchanged });
});

test('several matches are an answer that says what tells them apart', async () => {
  const person = { type: 'PERSON', firstName: 'James', lastName: 'Miller', zipCode: '62703' };
  const james = new Inquiry(person);
  const { statusCode, uniquenessCriteria } = await InquiriesProvider.retrieveInquiry(james);
  // The 409 resolves like a success instead of rejecting, so the caller can read which further
  // details to ask for.
  expect([statusCode, uniquenessCriteria]).toEqual([409, ['phoneNumber', 'email']]);

  const shared = nulls('email phoneNumber ecn uniquenessCriteria');
  await InquiriesProvider.retrieveInquiry(james.copyWith({ agreementNumber: 'AU-1', dob: '05/06/1983' }));
  // For a person the agreement number is sent as otherIdentifier and dob as dateOfBirth; the names
  // used in the app do not reach the service.
  expect(sent().body).toEqual({
    ...person,
    ...shared,
    otherIdentifier: 'AU-1',
    dateOfBirth: '05/06/1983',
    addressNumber: null,
  });
  const organization = { type: 'ORGANIZATION', taxIdentificationNumber: '36-0147721', orgName: 'Harbor Light' };
  await InquiriesProvider.retrieveInquiry(new Inquiry(organization));
  // For an organization the tax number loses its dash, from 36-0147721 to 360147721, and the
  // agreement number keeps its own name.
  expect(sent().body).toEqual({
    ...organization,
    ...shared,
    taxIdentificationNumber: '360147721',
    agreementNumber: null,
  });
});

test('a refused look-up names nobody, whatever else its body holds', async () => {
  // The refusal carries an ecn on purpose: the response must still come out without one, or a
  // caller could go on with a customer who was not found.
  sandbox.answer('inquiries', { status: 404, body: { statusCode: '404', message: 'Nobody.', ecn: '1' } });
  const refused = await InquiriesProvider.retrieveInquiry(new Inquiry({ type: 'PERSON' }));
  expect(refused).toMatchObject({ statusCode: 404, message: 'Nobody.', ecn: undefined });
});

test('new credentials are not sent without their account', async () => {
  // An empty guid counts as missing. The method is async, so the error arrives as a rejection and
  // not as a throw at the call.
  const reset = AccountsProvider.updateUsernamePassword({
    deviceDetails: new DeviceDetails({}),
    guid: '',
    type: 'RESET',
  });
  await expect(reset).rejects.toThrow(TypeError);
  // The check has to come before the request, so nothing may have been sent.
  expect(sandbox.calls).toEqual([]);
});

test('this device is registered for push messages, and a replaced token is taken off the account', async () => {
  const { user } = (await signIn()).identity!;
  const register = () => PushNotificationProvider.registerDevice(user);
  // The tokens are 90 and 84 characters long, both above the 64 that the path takes from the end.
  // This shows that the path is shortened while the body holds the whole token.
  const [old, current] = ['old'.repeat(30), 'current'.repeat(12)];
  // The first registration sees the old token, and each later one the current token.
  jest.spyOn(pushMessaging, 'getToken').mockResolvedValueOnce(old).mockResolvedValue(current);
  const path = (token: string) => `accounts/${user!.ecn}/notifications/push/devices/${token.slice(-64)}`;

  expect(await register()).toMatchObject({ statusCode: 202 });
  expect(sent()).toMatchObject({
    call: `PUT ${path(old)}`,
    body: { channelType: 'GCM', token: old, platform: 'IOS', deviceIdentifier: expect.any(String) },
  });
  expect(await PushNotificationProvider.isPushEnabled()).toBe(true);

  // Registering again must not turn the customer's choice back on, which the last isPushEnabled
  // check confirms.
  await AppSettingsProvider.saveValue('notificationStatus', 'false');
  await register();
  // The replaced token is taken off before the new one is put on. The pattern cuts everything up
  // to the version part, leaving paths in the form that the path helper builds.
  expect(sandbox.calls.slice(-2).map(({ method, path }) => `${method} ${path.replace(/.*\/v1\//, '')}`)).toEqual([
    `DELETE ${path(old)}`,
    `PUT ${path(current)}`,
  ]);
  expect(await PushNotificationProvider.isPushEnabled()).toBe(false);

  // Emptying the array in place keeps the sandbox recording into the same one. A user without an
  // ecn has no account to register under, so no call may follow.
  sandbox.calls.length = 0;
  expect(await PushNotificationProvider.registerDevice(new User({}))).toBeUndefined();
  expect(sandbox.calls).toEqual([]);
});
