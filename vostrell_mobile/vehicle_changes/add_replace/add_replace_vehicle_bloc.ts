/*
 * Holds the answers about one vehicle while the customer moves through the pages, and turns events
 * into new states. The VIN page opens the change, later pages merge their answers into the
 * vehicle, and the last event sends it for rating. Opening has to come first, because the rating
 * is sent under the id of the open change. States are replaced and not altered, and a failure is
 * yielded in place of a state, so the answers outlast it.
 */
import { Failure } from '../../../base/bloc';
import { stepFailureMessage } from '../../policy_changes/failure_message';
import type { VehicleChangeResponse } from '../../policy_changes/policy_change_responses';
import { formatAddressData } from '../../services/accounts/address_text';
import type { UIDisplayAddress } from '../../services/accounts/ui_display_address';
import { generalMessage } from '../../settings';
import type { LoanOrLease } from '../questions/loan_or_lease';
import { VehicleChangeBloc, type VehicleChangeState } from '../vehicle_change_bloc';
import { VehicleChangesProvider } from '../vehicle_changes_provider';
import { NewVehicle, asCovered } from './new_vehicle';

/** Which vehicle joins the policy, and when. */
export class OpenChangeForVehicle {
  constructor(
    readonly vehicle: Pick<NewVehicle, 'vin' | 'year' | 'make' | 'model'>,
    readonly effectiveDate: string | undefined,
  ) {}
}
/** All answers of one page; one that is named without a value is taken back. */
export class SaveVehicleAnswers {
  constructor(readonly answers: Partial<NewVehicle>) {}
}
/** Also takes back the holders of an earlier answer. */
export class SaveLoanOrLease {
  constructor(readonly loanOrLease: LoanOrLease) {}
}
export class RateNewVehicle {
  /**
   * Without a member the class would be structurally empty, and TypeScript would accept nearly any
   * object as this event.
   */
  readonly kind = 'RateNewVehicle';
}
type AddReplaceVehicleEvent = OpenChangeForVehicle | SaveVehicleAnswers | SaveLoanOrLease | RateNewVehicle;

interface AddReplaceVehicleState extends VehicleChangeState {
  readonly vehicle: NewVehicle;
  readonly loanOrLease: LoanOrLease;
  /**
   * Undefined until a rating has succeeded.
   */
  readonly rated?: VehicleChangeResponse;
}

/** Gathers what the insurer asks about a vehicle that joins a policy, and has the change rated. */
export class AddReplaceVehicleBloc extends VehicleChangeBloc<AddReplaceVehicleEvent, AddReplaceVehicleState> {
  get initialState(): AddReplaceVehicleState {
    // A single garage needs no question. With several, or none, the field starts undefined.
    const garageLocation = this.garages.length === 1 ? this.garages[0] : undefined;
    const vehicle = new NewVehicle({ state: this.policyState, garageLocation });
    return { change: this.unopened, vehicle, loanOrLease: 'none' };
  }

  /** Where the vehicle may be parked: with any of the policy's, or in the place of the one that it replaces. */
  get garages(): readonly UIDisplayAddress[] {
    const { details, vehicle: replaced } = this.start;
    const places = details.vehiclesCovered
      .filter(({ vehicleId }) => !replaced || vehicleId === replaced.vehicleId)
      .flatMap(({ garageLocation }) => garageLocation ?? []);
    const texts = places.map(formatAddressData);
    // Keeps the first of each address as it reads in text: for texts A, B, A the first positions
    // are 0, 1, 0, so the third place is dropped.
    return places.filter((_, index) => texts.indexOf(texts[index]) === index);
  }

  async *mapEventToState(event: AddReplaceVehicleEvent): AsyncGenerator<AddReplaceVehicleState | Failure> {
    const { state } = this;
    if (event instanceof OpenChangeForVehicle) {
      // withAnswers reads this.state afresh, so it builds on the newly opened change; the state
      // captured above would still hold the earlier one.
      if (yield* this.openChange(event.effectiveDate)) yield this.withAnswers(event.vehicle);
    } else if (event instanceof SaveVehicleAnswers) {
      yield this.withAnswers(event.answers);
    } else if (event instanceof SaveLoanOrLease) {
      yield { ...state, loanOrLease: event.loanOrLease, vehicle: state.vehicle.without('additionalInterests') };
    } else {
      yield* this.rate();
    }
  }

  private withAnswers(answers: Partial<NewVehicle>): AddReplaceVehicleState {
    // A key given as undefined overwrites the old answer, while a key left out keeps it.
    return { ...this.state, vehicle: new NewVehicle({ ...this.state.vehicle, ...answers }) };
  }

  private async *rate(): AsyncGenerator<AddReplaceVehicleState | Failure> {
    // Passes on the day already requested, so a change that has to be opened anew keeps its date.
    // If none can be opened, no rating is sent.
    if (!(yield* this.openChangeForOneCall(this.state.change.requestedDate))) return;
    const { change, vehicle } = this.state;
    try {
      const request = { vehicle, replaceVehicleId: this.start.vehicle?.vehicleId };
      const rated = await VehicleChangesProvider.addOrReplaceVehicle(change.policyChangeId, request);
      // If the answer names no vehicle, the customer's own description stands in.
      yield { ...this.state, rated: rated.copyWith({ vehicle: rated.vehicle ?? asCovered(vehicle) }) };
    } catch (error) {
      yield new Failure(stepFailureMessage(error, generalMessage), error);
    }
  }
}
