import { Model, flag, object, or, text } from '../../../base/model';
import { ContactPoint } from '../accounts/contact_point';
import { Device } from './device';
import { User } from './user';

/** One exchange of a passcode: asked for, sent to a contact point, typed, submitted. */
export class OneTimePassCode extends Model({
  otpType: text,
  user: object(() => User),
  contactPoint: object(() => ContactPoint),
  device: object(() => Device),
  requested: text,
  expires: text,
  type: text,
  code: text,
  prt: text,
  rememberDevice: or(flag, true),
  id: text,
}) {
  /** Confirms a sign-in. */
  toSubmitCodeJson() {
    const { type, prt, otpType, code, rememberDevice, device } = this.toJson();
    return { type, prt, otpType, code, rememberDevice, user: { userName: this.user?.userName ?? null }, device };
  }
}
