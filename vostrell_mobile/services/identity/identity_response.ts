import type { Class, Field } from '../../../base/model';
import type { MobileException } from '../client/exceptions';
import { ServiceResponse } from '../client/service_response';
import { Identity } from './identity';

/** The identity stands flat in the body; it counts only when user, device and tokens are all there. */
const identity: Field<Identity | undefined> = {
  read(_, { user, device, tokens, authority }) {
    return user && device && tokens ? Identity.fromJson({ user, device, tokens, authority }) : undefined;
  },
  write: value => value?.toJson() ?? null,
};

export class IdentityResponse extends ServiceResponse({ identity }) {
  /** A refusal can carry an identity too: the one that a passcode has to confirm. */
  static fromException<T>(this: Class<T>, { statusCode, messages, body }: MobileException): T {
    return new this({ statusCode, ...messages, identity: identity.read(undefined, body) });
  }
}
