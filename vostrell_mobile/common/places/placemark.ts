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

/** Street, City, ST 12345. Of nine digits of the ZIP code five are read. */
export const addressPattern =
  /^(?<street>.*),\s*(?<city>[^,]*\p{L}[^,]*),\s*(?<state>[a-zA-Z]{2}) (?<zip>[0-9]{5})(-?[0-9]{4})?\s*$/u;

/** The parts of an address that a location field accepted. What stands before the city is the street, commas included. */
export function addressParts(address: string) {
  const parts = address.match(addressPattern)?.groups;
  if (!parts) return undefined;
  const { street, city, state, zip } = parts;
  return { street: street.trim(), city: city.trim(), state: state.toUpperCase(), zip };
}

/** Whole words only: "1 Main St" is no part of "11 Main St". */
const words = (text: string) => ` ${text.replaceAll(',', '').toLowerCase()} `;

/**
 * The place under the address that the customer made of it. It stays the same place while they add what the phone did
 * not know, or correct the ZIP code.
 */
export function withAddress(place: Placemark, address: string): Placemark | undefined {
  const parts = addressParts(address);
  if (!parts) return undefined;
  const { locality, postalCode } = place;
  const street = streetAddress(place);
  const state = stateCode(place);
  // Where a phone knows no street, it may give the town or the ZIP code as the name.
  const isStreetKnown = street && street !== locality && street !== postalCode;
  const isKept =
    (!isStreetKnown || words(parts.street).includes(words(street))) &&
    (!locality || words(parts.city) === words(locality)) &&
    (!state || parts.state === state);
  if (!isKept) return undefined;
  return {
    ...place,
    name: parts.street,
    thoroughfare: undefined,
    locality: parts.city,
    administrativeArea: parts.state,
    postalCode: parts.zip,
  };
}
