/*
 * Sends property claims to the service: a loss notice by POST, a claim that has a number by PUT to
 * that number. Both calls read the service's answer through `claimIn`, so the caller gets a new
 * `PropertyClaim` rather than the one it passed in.
 */
import type { Json } from '../../../base/model';
import { ApiProvider, path } from '../../services/client/api_provider';
import { claimCall } from '../claims_data_provider';
import { PropertyClaim, type PropertyClaimLossNotice } from './property_claim';

export const PropertyClaimsDataProvider = {
  createPropertyClaim: async (notice: PropertyClaimLossNotice, ecn?: string) => {
    const call = claimCall(path`customers/${ecn}/claims`, notice.toJson());
    return claimIn(await ApiProvider.post({ ...call, expects: 'content' }));
  },

  updatePropertyClaim: async (claim: PropertyClaim, ecn?: string) => {
    const call = claimCall(path`customers/${ecn}/claims/${claim.claimNumber}`, claim.toJson());
    return claimIn(await ApiProvider.put({ ...call, expects: 'content' }));
  },
};

/** The answer replaces the claim that the app holds, and later saves go to its number. */
function claimIn(answer: Json): PropertyClaim {
  const claim = PropertyClaim.fromJson(answer);
  // Without a number the next update would have no claim to address, so the call rejects here.
  if (!claim.claimNumber) throw new TypeError('The answer holds no claim');
  return claim;
}
