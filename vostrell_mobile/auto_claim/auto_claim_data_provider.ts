import { claimCall } from '../claims/claims_data_provider';
import type { ClaimFnolRequest } from '../claims/models/claim_fnol_request';
import { ApiProvider, path } from '../services/client/api_provider';
import { signedInCustomer } from '../services/signed_in_customer';
import { AutoClaimData } from './models/auto_claim_data';
import { AutoClaimFnolResponse } from './models/auto_claim_fnol_response';

/** The calls that file one auto claim of the signed-in customer. A refused call is an error. */
export class AutoClaimDataProvider {
  #lastPut: Promise<unknown> = Promise.resolve();

  async createAutoClaimFnol(request: ClaimFnolRequest): Promise<AutoClaimFnolResponse> {
    const call = claimCall(path`customers/${signedInCustomer().ecn}/claims`, request.toJson());
    return AutoClaimFnolResponse.fromJson(await ApiProvider.post(call));
  }

  saveAutoClaim = (claim: AutoClaimData) => this.#put(claim, 'SAVE');
  submitAutoClaim = (claim: AutoClaimData) => this.#put(claim, 'SUBMIT');

  /** Each waits until those before it have ended: a slow save must not overwrite a later one, or the submission. */
  #put(claim: AutoClaimData, status: 'SAVE' | 'SUBMIT'): Promise<AutoClaimData> {
    const address = path`customers/${signedInCustomer().ecn}/claims/${claim.claimNumber}`;
    const answer = this.#lastPut.then(async () => {
      const body = await ApiProvider.put(claimCall(address, claim.toRequest(status)));
      if ('data' in body) throw new TypeError('expected the claim, got a text or a list');
      return AutoClaimData.fromJson(body);
    });
    this.#lastPut = answer.catch(() => {});
    return answer;
  }
}
