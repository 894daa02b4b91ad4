import { Bloc } from '../../../base/bloc';
import { type Observable, switchMap } from '../../../base/rx';
import { VehicleCatalogue, type VehicleMake } from '../../services/vehicles/vehicle_catalogue';

export class LoadVehicleYears {
  readonly kind = 'LoadVehicleYears';
}
export class ChooseYear {
  constructor(readonly year: string) {}
}
export class ChooseMake {
  constructor(readonly make: VehicleMake) {}
}
export class ChooseModel {
  constructor(readonly model: string) {}
}
type VehicleChoiceEvent = LoadVehicleYears | ChooseYear | ChooseMake | ChooseModel;

/** Each choice with what there is to choose from. A list that is missing behind a choice is still loading. */
export interface VehicleChoiceState {
  readonly years: readonly string[];
  readonly year?: string;
  readonly makes?: readonly VehicleMake[];
  readonly make?: VehicleMake;
  readonly models?: readonly string[];
  readonly model?: string;
  /** The list behind the last choice did not come, and that choice was taken back. */
  readonly hasFailed?: boolean;
}

/** The first year of the VIN as it is today. */
const firstYear = 1981;

const everyYear = () =>
  Array.from({ length: new Date().getFullYear() - firstYear + 1 }, (_, index) => String(firstYear + index));

/** Describes a vehicle without its VIN: by year, then make, then model. Each choice clears those after it. */
export class VehicleChoiceBloc extends Bloc<VehicleChoiceEvent, VehicleChoiceState> {
  get initialState(): VehicleChoiceState {
    return { years: everyYear() };
  }

  /** A new choice does not wait for the list of an earlier one. */
  protected transformEvents(
    events: Observable<VehicleChoiceEvent>,
    handle: (event: VehicleChoiceEvent) => Observable<VehicleChoiceState>,
  ) {
    return events.pipe(switchMap(handle));
  }

  async *mapEventToState(event: VehicleChoiceEvent): AsyncGenerator<VehicleChoiceState> {
    const { years, year, makes } = this.state;
    if (event instanceof LoadVehicleYears) {
      yield { ...this.state, years: (await filled(VehicleCatalogue.getVehicleYears())) ?? years };
    } else if (event instanceof ChooseYear) {
      yield { years, year: event.year };
      const makes = await filled(VehicleCatalogue.getVehicleMakes(event.year));
      yield makes ? { ...this.state, makes } : { years, hasFailed: true };
    } else if (event instanceof ChooseMake) {
      yield { years, year, makes, make: event.make };
      const models = await filled(VehicleCatalogue.getVehicleModels({ year, make: event.make.make }));
      yield models ? { ...this.state, models } : { years, year, makes, hasFailed: true };
    } else {
      yield { ...this.state, model: event.model };
    }
  }
}

/** A list without entries is of no more use than none. */
const filled = <T>(list: Promise<T[]>) =>
  list.then(
    entries => (entries.length > 0 ? entries : undefined),
    () => undefined,
  );
