import { Bloc, Failure } from '../../../base/bloc';
import { stepFailureMessage } from '../../policy_changes/failure_message';
import type { PendingChange } from '../../policy_changes/pending_change';
import type { RatePolicyChangeResponse } from '../../policy_changes/policy_change_responses';
import type { AssignedDriverVehicle } from '../../services/vehicles/vehicles_covered';
import { VehicleChangesProvider } from '../vehicle_changes_provider';

export class AssignDrivers {
  constructor(
    readonly change: PendingChange,
    readonly assignments: readonly AssignedDriverVehicle[],
  ) {}
}

interface AssignmentState {
  readonly rated?: RatePolicyChangeResponse;
}

/** Stores who drives what in a change of vehicles, which the service then rates. */
export class AssignmentBloc extends Bloc<AssignDrivers, AssignmentState> {
  get initialState(): AssignmentState {
    return {};
  }

  async *mapEventToState({ change, assignments }: AssignDrivers) {
    try {
      yield { rated: await VehicleChangesProvider.assignDrivers(change.policyChangeId, assignments) };
    } catch (error) {
      yield new Failure(stepFailureMessage(error), error);
    }
  }
}
