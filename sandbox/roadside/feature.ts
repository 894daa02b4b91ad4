/*
 * Takes roadside requests from signed-in customers and keeps the accepted bodies in the sandbox's
 * state, so a reset empties them.
 */
import { type Feature, family, Refusal, signedIn } from '../calls/service';
import { policyOf } from '../policy_details/auto_policy';
import { samples } from './samples';

export class RoadsideRequests {
  readonly accepted: Record<string, any>[] = [];
}

const calls = family().post('/claim-services/roadside', signedIn, c => {
  const { body, customer, state } = c.var;
  const { disablementLocation, serviceDetails, requestor, profile } = body ?? {};
  if (!disablementLocation?.address?.zip || !serviceDetails?.disablementReason || !requestor?.callbackNumber) {
    throw new Refusal(400, 'A request needs a place, a reason and a number to call.');
  }
  // Comes before the push, so a throw here records nothing and uses no number. The first accepted
  // request gets RSA-1001.
  policyOf(customer, profile?.insurancePolicyNumber);
  const { accepted } = state.of(RoadsideRequests);
  accepted.push(body);
  return c.json({ rsaRequestId: `RSA-${1000 + accepted.length}` });
});

export const roadside: Feature = { calls: [calls], samples };
