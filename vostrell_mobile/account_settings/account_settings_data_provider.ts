import { type Json, Model, object, text } from '../../base/model';
import { reportError } from '../../platform/outside_services/crash_reporting';
import { Account } from '../services/accounts/account';
import type { ContactPoint } from '../services/accounts/contact_point';
import { ApiProvider, path } from '../services/client/api_provider';
import { lostAnswer } from '../services/client/exceptions';
import { HeadersProvider } from '../services/client/headers_provider';
import { Device } from '../services/identity/device';
import type { Identity } from '../services/identity/identity';
import { Tokens } from '../services/identity/tokens';
import { type Preference, PreferencesResponse } from './preferences/preferences_response';

/** What changes of the credentials; the absent one stays. */
interface NewCredentials {
  newUsername?: string;
  newPassword?: string;
}

class UpdateUsernamePasswordResponse extends Model({ username: text, tokens: object(() => Tokens) }) {}

class AccountPin extends Model({ username: text, pin: text }) {}

interface AccountAccess {
  guid?: string;
  idToken?: string;
}

const accountCall = ({ guid, idToken }: AccountAccess, suffix = '') => ({
  path: path`accounts/${guid}` + suffix,
  headers: HeadersProvider.getAccountSettingsRequestHeaders(idToken),
  protected: true,
  timeout: 60,
});

const preferencesCall = (ecn: string) => ({
  path: path`customers/${ecn}/preferences`,
  headers: HeadersProvider.getRequestHeaders(),
  protected: true,
  timeout: 60,
});

/** The service agrees with status 204 and no body, and in no other way. */
const contactUpdate = (suffix: string) => async (account: AccountAccess, contactPoint: ContactPoint) => {
  const call = { ...accountCall(account, suffix), body: contactPoint.toJson() };
  const { statusCode } = await ApiProvider.put(call);
  if (statusCode !== 204) throw lostAnswer();
};

/** A change that the service accepted counts, also where the rest of its answer cannot be read. */
function accepted<T>(model: { fromJson(json: Json): T }, answer: Json): T {
  try {
    return model.fromJson(answer);
  } catch (error) {
    reportError(error);
    return model.fromJson({});
  }
}

/** The signed-in customer's own data. A refused call is an error. */
export const AccountSettingsDataProvider = {
  /** The contact data and the PIN on file. */
  fetchAccountInfo: async (account: AccountAccess): Promise<Account> =>
    Account.fromJson(await ApiProvider.get(accountCall(account))),

  /** The current password confirms the change. */
  async updateUsernamePassword(
    { user, device }: Identity,
    password: string,
    { newUsername, newPassword }: NewCredentials,
  ): Promise<UpdateUsernamePasswordResponse> {
    const { deviceDetails, deviceToken } = device ?? {};
    const answer = await ApiProvider.put({
      path: path`accounts/${user?.guid}/credentials`,
      headers: HeadersProvider.getRequestHeaders(),
      body: {
        type: 'UPDATE',
        credentials: { username: user?.userName ?? null, password },
        newUsername: newUsername ?? null,
        newPassword: newPassword ?? null,
        device: new Device({ deviceDetails, deviceToken }).toJson(),
      },
      protected: true,
      timeout: 60,
      expects: 'anyCompletion',
    });
    return accepted<UpdateUsernamePasswordResponse>(UpdateUsernamePasswordResponse, answer);
  },

  updateEmail: contactUpdate('/notifications/email'),
  updatePhoneNumber: contactUpdate('/notifications/phone'),

  updateAccountPin: async (account: AccountAccess, pin: string): Promise<AccountPin> =>
    accepted<AccountPin>(
      AccountPin,
      await ApiProvider.patch({
        ...accountCall(account),
        body: new AccountPin({ pin }).toJson(),
        expects: 'anyCompletion',
      }),
    ),

  fetchPreferences: async (ecn: string): Promise<PreferencesResponse> =>
    PreferencesResponse.fromJson(await ApiProvider.get(preferencesCall(ecn))),

  /** The service merges them into its record. */
  async updatePreferences(ecn: string, preferences: readonly Preference[]): Promise<void> {
    const body = preferences.map(preference => preference.toJson());
    await ApiProvider.put({ ...preferencesCall(ecn), body });
  },
};
