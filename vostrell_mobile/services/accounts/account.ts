import { Model, object, only, text } from '../../../base/model';
import { ServiceResponse, flat } from '../client/service_response';
import { Authority } from '../identity/authority';
import { Device } from '../identity/device';
import type { OneTimePassCode } from '../identity/one_time_pass_code';
import { Tokens } from '../identity/tokens';
import { User } from '../identity/user';

/** What the account calls send and answer. */
export class Account extends Model({
  device: object(() => Device),
  /** Only the service fills these in. */
  tokens: object(() => Tokens),
  ecn: text,
  email: text,
  newPassword: text,
  newUsername: text,
  password: text,
  /** The kind of a credential change, such as "RESET". */
  type: text,
  /** Identifies the passcode that the customer confirmed. */
  verificationKey: text,
  phoneNumber: text,
  username: text,
  /** The version of the electronic service agreement that the customer accepts. */
  esaVersion: text,
  authority: object(() => Authority),
  pin: text,
  user: object(() => User),
}) {
  /** The account of a registration. */
  static fromUser(user?: User, passcode?: OneTimePassCode) {
    return new Account({
      device: passcode?.device,
      verificationKey: passcode?.id,
      ecn: user?.ecn,
      email: user?.email,
      password: user?.password,
      phoneNumber: user?.phoneNumber,
      username: user?.userName,
      pin: user?.accountPin,
    });
  }

  toJson() {
    const { tokens: _, ...body } = super.toJson();
    return body;
  }

  /** Resets the credentials. */
  toUpdateJson() {
    return {
      ...only(this.toJson(), 'type', 'verificationKey', 'newPassword', 'newUsername', 'esaVersion'),
      device: this.device?.toPrintJson() ?? null,
    };
  }

  /** Changes parts of the account. */
  toUpdateCredentialsJson(guid?: string) {
    const changes = ['esaVersion', 'device', 'type', 'verificationKey', 'newPassword', 'newUsername', 'pin', 'user'];
    return { ...only(this.toJson(), ...changes), guid: guid ?? null };
  }
}

export class AccountsResponse extends ServiceResponse({ guid: text, account: flat(() => Account) }) {}
