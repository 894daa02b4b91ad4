import { claimCall } from '../claims/claims_data_provider';
import type { ClaimFnolRequest } from '../claims/models/claim_fnol_request';
import { ApiProvider, type RequestObject, path } from '../services/client/api_provider';
import { signedInCustomer } from '../services/signed_in_customer';
import { AutoClaimData } from './models/auto_claim_data';
import { AutoClaimFnolResponse } from './models/auto_claim_fnol_response';

/** The calls that file one auto claim of the signed-in customer. A refused call is an error. */
export class AutoClaimDataProvider {
  private lastPut: Promise<unknown> = Promise.resolve();

  async createAutoClaimFnol(request: ClaimFnolRequest): Promise<AutoClaimFnolResponse> {
    const call = claimCall(path`customers/${signedInCustomer().ecn}/claims`, request.toJson());
    return AutoClaimFnolResponse.fromJson(await ApiProvider.post(call));
  }

  saveAutoClaim = (claim: AutoClaimData, expects?: RequestObject['expects']) => this.put(claim, 'SAVE', expects);
  submitAutoClaim = (claim: AutoClaimData) => this.put(claim, 'SUBMIT', 'content');

  /** Each waits until those before it have ended: a slow save must not overwrite a later one, or the submission. */
  private put(claim: AutoClaimData, status: 'SAVE' | 'SUBMIT', expects: RequestObject['expects']) {
    const address = path`customers/${signedInCustomer().ecn}/claims/${claim.claimNumber}`;
    const answer = this.lastPut.then(async () =>
      AutoClaimData.fromJson(await ApiProvider.put({ ...claimCall(address, claim.toRequest(status)), expects })),
    );
    this.lastPut = answer.catch(() => {});
    return answer;
  }
}
