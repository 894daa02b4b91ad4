import { Model, at, number, text } from '../../../base/model';

/** The token set, under the names that the service gives them. */
export class Tokens extends Model({
  pingRefreshToken: at('prt', text),
  refreshToken: at('ert', text),
  accessToken: at('eat', text),
  idToken: at('idt', text),
  /** Seconds since the epoch, as is `ertExpiry`. */
  eatExpiry: number,
  ertExpiry: number,
}) {
  /** The form in which the device stores the set. */
  toJson() {
    const { pingRefreshToken = null, refreshToken = null, accessToken = null, idToken = null } = this;
    const { eatExpiry = null, ertExpiry = null } = this;
    return { pingRefreshToken, refreshToken, accessToken, idToken, eatExpiry, ertExpiry };
  }
}
