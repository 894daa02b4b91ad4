import { Failure } from '../../../base/bloc';
import type { OneTimePassCode } from '../../services/identity/one_time_pass_code';
import { OtpsProvider } from '../../services/identity/otps_provider';
import { generalMessage } from '../../settings';
import { failureOf } from '../refusal';

/**
 * Exchanges the typed code for the key that the account calls have to show. The accepted passcode carries the key as
 * its `id`.
 */
export async function checkPasscode(
  sent: OneTimePassCode | undefined,
  code: string,
): Promise<OneTimePassCode | Failure> {
  if (!sent?.id) return failureOf({ statusCode: 400 }); // no code can be right: a new one has to be asked for
  const answer = await OtpsProvider.submitPassCode({ code, id: sent.id });
  if (answer.statusCode !== 200) return failureOf(answer);
  return answer.key === '' ? new Failure(generalMessage) : sent.copyWith({ id: answer.key });
}
