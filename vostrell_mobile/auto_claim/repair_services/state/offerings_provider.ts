/*
 * Makes the service calls for one claim: it finds repair shops, fetches the policy and stores the
 * chosen offerings. The paths build on each other, from customer and claim to the incident, and
 * the customer is looked up anew at each call. Answers are read into models before they are
 * returned.
 */
import { type Json, list, object } from '../../../../base/model';
import { claimCall } from '../../../claims/claims_data_provider';
import type { ClaimLocation } from '../../../claims/models/claim_location';
import { Policy } from '../../../claims/models/policy';
import { ApiProvider, path } from '../../../services/client/api_provider';
import { lostAnswer } from '../../../services/client/exceptions';
import { signedInCustomer } from '../../../services/signed_in_customer';
import type { AutoClaimState } from '../../auto_claim_state';
import type { ShopType } from '../models/choices';
import { RepairShop } from '../models/repair_shop';

const claimPath = ({ autoClaimData }: AutoClaimState) =>
  path`customers/${signedInCustomer().ecn}/claims/${autoClaimData.claimNumber}`;
const incidentPath = (claim: AutoClaimState) => claimPath(claim) + path`/incidents/${claim.autoClaimData.incidentId}`;

/** Each call fails by throwing. */
export const OfferingsProvider = {
  async retrieveRepairShops(
    claim: AutoClaimState,
    type: ShopType,
    around: ClaimLocation,
  ): Promise<readonly RepairShop[]> {
    // Unknown parts become empty strings, so the query has the same keys for any place.
    const { streetAddress = '', city = '', state = '', country = '' } = around;
    const query = { streetAddress, city, state, country, type };
    const answer = await ApiProvider.get({ ...claimCall(`${incidentPath(claim)}/repair-shops`), query });
    // Without this check a bare status code would pass for a list without shops, and the customer
    // would be told that none were found.
    if (Object.keys(answer).join() === 'statusCode') throw lostAnswer(); // an empty body
    return list(object(() => RepairShop)).read(answer.data, answer) ?? [];
  },

  /** The policy behind the claim, whose coverages have the rental limits. */
  async retrievePolicy(claim: AutoClaimState): Promise<Policy | undefined> {
    const answer = await ApiProvider.get({ ...claimCall(claimPath(claim)), expects: 'content' });
    return object(() => Policy).read(answer.policy, answer);
  },

  /** The list replaces whatever was sent before. */
  async submitServiceOfferings(claim: AutoClaimState, offerings: Json[]): Promise<void> {
    // Send the full set each time; an empty list withdraws all that was booked.
    await ApiProvider.put(claimCall(`${incidentPath(claim)}/service-offerings`, offerings));
  },
};
