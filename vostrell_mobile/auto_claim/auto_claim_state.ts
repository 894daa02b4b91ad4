import { Model, local, or } from '../../base/model';
import { AutoClaimData } from './models/auto_claim_data';
import { AutoClaimFnolResponse } from './models/auto_claim_fnol_response';
import type { Booking } from './repair_services/models/booking';
import type { RentalChoice, RepairChoice } from './repair_services/models/choices';

/** The claim in progress. Every state carries all of it; before the first notice it is empty. */
export class AutoClaimState extends Model({
  autoClaimFnol: or(local<AutoClaimFnolResponse>(), new AutoClaimFnolResponse({})),
  autoClaimData: or(local<AutoClaimData>(), new AutoClaimData({})),
  /** Was sent in the background, and the service has not answered that it is saved. */
  unconfirmedSave: local<AutoClaimData>(),
  /** Once the summary has been reached, the pages lead back to it. */
  hasReachedSummary: or(local<boolean>(), false),
  repair: local<RepairChoice>(),
  rental: local<RentalChoice>(),
  /** Absent as long as no list of services was sent. */
  booking: local<Booking>(),
  /** The answer to a submission was lost. A later one that is refused does not settle it. */
  mayBeSubmitted: or(local<boolean>(), false),
}) {
  /** Unlike `copyWith`, an absent value takes the held one back, and the copy is of no subclass. */
  changed(changes: Partial<AutoClaimState>): AutoClaimState {
    return new AutoClaimState({ ...this, ...changes });
  }
}
