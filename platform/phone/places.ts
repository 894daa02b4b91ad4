import {
  Accuracy,
  geocodeAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
} from 'expo-location';
import { Platform } from 'react-native';

/** One place, as a geocoder describes it. */
export interface Placemark {
  name?: string;
  isoCountryCode?: string;
  country?: string;
  postalCode?: string;
  /** The state: its code or its full name. */
  administrativeArea?: string;
  /** The county. */
  subAdministrativeArea?: string;
  /** The city. */
  locality?: string;
  /** The street. */
  thoroughfare?: string;
  /** The house number. */
  subThoroughfare?: string;
  position: Position;
}
export interface Position {
  latitude: number;
  longitude: number;
}

export const GeolocationProvider = {
  /** Fails when the customer refuses the location permission that the phone asks for. */
  async getCurrentLocation(): Promise<Placemark> {
    await requestForegroundPermissionsAsync();
    const { coords } = await inTime(getCurrentPositionAsync({ accuracy: Accuracy.Highest }));
    const place = await inTime(placemarkAt(coords));
    if (!place) throw new Error('No address is known for the position');
    return place;
  },

  /**
   * Android looks up addresses only with the location permission, an iPhone without. Who refuses it gets no
   * suggestions and writes the address out.
   */
  async getSuggestions(address: string): Promise<Placemark[]> {
    if (Platform.OS === 'android' && !(await isPermittedAskingOnce())) return [];
    const places = await inTime(geocodeAsync(address).then(found => Promise.all(found.map(placemarkAt))));
    return places.filter(place => place !== undefined);
  },

  /** Where an address is that the customer did not ask for, so no permission is asked for either. */
  async positionOf(address: string): Promise<Position | undefined> {
    if (Platform.OS === 'android' && !(await getForegroundPermissionsAsync()).granted) return undefined;
    const [found] = await geocodeAsync(address);
    return found && { latitude: found.latitude, longitude: found.longitude };
  },
};

let question: Promise<unknown> | undefined;

/** Asks once for each launch, not at every pause in typing; the permission may still come later, by another way. */
async function isPermittedAskingOnce(): Promise<boolean> {
  question ??= requestForegroundPermissionsAsync().catch(() => {});
  await question;
  return (await getForegroundPermissionsAsync()).granted;
}

async function placemarkAt({ latitude, longitude }: Position): Promise<Placemark | undefined> {
  const [found] = await reverseGeocodeAsync({ latitude, longitude });
  return (
    found && {
      name: found.name ?? undefined,
      isoCountryCode: found.isoCountryCode ?? undefined,
      country: found.country ?? undefined,
      postalCode: found.postalCode ?? undefined,
      administrativeArea: found.region ?? undefined,
      subAdministrativeArea: found.subregion ?? undefined,
      locality: found.city ?? undefined,
      thoroughfare: found.street ?? undefined,
      subThoroughfare: found.streetNumber ?? undefined,
      position: { latitude, longitude },
    }
  );
}

/** A phone without reception looks for ever. */
const inTime = <T>(search: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const timer = setTimeout(reject, 20_000, new Error('No place within 20 seconds'));
    search.then(resolve, reject).finally(() => clearTimeout(timer));
  });
