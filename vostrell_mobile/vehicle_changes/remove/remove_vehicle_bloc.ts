/*
 * Holds the state of one removal and carries it out on a single event. `RateRemoval` first has the
 * base class open a fresh change and mark it as used, then asks the provider to delete the vehicle
 * from it. Success puts the answer beside the change in the state; an error becomes a `Failure`
 * with a message to show.
 */
import { Failure } from '../../../base/bloc';
import { stepFailureMessage } from '../../policy_changes/failure_message';
import { EffectiveDateUtility } from '../../services/policies/effective_date';
import type { VehicleToChange } from '../start_change';
import { VehicleChangeBloc, type VehicleChangeState } from '../vehicle_change_bloc';
import { type RemoveVehicleResponse, VehicleChangesProvider } from '../vehicle_changes_provider';

export class RateRemoval {
  readonly kind = 'RateRemoval';
}

/**
 * `removal` is absent until a call has succeeded.
 */
interface RemoveVehicleState extends VehicleChangeState {
  readonly removal?: RemoveVehicleResponse;
}

/** Opens a change and takes the vehicle out of it. */
export class RemoveVehicleBloc extends VehicleChangeBloc<RateRemoval, RemoveVehicleState, VehicleToChange> {
  get initialState(): RemoveVehicleState {
    return { change: this.unopened };
  }

  async *mapEventToState(): AsyncGenerator<RemoveVehicleState | Failure> {
    const { details, vehicle } = this.start;
    // On false the opening has already yielded its own `Failure`, so there is nothing left to
    // tell.
    if (!(yield* this.openChangeForOneCall(EffectiveDateUtility.getEffectiveDate(details)))) return;
    // Must be read after the opening, which replaces the state; before it, a first attempt would
    // have no `policyChangeId`.
    const { change } = this.state;
    try {
      const leaving = { vehicleId: vehicle.vehicleId, state: this.policyState };
      yield { change, removal: await VehicleChangesProvider.removeVehicleById(change.policyChangeId, leaving) };
    } catch (error) {
      // The change stays marked as used, so another attempt deletes it and opens a new one.
      yield new Failure(stepFailureMessage(error), error);
    }
  }
}
