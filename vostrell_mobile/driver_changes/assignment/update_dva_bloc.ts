import { Bloc } from '../../../base/bloc';
import { generalChangeMessage, popUpMessageOf } from '../../policy_changes/failure_message';
import type { PendingChange } from '../../policy_changes/pending_change';
import type { RatePolicyChangeResponse } from '../../policy_changes/policy_change_responses';
import { MobileException, isOutcomeUnknown } from '../../services/client/exceptions';
import type { AssignedDriverVehicle } from '../../services/vehicles/vehicles_covered';
import { generalMessage } from '../../settings';
import { answerLostMessage } from '../change_steps';
import { DriverDataProvider } from '../driver_data_provider';

export class AssignDVAEvent {
  constructor(
    readonly change: PendingChange,
    readonly assignedDriverVehicles: readonly AssignedDriverVehicle[],
  ) {}
}

type UpdateDVAState = { readonly rated?: RatePolicyChangeResponse } | { readonly errorMessage: string };

/** An answer that cannot be read is a trouble of the system, and no refusal of the change. */
export const assignmentFailureMessage = (error: unknown) =>
  error instanceof MobileException ? (popUpMessageOf(error) ?? generalChangeMessage) : generalMessage;

/** Stores who drives what in a change of vehicles, which the service then rates. */
export class UpdateDVABloc extends Bloc<AssignDVAEvent, UpdateDVAState> {
  get initialState(): UpdateDVAState {
    return {};
  }

  async *mapEventToState({ change, assignedDriverVehicles }: AssignDVAEvent) {
    try {
      yield { rated: await DriverDataProvider.updateDriverVehicleAssignment(change, assignedDriverVehicles) };
    } catch (error) {
      yield { errorMessage: isOutcomeUnknown(error) ? answerLostMessage : assignmentFailureMessage(error) };
    }
  }
}
