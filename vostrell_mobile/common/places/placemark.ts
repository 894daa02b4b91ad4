import { joined } from '../../../base/joined';
import { StatesOfTheUS } from '../../../base/us_states';
import type { Placemark } from '../../../platform/phone/places';

/** What a location field holds in place of an address. */
export const dontKnow = "I don't know";

export const stateCode = ({ administrativeArea }: Placemark) =>
  administrativeArea && StatesOfTheUS.getCode(administrativeArea);

/** Five digits, also where the geocoder gives nine. */
const zipCode = ({ postalCode }: Placemark) => postalCode?.match(/^\d{5}/)?.[0];

/** House number and street. Phones differ in whether the name of a place has both. */
export const streetAddress = ({ name, subThoroughfare, thoroughfare }: Placemark) =>
  thoroughfare ? joined(' ', subThoroughfare, thoroughfare) : name;

/** 123 Main Street, Springfield, IL 62701 */
export const fullAddress = (place: Placemark): string =>
  joined(', ', streetAddress(place), place.locality, joined(' ', stateCode(place), zipCode(place)));

/** Street, City, ST 12345 */
export const addressPattern =
  /^(?<street>.*),\s*(?<city>[^,]*\p{L}[^,]*),\s*(?<state>[a-zA-Z]{2}) (?<zip>[0-9]{5})\s*$/u;

/** The parts of an address that a location field accepted. What stands before the city is the street, commas included. */
export function addressParts(address: string) {
  const parts = address.match(addressPattern)?.groups;
  if (!parts) return undefined;
  const { street, city, state, zip } = parts;
  return { street: street.trim(), city: city.trim(), state: state.toUpperCase(), zip };
}

/** The place with the ZIP code of the address, provided that both have one street, city and state. */
export function withZipCodeOf(address: string, place: Placemark): Placemark | undefined {
  const parts = addressParts(address);
  if (!parts) return undefined;
  const completed = { ...place, postalCode: parts.zip };
  const entered = `${parts.street}, ${parts.city}, ${parts.state} ${parts.zip}`;
  return fullAddress(completed).toLowerCase() === entered.toLowerCase() ? completed : undefined;
}
