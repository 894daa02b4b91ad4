import { type Feature, family, Refusal, signedIn } from '../calls/service';
import { insuredBy } from '../claims/calls';
import { ClaimRecords } from '../claims/claim_records';
import { policyDetail } from './auto_claims';
import { autoClaimSamples } from './samples';

/** Claims of every type are opened, saved and submitted by the same calls; this one reads one with its policy. */
const claimWithPolicy = family().get('/customers/:ecn/claims/:claimNumber', signedIn, c => {
  const { customer, state } = c.var;
  const claim = state.of(ClaimRecords).find(customer.ecn, c.req.param('claimNumber'));
  if (!claim) throw new Refusal(404, 'We could not find this claim.');
  return c.json({ ...claim, policy: policyDetail(insuredBy(customer, claim.policyNumber).policy) });
});

export const autoClaim: Feature = { calls: [claimWithPolicy], samples: autoClaimSamples };
