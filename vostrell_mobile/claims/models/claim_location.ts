import { dequal } from 'dequal';
import { joined } from '../../../base/joined';
import { type Json, Model, number, text } from '../../../base/model';
import type { Placemark } from '../../../platform/phone/places';
import { addressParts, dontKnow, fullAddress } from '../../common/places/placemark';
import type { InsuredHomeAddress } from '../../services/accounts/insured_home_address';

const towingKeys: Record<string, string> = { streetAddress: 'addressLine1', zipCode: 'postalCode' };

/** Where a loss happened, or where a vehicle stands. */
export class ClaimLocation extends Model({
  city: text,
  country: text,
  county: text,
  hexId: text,
  id: text,
  latitude: number,
  longitude: number,
  state: text,
  streetAddress: text,
  zipCode: text,
}) {
  /** As the place where a tow truck picks the vehicle up. */
  toTowingAddressJson(): Json {
    return Object.fromEntries(Object.entries(this.toJson()).map(([key, value]) => [towingKeys[key] ?? key, value]));
  }
}

type PostalAddress = Partial<Pick<ClaimLocation, 'streetAddress' | 'city' | 'state' | 'zipCode'>>;

/** 12 Main St, Springfield, IL 62701; "I don't know" for no address, as in a location field. */
export const formatLinearLocationAddress = (address: PostalAddress | undefined): string =>
  address ? joined(', ', address.streetAddress, address.city, joined(' ', address.state, address.zipCode)) : dontKnow;

/** What a location field offers as "Home"; nothing when the service knows no street. */
export const homeAddressText = (home: InsuredHomeAddress | undefined): string | undefined =>
  home?.streetAddress ? formatLinearLocationAddress({ ...home, zipCode: home.zipCode?.slice(0, 5) }) : undefined;

interface KnownPlaces {
  home?: InsuredHomeAddress;
  /** What the geolocation holder has. */
  place?: Placemark;
  /** What the field started with. */
  saved?: ClaimLocation;
}

/**
 * The location that a location field's text names; none for "I don't know". Identifier, county and coordinates come
 * only from a known place that has this very address.
 */
export function claimLocationFromText(
  entered = '',
  { home, place, saved }: KnownPlaces = {},
): ClaimLocation | undefined {
  const parts = addressParts(entered);
  if (!parts) return undefined;
  const address = { streetAddress: parts.street, city: parts.city, state: parts.state, zipCode: parts.zip };
  const isEntered = (other: string) => dequal(addressParts(other.toLowerCase()), addressParts(entered.toLowerCase()));

  const known = isEntered(formatLinearLocationAddress(saved)) ? saved : undefined;
  const found = place && isEntered(fullAddress(place)) && { county: place.subAdministrativeArea, ...place.position };
  const id = isEntered(formatLinearLocationAddress(home)) ? home?.id : known?.id;
  return new ClaimLocation({ ...known, ...found, ...address, country: 'US', id });
}
