import { Model, object, text } from '../../base/model';
import { Account } from '../services/accounts/account';
import { ApiProvider, path } from '../services/client/api_provider';
import { HeadersProvider } from '../services/client/headers_provider';
import { Device } from '../services/identity/device';
import type { Identity } from '../services/identity/identity';
import { Tokens } from '../services/identity/tokens';

/** What changes of the credentials; the absent one stays. */
interface NewCredentials {
  newUsername?: string;
  newPassword?: string;
}

class UpdateUsernamePasswordResponse extends Model({
  username: text,
  tokens: object(() => Tokens),
  device: object(() => Device),
}) {}

/** The signed-in customer's own data. A refused call is an error. */
export const AccountSettingsDataProvider = {
  /** The contact data and the PIN on file. */
  fetchAccountInfo: async (guid: string | undefined, idToken: string | undefined): Promise<Account> =>
    Account.fromJson(
      await ApiProvider.get({
        path: path`accounts/${guid}`,
        headers: HeadersProvider.getAccountSettingsRequestHeaders(idToken),
        protected: true,
        timeout: 60,
      }),
    ),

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
    });
    return UpdateUsernamePasswordResponse.fromJson(answer);
  },
};
