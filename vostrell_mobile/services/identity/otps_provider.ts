import type { Json } from '../../../base/model';
import { ContactPoint } from '../accounts/contact_point';
import { ApiProvider, path } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';
import { respond } from '../client/service_response';
import { Device } from './device';
import { deviceDetails } from './device_info_provider';
import { OneTimePassCode, OneTimePassCodeResponse, OtpsResponse } from './one_time_pass_code';
import { User } from './user';

/** Sends temporary access codes, and checks the one that the customer typed. */
export const OtpsProvider = {
  /** Confirms a sign-in on a device that the service doesn't know. */
  async generateMfaPassCode({
    contactType,
    userName,
  }: {
    contactType?: string;
    userName?: string;
  }): Promise<OneTimePassCode> {
    const contactPoint = new ContactPoint({ type: contactType });
    const wanted = { otpType: 'MFA', user: new User({ userName }), contactPoint };
    return OneTimePassCode.fromJson(await request(wanted, code => code.toRequestMfaCodeJson()));
  },

  /** Confirms who registers or has forgotten the user name or password. */
  async generatePassCode({ contactType, ecn }: { contactType?: string; ecn?: string }): Promise<OneTimePassCode> {
    const contactPoint = new ContactPoint({ type: contactType });
    const wanted = { otpType: 'VERIFY', user: new User({ ecn }), contactPoint };
    return OneTimePassCode.fromJson(await request(wanted, code => code.toRequestCodeJson()));
  },

  /** Sends the code to a new number if that is known as the customer's; status 401 says that it isn't. */
  verifyPhoneNumber({ ecn, number }: { ecn?: string; number: string }): Promise<OneTimePassCodeResponse> {
    const wanted = { user: new User({ ecn }), contactPoint: new ContactPoint({ type: 'phone_number', number }) };
    return respond(
      OneTimePassCodeResponse,
      200,
      request(wanted, code => code.toVerifyPhoneNumberJson()),
    );
  },

  submitPassCode: ({ code, id }: { code: string; id: string }): Promise<OtpsResponse> =>
    respond(
      OtpsResponse,
      200,
      ApiProvider.get({ path: path`otps/${id}`, headers: HeadersProvider.getRequestHeaders(code) }),
    ),
};

/** The answered passcode keeps the device print that was sent, not the service's own. */
async function request(wanted: Partial<OneTimePassCode>, toBody: (code: OneTimePassCode) => Json): Promise<Json> {
  const device = new Device({ deviceDetails: await deviceDetails() });
  const answer = await ApiProvider.post({
    path: 'otps',
    headers: HeadersProvider.getRequestHeaders(),
    body: toBody(new OneTimePassCode({ ...wanted, device })),
  });
  return { ...answer, device: answer.device && { ...answer.device, deviceDetails: device.deviceDetails } };
}
