import { Failure } from '../../../base/bloc';
import { changeFailureMessage, stepFailureMessage } from '../../policy_changes/failure_message';
import { isRefusal } from '../../services/client/exceptions';
import type { PolicyChangePremium } from '../../services/policies/issue_policy_change_response';
import type { PolicyAddress } from '../../services/policies/policy_address';
import type { AdditionalInterest } from '../../services/vehicles/vehicle_trailer_covered';
import type { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import { generalMessage } from '../../settings';
import type { Customization } from '../questions/customizations';
import type { VehicleToChange } from '../start_change';
import { VehicleChangeBloc, type VehicleChangeState } from '../vehicle_change_bloc';
import { VehicleChangesProvider } from '../vehicle_changes_provider';

const failures = {
  change: 'There was a problem retrieving the policy data please verify that the fields are correct and try again',
  vehicle:
    'There was a problem retrieving the vehicle information please verify that the fields are correct and try again',
  update:
    'There was a problem updating your vehicle information please verify that the fields are correct and try again',
};

/** What is said where the service gives no reason; an outage has judged no entry. */
const fixedText = (error: unknown, refusal: string) => (isRefusal(error) ? refusal : generalMessage);

/** Starts the edits anew, from the vehicle as it is on record. */
export class StartEdits {
  constructor(readonly effectiveDate: string | undefined) {}
}
export class AddNewGarageLocation {
  constructor(readonly garageLocation: PolicyAddress) {}
}
export class SaveCustomization {
  constructor(readonly customization: Customization) {}
}
export class RateEdits {
  /** Without them the vehicle keeps the holders that are on record. */
  constructor(readonly additionalInterests: readonly AdditionalInterest[] | undefined) {}
}
type UpdateVehicleEvent = StartEdits | AddNewGarageLocation | SaveCustomization | RateEdits;

interface UpdateVehicleState extends VehicleChangeState {
  /** As it is on record. */
  readonly vehicle?: VehiclesCovered;
  readonly garageLocation?: PolicyAddress;
  readonly customization?: Customization;
  readonly premium?: PolicyChangePremium;
}

/** Edits where a vehicle is parked, its customizations and who has an interest in it, and has that rated. */
export class UpdateVehicleBloc extends VehicleChangeBloc<UpdateVehicleEvent, UpdateVehicleState, VehicleToChange> {
  get initialState(): UpdateVehicleState {
    return { change: this.unopened };
  }

  async *mapEventToState(event: UpdateVehicleEvent): AsyncGenerator<UpdateVehicleState | Failure> {
    if (event instanceof StartEdits) {
      yield* this.startEdits(event);
    } else if (event instanceof AddNewGarageLocation) {
      yield { ...this.state, garageLocation: event.garageLocation };
    } else if (event instanceof SaveCustomization) {
      yield { ...this.state, customization: event.customization };
    } else {
      yield await this.rate(event);
    }
  }

  private async *startEdits({ effectiveDate }: StartEdits): AsyncGenerator<UpdateVehicleState | Failure> {
    const { change: earlier, vehicle: fetched } = this.state;
    const messageOf = (error: unknown) => stepFailureMessage(error, fixedText(error, failures.change));
    if (!(yield* this.openChange(effectiveDate, messageOf))) return;
    const { change } = this.state;
    // A change that is used again may hold edits that the customer has taken back.
    if (fetched && change.policyChangeId === earlier.policyChangeId) return yield { change, vehicle: fetched };
    try {
      const vehicle = await VehicleChangesProvider.getVehicleById(change.policyChangeId, this.start.vehicle.vehicleId);
      yield { change, vehicle };
    } catch (error) {
      yield { change };
      // Nothing can have gone through: the vehicle was only read.
      yield new Failure(changeFailureMessage(error, fixedText(error, failures.vehicle)), error);
    }
  }

  private async rate({ additionalInterests }: RateEdits): Promise<UpdateVehicleState | Failure> {
    const { change, vehicle, garageLocation, customization } = this.state;
    try {
      const premium = await VehicleChangesProvider.updateVehicle(
        change.policyChangeId,
        vehicle!.copyWith({ garageLocation, additionalInterests, ...customization }),
        { includeCustomization: customization?.customizationAmount !== undefined },
      );
      return { ...this.state, premium };
    } catch (error) {
      const refusal = additionalInterests ? failures.vehicle : failures.update;
      return new Failure(stepFailureMessage(error, fixedText(error, refusal)), error);
    }
  }
}
