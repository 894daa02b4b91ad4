import { Bloc, afterPause } from '../../../base/bloc';
import { type Observable, concat, from, switchMap } from '../../../base/rx';
import { isRefusal } from '../../services/client/exceptions';
import type { Vehicle } from '../../services/vehicles/vehicle';
import { VehicleCatalogue } from '../../services/vehicles/vehicle_catalogue';

export const vinLength = 17;

export class VinTextChanged {
  constructor(readonly vin: string) {}
}

/** What is known about the text that stands in the field now; never about an earlier one. */
export class VinState {
  constructor(
    readonly lookUp: 'none' | 'running' | 'found' | 'notFound' | 'outage',
    readonly vehicle?: Vehicle,
  ) {}
}

/** Looks a VIN up in the catalogue as soon as it is long enough and the customer pauses. */
export class VinBloc extends Bloc<VinTextChanged, VinState> {
  get initialState() {
    return new VinState('none');
  }

  /** The state once no look-up runs any more. */
  settled(): Promise<VinState> {
    if (this.state.lookUp !== 'running') return Promise.resolve(this.state);
    return new Promise(resolve => {
      const subscription = this.changes.subscribe(state => {
        subscription.unsubscribe();
        resolve(state);
      });
    });
  }

  /** Each text drops the look-up of the one before, whether that still waits or is at work. */
  protected transformEvents(
    events: Observable<VinTextChanged>,
    handle: (event: VinTextChanged) => Observable<VinState>,
  ) {
    return events.pipe(
      switchMap(event =>
        event.vin.length < vinLength
          ? from([this.initialState])
          : concat(
              [new VinState('running')],
              afterPause(() => handle(event)),
            ),
      ),
    );
  }

  async *mapEventToState({ vin }: VinTextChanged) {
    try {
      const vehicle = await VehicleCatalogue.getVinDetails(vin.toUpperCase());
      yield new VinState(vehicle ? 'found' : 'notFound', vehicle);
    } catch (error) {
      yield new VinState(isRefusal(error) ? 'notFound' : 'outage');
    }
  }
}
