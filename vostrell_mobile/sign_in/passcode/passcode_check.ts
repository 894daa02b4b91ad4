import { Failure } from '../../../base/bloc';
import { isOutage, messageToShow } from '../../services/client/exceptions';
import type { OneTimePassCode } from '../../services/identity/one_time_pass_code';
import { OtpsProvider } from '../../services/identity/otps_provider';
import { generalMessage } from '../../settings';

/**
 * Exchanges the typed code for the key that the account calls have to show. The accepted passcode carries the key as
 * its `id`; without one `message` says why. An outage is a `Failure`, so that it counts as no attempt.
 */
export async function checkPasscode(
  sent: OneTimePassCode | undefined,
  code: string,
): Promise<{ accepted?: OneTimePassCode; message: string } | Failure> {
  if (!sent?.id) return { message: generalMessage };
  try {
    const { statusCode, key, message } = await OtpsProvider.submitPassCode({ code, id: sent.id });
    if (isOutage({ statusCode }) || (statusCode === 200 && key === '')) return new Failure(generalMessage);
    const accepted = statusCode === 200 ? sent.copyWith({ id: key }) : undefined;
    return { accepted, message: messageToShow({ message }) };
  } catch {
    return new Failure(generalMessage);
  }
}
