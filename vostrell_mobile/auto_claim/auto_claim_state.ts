import { Model, local, or } from '../../base/model';
import type { EstimatesRepairsData, RentalCarOfferingData } from '../repair_services/models/choices';
import { AutoClaimData } from './models/auto_claim_data';
import { AutoClaimFnolResponse } from './models/auto_claim_fnol_response';

/** The claim in progress. Every state carries all of it; before the first notice it is empty. */
export class AutoClaimState extends Model({
  autoClaimFnol: or(local<AutoClaimFnolResponse>(), new AutoClaimFnolResponse({})),
  autoClaimData: or(local<AutoClaimData>(), new AutoClaimData({})),
  /** Once the summary has been reached, the pages lead back to it. */
  isFromSummary: or(local<boolean>(), false),
  estimatesRepairsData: local<EstimatesRepairsData>(),
  rentalCarOfferingData: local<RentalCarOfferingData>(),
  /** What became of the last list of services that was sent; absent as long as none was. */
  isServiceOfferingSubmitSuccess: local<boolean>(),
}) {}

export class CreateFnolSuccessfulState extends AutoClaimState {}
export class AutoClaimDataLocalCopyState extends AutoClaimState {}
export class AutoClaimDataSaveSuccessfulState extends AutoClaimState {}
export class AutoClaimSubmitSuccessfulState extends AutoClaimState {}
export class AutoClaimSubmitUnsuccessfulState extends AutoClaimState {}

/** A call that a page waited for has failed. */
export class AutoClaimRefusedState extends AutoClaimState {
  constructor(
    state: Partial<AutoClaimState>,
    readonly errorMessage: string,
  ) {
    super(state);
  }
}
export class CreateFnolUnsuccessfulState extends AutoClaimRefusedState {}
export class AutoClaimDataSaveUnsuccessfulState extends AutoClaimRefusedState {}
