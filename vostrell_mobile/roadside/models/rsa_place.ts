import type { Placemark } from '../../../platform/phone/places';
import { ClaimLocation, claimLocationFromText, formatLinearLocationAddress } from '../../claims/models/claim_location';
import { addressParts } from '../../common/places/placemark';
import { RsaAddress } from '../../services/policies/policy_address';
import { GeographicalCoordinates } from './request_parts';

interface RsaPlace {
  address?: RsaAddress;
  geographicalCoordinates?: GeographicalCoordinates;
}

const asClaimLocation = ({ address, geographicalCoordinates }: RsaPlace) =>
  address &&
  new ClaimLocation({
    streetAddress: address.streetAddress1,
    city: address.city,
    state: address.state,
    zipCode: address.zip,
    latitude: Number(geographicalCoordinates?.latitude ?? 0),
    longitude: Number(geographicalCoordinates?.longitude ?? 0),
  });

const decimalText = (degrees = 0) => (Number.isInteger(degrees) ? degrees.toFixed(1) : String(degrees));

/** The address as a location field holds it. */
export const postalLine = (address: RsaAddress | undefined) =>
  address && formatLinearLocationAddress(asClaimLocation({ address }));

/**
 * The place that a location field names. Coordinates come only from a found place with this very address, or from a
 * saved one that differs in the ZIP code at most.
 */
export function rsaPlace(entered: string | undefined, known: { found?: Placemark; saved?: RsaPlace }): RsaPlace {
  const saved = asClaimLocation(known.saved ?? {})?.copyWith({ zipCode: addressParts(entered ?? '')?.zip });
  const location = claimLocationFromText(entered, { place: known.found, saved });
  const { streetAddress, city, state, zipCode, country, latitude, longitude } = location ?? {};
  return {
    address: location && new RsaAddress({ streetAddress1: streetAddress, city, state, zip: zipCode, country }),
    geographicalCoordinates: new GeographicalCoordinates({
      latitude: decimalText(latitude),
      longitude: decimalText(longitude),
    }),
  };
}
