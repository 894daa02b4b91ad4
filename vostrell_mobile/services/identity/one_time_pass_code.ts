import { Model, object, only, or, required, text } from '../../../base/model';
import { ContactPoint } from '../accounts/contact_point';
import { ServiceResponse, flat } from '../client/service_response';
import { Device } from './device';
import { User } from './user';

/** One exchange of a passcode: asked for, sent to a contact point, typed, submitted. */
export class OneTimePassCode extends Model({
  otpType: text,
  user: required(object(() => User)),
  contactPoint: object(() => ContactPoint),
  device: required(object(() => Device)),
  requested: text,
  expires: text,
  type: text,
  code: text,
  prt: text,
  id: text,
}) {
  readonly rememberDevice = true;

  /** Asks for a passcode of a given kind. */
  toRequestCodeJson() {
    return {
      ...only(this.toJson(), 'otpType', 'code'),
      user: { ecn: this.user?.ecn ?? null },
      contactPoint: { type: this.contactPoint?.type ?? null },
      device: (this.device ?? new Device({})).toPrintJson(),
    };
  }

  /** Asks for the passcode that confirms a sign-in. */
  toRequestMfaCodeJson() {
    return { ...this.toRequestCodeJson(), user: this.userNameOnly };
  }

  toVerifyPhoneNumberJson() {
    const { user, device } = this.toRequestCodeJson();
    const { type = null, number = null } = this.contactPoint ?? {};
    return { otpType: 'VERIFY', user, contactPoint: { type, number }, device };
  }

  /** Confirms a sign-in. */
  toSubmitCodeJson() {
    const { rememberDevice, userNameOnly: user } = this;
    return { ...only(this.toJson(), 'type', 'prt', 'otpType', 'code', 'device'), rememberDevice, user };
  }

  private get userNameOnly() {
    return { userName: this.user?.userName ?? null };
  }
}

export class OneTimePassCodeResponse extends ServiceResponse({ passCode: flat(() => OneTimePassCode) }) {}

/** The key is what later calls prove the accepted passcode with. */
export class OtpsResponse extends ServiceResponse({ key: or(text, '') }) {}
