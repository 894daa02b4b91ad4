import { Model, local, or } from '../../base/model';
import { AutoClaimData } from './models/auto_claim_data';
import { AutoClaimFnolResponse } from './models/auto_claim_fnol_response';
import type { Booking } from './repair_services/models/booking';
import type { EstimatesRepairsData, RentalCarOfferingData } from './repair_services/models/choices';

/** The claim in progress. Every state carries all of it; before the first notice it is empty. */
export class AutoClaimState extends Model({
  autoClaimFnol: or(local<AutoClaimFnolResponse>(), new AutoClaimFnolResponse({})),
  autoClaimData: or(local<AutoClaimData>(), new AutoClaimData({})),
  /** Once the summary has been reached, the pages lead back to it. */
  isFromSummary: or(local<boolean>(), false),
  estimatesRepairsData: local<EstimatesRepairsData>(),
  rentalCarOfferingData: local<RentalCarOfferingData>(),
  /** Absent as long as no list of services was sent. */
  booking: local<Booking>(),
  /** The answer to a submission was lost. A later one that is refused does not settle it. */
  mayBeSubmitted: or(local<boolean>(), false),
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
