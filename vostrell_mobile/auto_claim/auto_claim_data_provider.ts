import { type Json, Model, list, object, or, text } from '../../base/model';
import { claimCall } from '../claims/claims_data_provider';
import { ClaimAdjuster } from '../claims/models/claim';
import type { ClaimFnolRequest } from '../claims/models/claim_fnol_request';
import { ServiceOffering } from '../claims/models/service_offering';
import { ApiProvider, type RequestObject, path } from '../services/client/api_provider';
import { signedInCustomer } from '../services/signed_in_customer';
import type { AutoClaimData } from './models/auto_claim_data';
import { AutoClaimFnolResponse } from './models/auto_claim_fnol_response';

class VehicleOnRecord extends Model({ id: text, vin: text }) {}

/** What the app takes from the answer to a save, which holds the whole claim. */
export class SavedClaim extends Model({
  vehicle: object(() => VehicleOnRecord),
  serviceOfferings: or(list(object(() => ServiceOffering)), []),
  incidentId: text,
}) {}

/** The same for the submission. */
class SubmittedClaim extends Model({ claimNumber: text, adjuster: object(() => ClaimAdjuster) }) {}

/** The calls that file one auto claim of the signed-in customer. A refused call is an error. */
export class AutoClaimDataProvider {
  private lastPut: Promise<unknown> = Promise.resolve();

  async createAutoClaimFnol(request: ClaimFnolRequest): Promise<AutoClaimFnolResponse> {
    const call = claimCall(path`customers/${signedInCustomer().ecn}/claims`, request.toJson());
    return AutoClaimFnolResponse.fromJson(await ApiProvider.post(call));
  }

  saveAutoClaim = (claim: AutoClaimData, expects?: RequestObject['expects']) => this.put(claim, 'SAVE', expects);
  submitAutoClaim = async (claim: AutoClaimData) => SubmittedClaim.fromJson(await this.put(claim, 'SUBMIT', 'content'));

  /** Each waits until those before it have ended: a slow save must not overwrite a later one, or the submission. */
  private put(claim: AutoClaimData, status: 'SAVE' | 'SUBMIT', expects: RequestObject['expects']): Promise<Json> {
    const address = path`customers/${signedInCustomer().ecn}/claims/${claim.claimNumber}`;
    const answer = this.lastPut.then(() =>
      ApiProvider.put({ ...claimCall(address, claim.toRequest(status)), expects }),
    );
    this.lastPut = answer.catch(() => {});
    return answer;
  }
}
