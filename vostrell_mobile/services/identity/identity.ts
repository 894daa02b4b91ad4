import { Model, flag, local, object, only, text } from '../../../base/model';
import type { BiometricKind } from '../../../platform/phone/biometrics';
import { Authority } from './authority';
import { Device } from './device';
import { Tokens } from './tokens';
import { User } from './user';

/** Who signs in or is signed in, with the device, the tokens and the rights. */
export class Identity extends Model({
  type: text,
  tokenDomain: text,
  otpType: text,
  prt: text,
  code: text,
  rememberDevice: flag,
  device: object(() => Device),
  tokens: object(() => Tokens),
  user: object(() => User),
  authority: object(() => Authority),
  bioAuthEnabled: local<boolean>(),
  bioAuthRegistered: local<boolean>(),
  listOfBiometric: local<readonly BiometricKind[]>(),
}) {
  /** The body of a sign-in with user name and password. */
  toCredentialTypeJson() {
    const shared = only(this.toJson(), 'type', 'otpType', 'prt', 'code', 'rememberDevice', 'user', 'device');
    return { ...shared, ecn: this.user?.ecn ?? null };
  }
}
