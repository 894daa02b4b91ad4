import { failingText, places } from '../data/places';
import { Refusal } from './service';

/** One place, as a phone's geocoder describes it. `/api/device/places` answers a list of them. */
export interface Place {
  /** House number and street. */
  name: string;
  subThoroughfare: string;
  thoroughfare: string;
  locality: string;
  /** The county. */
  subAdministrativeArea: string;
  /** The state: its two-letter code or, as some geocoders write it, its full name. */
  administrativeArea: string;
  postalCode: string;
  isoCountryCode: string;
  country: string;
  latitude: number;
  longitude: number;
}

const words = (text: string) => text.toLowerCase().match(/[\p{L}\d'’-]+/gu) ?? [];

/** Whether every typed word begins a word of the address. */
export function beginsWordsOf(text: string, address: string[]): boolean {
  const known = words(address.join(' '));
  return words(text).every(word => known.some(part => part.startsWith(word)));
}

export function placesLike(text: string): Place[] {
  if (text.toLowerCase().includes(failingText)) throw new Refusal(500, 'The look-up of places is out of order.');
  return places.filter(({ name, locality, administrativeArea, postalCode }) =>
    beginsWordsOf(text.replace(/, USA$/, ''), [name, locality, administrativeArea, postalCode]),
  );
}

export function nearestPlace(latitude: number, longitude: number): Place {
  const distance = (place: Place) => Math.hypot(place.latitude - latitude, place.longitude - longitude);
  return places.reduce((nearest, place) => (distance(place) < distance(nearest) ? place : nearest));
}
