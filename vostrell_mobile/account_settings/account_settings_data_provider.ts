import { Model, object, text } from '../../base/model';
import { Account } from '../services/accounts/account';
import { ApiProvider, path } from '../services/api_provider';
import { HeadersProvider } from '../services/headers_provider';
import { Device } from '../services/identity/device';
import { Tokens } from '../services/identity/tokens';

class Credentials extends Model({ username: text, password: text }) {}

/** Changes the user name or the password; the absent one stays. */
export class UpdateUsernamePasswordRequest extends Model({
  credentials: object(() => Credentials),
  newUsername: text,
  newPassword: text,
  device: object(() => Device),
}) {
  toJson() {
    return { type: 'UPDATE', ...super.toJson() };
  }
}

export class UpdateUsernamePasswordResponse extends Model({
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

  updateUsernamePassword: async (guid: string | undefined, request: UpdateUsernamePasswordRequest) =>
    UpdateUsernamePasswordResponse.fromJson(
      await ApiProvider.put({
        path: path`accounts/${guid}/credentials`,
        headers: HeadersProvider.getRequestHeaders(),
        body: request.toJson(),
        protected: true,
        timeout: 60,
      }),
    ),
};
