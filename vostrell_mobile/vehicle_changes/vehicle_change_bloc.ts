import { Bloc, Failure } from '../../base/bloc';
import type { DriversAndVehicles } from '../policy_changes/drivers_and_vehicles';
import { stepFailureMessage } from '../policy_changes/failure_message';
import type { PendingChange } from '../policy_changes/pending_change';
import { PolicyChangesProvider } from '../policy_changes/policy_changes_provider';
import { notDone } from '../services/client/exceptions';
import type { VehicleChangeToAssign } from './assignment/change_to_assign';
import type { PolicyToChange } from './start_change';

interface OpenChange extends PendingChange {
  /** The day that was asked for, and the one that the service answered. */
  requestedDate?: string;
  effectiveDate?: string;
  /** A vehicle was sent into it or taken out of it, whatever the answer was. */
  isUsed?: boolean;
}

export interface VehicleChangeState {
  readonly change: OpenChange;
}

/**
 * What the holders of all changes of a vehicle share. Each is made with the first page of its flow and ends with it,
 * so that no flow finds what an earlier one left.
 */
export abstract class VehicleChangeBloc<
  Event,
  State extends VehicleChangeState,
  Start extends PolicyToChange = PolicyToChange,
> extends Bloc<Event, State> {
  constructor(readonly start: Start) {
    super();
  }

  get policyState(): string | undefined {
    return this.start.details.policySummary?.policyAddress?.state;
  }

  /** What the assignment of drivers needs of this change. */
  toAssign(flowName: VehicleChangeToAssign['flowName'], lists: DriversAndVehicles): VehicleChangeToAssign {
    const { policyNumber, policyChangeId, isFromPolicyScroll = false } = this.state.change;
    const { policyState, start } = this;
    return {
      flowName,
      policyNumber,
      policyChangeId,
      policyState,
      isFromPolicyScroll,
      lists,
      existingVehicle: start.vehicle,
    };
  }

  protected get unopened(): OpenChange {
    const { details, isFromPolicyScroll } = this.start;
    return { policyNumber: details.policySummary?.policyNumber, isFromPolicyScroll };
  }

  /** Sees to it that one change is open, for this day and unused, and tells whether that worked; else it has given its `Failure`. */
  protected async *openChange(
    requestedDate: string | undefined,
    messageOf: (error: unknown) => string = stepFailureMessage,
  ): AsyncGenerator<State | Failure, boolean> {
    const { policyChangeId, policyNumber, isUsed } = this.state.change;
    if (policyChangeId) {
      if (!isUsed && this.state.change.requestedDate === requestedDate) return true;
      await this.orReport(PolicyChangesProvider.deletePolicyChange(policyChangeId));
    }
    try {
      if (!policyNumber || !requestedDate) throw notDone('A change needs its policy and its day');
      const created = await PolicyChangesProvider.createPolicyChange({ policyNumber, effectiveDate: requestedDate });
      yield { ...this.state, change: { ...this.unopened, ...created, requestedDate } };
      return true;
    } catch (error) {
      yield { ...this.state, change: { ...this.unopened, requestedDate } };
      yield new Failure(messageOf(error), error);
      return false;
    }
  }

  /** Opens a change for a call that it must get only once: a vehicle that is sent into it again is added again. */
  protected async *openChangeForOneCall(requestedDate: string | undefined): AsyncGenerator<State | Failure, boolean> {
    if (!(yield* this.openChange(requestedDate))) return false;
    yield { ...this.state, change: { ...this.state.change, isUsed: true } };
    return true;
  }
}
