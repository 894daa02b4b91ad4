import { Bloc, afterPause } from '../../../base/bloc';
import { type Observable, concat, switchMap } from '../../../base/rx';
import { GeolocationProvider, type Placemark } from '../../../platform/phone/places';
import { addressParts, fullAddress } from './placemark';

/** The customer types an address. */
export class RequestSuggestions {
  constructor(readonly address: string) {}
}
/** The typing has paused. */
class AcquireSuggestions {
  constructor(readonly address: string) {}
}
/** The address was emptied, or the answer needs no look-up. */
export class ClearSuggestions {
  readonly kind = 'ClearSuggestions';
}
/** The customer chose a suggestion. */
export class SetPlacemark {
  constructor(readonly placemark: Placemark) {}
}
/** The customer asks for the place where the device is. */
export class RequestPlacemark {
  readonly kind = 'RequestPlacemark';
}
type GeolocationEvent = RequestSuggestions | AcquireSuggestions | ClearSuggestions | SetPlacemark | RequestPlacemark;

export class GeolocationState {
  constructor(
    /** The chosen suggestion or the located place; nothing while the address is another one. */
    readonly placemark?: Placemark,
    readonly suggestions: readonly Placemark[] = [],
  ) {}
}
class GeolocationInitial extends GeolocationState {}
export class AcquiringSuggestions extends GeolocationState {}
export class AcquiredSuggestions extends GeolocationState {}
export class SuggestionAcquisitionError extends GeolocationState {}
export class AcquiringPlacemark extends GeolocationState {}
export class AcquiredPlacemark extends GeolocationState {}
/** The place where the device is. */
export class LocatedPlacemark extends AcquiredPlacemark {}
export class PlacemarkAcquisitionError extends GeolocationState {}

/** Finds places for address fields. A newer event overtakes whatever is still looked up. */
export class GeolocationBloc extends Bloc<GeolocationEvent, GeolocationState> {
  get initialState() {
    return new GeolocationInitial();
  }

  protected transformEvents(
    events: Observable<GeolocationEvent>,
    handle: (event: GeolocationEvent) => Observable<GeolocationState>,
  ) {
    const search = ({ address }: RequestSuggestions) => afterPause(() => handle(new AcquireSuggestions(address)));
    return events.pipe(
      switchMap(event => (event instanceof RequestSuggestions ? concat(handle(event), search(event)) : handle(event))),
    );
  }

  async *mapEventToState(event: GeolocationEvent) {
    if (event instanceof RequestSuggestions) yield new AcquiringSuggestions();
    else if (event instanceof AcquireSuggestions) yield* this.acquireSuggestions(event);
    else if (event instanceof ClearSuggestions) yield new AcquiredSuggestions();
    else if (event instanceof SetPlacemark) yield new AcquiredPlacemark(event.placemark);
    else if (event instanceof RequestPlacemark) yield* this.acquirePlacemark();
  }

  private async *acquireSuggestions({ address }: AcquireSuggestions) {
    try {
      const places = await GeolocationProvider.getSuggestions(address);
      const whole = places.filter(place => addressParts(fullAddress(place)));
      const byAddress = new Map(whole.map(place => [fullAddress(place), place]));
      yield new AcquiredSuggestions(undefined, [...byAddress.values()]);
    } catch {
      yield new SuggestionAcquisitionError();
    }
  }

  private async *acquirePlacemark() {
    const { placemark } = this.state;
    yield new AcquiringPlacemark(placemark);
    try {
      yield new LocatedPlacemark(await GeolocationProvider.getCurrentLocation());
    } catch {
      yield new PlacemarkAcquisitionError(placemark);
    }
  }
}
