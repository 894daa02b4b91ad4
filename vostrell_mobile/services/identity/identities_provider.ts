/*
 * Signs a customer in, in one step or two. The credentials go out first: status 201 completes the
 * sign-in, while a refusal may carry a provisional identity whose `pingRefreshToken` ties the
 * passcode to that attempt. The caller keeps this identity and hands it back with the device and
 * the code. Both steps post to the same path and differ in the `type` of the body.
 */
import type { Json } from '../../../base/model';
import { launchFlag } from '../../globals';
import { settings } from '../../settings';
import { ApiProvider } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';
import { respond } from '../client/service_response';
import { Device, type DeviceDetails } from './device';
import { Identity } from './identity';
import { IdentityResponse } from './identity_response';
import { OneTimePassCode } from './one_time_pass_code';
import { User } from './user';

interface SignIn {
  deviceDetails: DeviceDetails;
  deviceToken?: string;
  userName: string;
  password: string;
}

/** Signs customers in. */
export const IdentitiesProvider = {
  async grabIdentityWithCredentials({
    deviceDetails,
    deviceToken,
    userName,
    password,
  }: SignIn): Promise<IdentityResponse> {
    // No contact points are known yet, so the list is sent empty instead of null.
    const identity = new Identity({
      type: 'CREDENTIAL',
      rememberDevice: false,
      device: new Device({ deviceDetails, deviceToken }),
      user: new User({ password, userName, contactPoints: [] }),
    });
    const response = await respond(IdentityResponse, 201, post(identity.toCredentialTypeJson()));
    // Without an identity in the answer, the user and then the identity stay undefined, so a plain
    // refusal passes through.
    const user = response.identity?.user?.copyWith({ password });
    return response.copyWith({ identity: response.identity?.copyWith({ user }) });
  },

  async submitOneTimePassCode(code: string, device: Device | undefined, identity: Identity | undefined) {
    const passCode = new OneTimePassCode({
      otpType: 'MFA',
      type: 'OTP',
      user: identity?.user,
      device,
      prt: identity?.tokens?.pingRefreshToken,
      code,
    });
    const response = await respond(IdentityResponse, 201, post(passCode.toSubmitCodeJson()));
    const accepted = response.identity;
    // A refusal goes back as it came, and so does a 201 whose body lacks user, device or tokens,
    // which reads as no identity.
    if (response.statusCode !== 201 || !accepted) return response;
    const { authority, tokens, user } = accepted;
    // The answer replaces rights, tokens and user, but gives the device only its token; the print
    // stays the one that the caller passed in.
    return response.copyWith({
      identity: identity?.copyWith({
        authority,
        tokens,
        user,
        device: device?.copyWith({ deviceToken: accepted.device?.deviceToken }),
      }),
    });
  },
};

/**
 * The launch mark is added to a copy, so the body that was passed in doesn't change.
 */
const post = (body: Json) =>
  ApiProvider.post({
    path: 'identities',
    headers: HeadersProvider.getRequestHeaders(),
    body: launchFlag ? { ...body, [settings.keys.launchTest]: true } : body,
  });
