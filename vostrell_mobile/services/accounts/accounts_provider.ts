/*
 * Sends the account requests and turns their answers into typed responses. Each method hands the
 * pending request to respond or acknowledge, together with the status that it expects on success.
 * The Account model decides which fields leave the app, with a different JSON form for
 * registration, credential reset and partial update.
 */
import { type Json, only } from '../../../base/model';
import { ApiProvider, path } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';
import { ServiceResponse, acknowledge, respond } from '../client/service_response';
import { Device, type DeviceDetails } from '../identity/device';
import { Account, AccountsResponse } from './account';

export class NotificationDeviceResponse extends ServiceResponse({}) {}

/**
 * The guid may be undefined but has to be named, so a caller cannot leave it out unnoticed;
 * updateUsernamePassword then rejects the empty case.
 */
interface CredentialChange extends Partial<Pick<Account, 'verificationKey' | 'newPassword' | 'newUsername'>> {
  guid: string | undefined;
  deviceDetails: DeviceDetails;
  type: string;
}

interface DeviceKey {
  ecn: string;
  deviceIdentifier: string;
}

export const AccountsProvider = {
  /** Status 204 says that an account has this user name. */
  checkAccountExists: (username?: string) =>
    acknowledge(
      AccountsResponse,
      204,
      ApiProvider.get({ path: 'accounts', headers: HeadersProvider.getRequestHeaders(), query: { username } }),
    ),

  /** Of the answer only what signs the customer in is read. */
  createAccount: (account: Account) => {
    const headers = HeadersProvider.getRequestHeaders();
    const answer = ApiProvider.post({ path: 'accounts', headers, body: account.toJson() });
    // A failed post passes through this step untouched, as it has no rejection handler, and
    // reaches respond as it was.
    const signIn = answer.then(body => only(body, 'guid', 'device', 'tokens', 'authority'));
    return respond(AccountsResponse, 201, signIn);
  },

  updateUsernamePassword: async ({ guid, deviceDetails, ...change }: CredentialChange) => {
    // Without this check the path would be built from a missing guid. An empty string is turned
    // down too.
    if (!guid) throw new TypeError('The credentials belong to no account');
    const device = new Device({ deviceDetails });
    // The guid and the raw device details were split off above, so the rest holds only fields that
    // Account knows.
    const body = new Account({ device, ...change }).toUpdateJson();
    const headers = HeadersProvider.getRequestHeaders();
    return respond(AccountsResponse, 200, ApiProvider.put({ path: path`accounts/${guid}/credentials`, headers, body }));
  },

  /** Also serves customers who are not signed in: then it goes out without a bearer token. */
  updateAccount: (guid: string | undefined, account: Account) =>
    respond(
      AccountsResponse,
      200,
      ApiProvider.patch({
        path: path`accounts/${guid}`,
        headers: HeadersProvider.patchRequestHeaders(),
        body: account.toUpdateCredentialsJson(guid),
      }),
    ),

  registerDevice: (key: DeviceKey, body: Json) =>
    acknowledge(NotificationDeviceResponse, 202, ApiProvider.put({ ...device(key), body, protected: true })),

  unregisterDevice: (key: DeviceKey) => acknowledge(NotificationDeviceResponse, 204, ApiProvider.delete(device(key))),
};

/**
 * Registering and unregistering share this path, so the same key removes exactly what it put
 * there. The constant may stand below its users because they read it only when called.
 */
const device = ({ ecn, deviceIdentifier }: DeviceKey) => ({
  path: path`accounts/${ecn}/notifications/push/devices/${deviceIdentifier}`,
  headers: HeadersProvider.getRequestHeaders(),
});
