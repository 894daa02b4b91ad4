import { isNumeric } from '../../../../base/amounts';
import { GeolocationProvider, type Placemark } from '../../../../platform/phone/places';
import { ClaimLocation } from '../../../claims/models/claim_location';
import { fullAddress, stateCode } from '../../../common/places/placemark';
import type { RepairShop } from '../models/repair_shop';
import { PlaceSearch } from '../place_search';

/** Where the customer looks for shops. */
export interface SearchedPlace {
  location: ClaimLocation;
  /** What the search box shows for it. */
  text: string;
  /** Where the text began with the name of a shop. */
  shopName?: string;
}

/** Repair shops and buildings in the United States that begin like the text; undefined when nobody answers. */
export async function suggestPlaces(text: string): Promise<string[] | undefined> {
  const predictions = await PlaceSearch.autocomplete(text);
  return predictions
    ?.filter(({ types, terms }) => ['car_repair', 'premise'].includes(types[0]) && terms.at(-1)?.includes('USA'))
    .map(({ description }) => description)
    .filter(Boolean);
}

/** The device is asked first; where it finds nothing or may not look, the place search. Only places in the United States count. */
export async function placeOfText(text: string): Promise<SearchedPlace | undefined> {
  const parts = text.replaceAll(`'"`, '').split(', ');
  const shopName = parts.length >= 5 ? parts.shift() : undefined;
  const location = (await onDevice(parts.join(', ')).catch(() => undefined)) ?? (await byPlaceSearch(text));
  return location && { location, text, shopName };
}

export async function placeOfDevice(): Promise<SearchedPlace> {
  const place = await GeolocationProvider.getCurrentLocation();
  return { location: claimLocationOf(place), text: fullAddress(place) };
}

async function onDevice(address: string) {
  const [place] = await GeolocationProvider.getSuggestions(address);
  return place?.isoCountryCode === 'US' ? claimLocationOf(place) : undefined;
}

/** 300 Locust Street, Harrisburg, PA 17101, USA. Of a town there is neither street nor ZIP code. */
const formattedPattern = /^(?:(?<street>.*), )?(?<city>[^,]+), (?<state>[A-Z]{2})(?: (?<zip>\d{5})\S*)?, [^,]+$/;

async function byPlaceSearch(text: string) {
  const { formattedAddress, addressComponents } = (await PlaceSearch.details(text)) ?? {};
  const parts = addressComponents?.includes('US') && formattedAddress?.match(formattedPattern)?.groups;
  if (!parts) return undefined;
  const { street, city, state, zip } = parts;
  return new ClaimLocation({ streetAddress: street ?? city, city, state, zipCode: zip, country: 'US' });
}

function claimLocationOf(place: Placemark): ClaimLocation {
  const state = stateCode(place);
  if (state === undefined) throw new Error('The place lies in no state');
  return new ClaimLocation({
    streetAddress: isNumeric(place.name) ? place.locality : place.name,
    city: place.locality,
    state: state.length === 2 ? state : undefined,
    zipCode: place.postalCode,
    country: place.isoCountryCode,
  });
}

const alike = (a?: string, b?: string) => a?.toLowerCase() === b?.toLowerCase();
const firstWord = (name?: string) => name?.split(' ')[0];

/** Whether the customer asked for a shop by name, and none of these is it. */
export function isSearchedShopNameNotListed({ shopName, location }: SearchedPlace, shops: readonly RepairShop[]) {
  if (shopName === undefined) return false;
  let { zipCode } = location;
  return !shops.some(shop => {
    const { city, state, postalCode } = shop.primaryAddress ?? {};
    if (!postalCode) zipCode = undefined; // from the first shop without a ZIP code on, none is compared
    const isAtZipCode = !zipCode || postalCode?.split('-')[0] === zipCode;
    const isInTown = alike(city, location.city) && alike(state, location.state);
    return alike(firstWord(shop.shopName), firstWord(shopName)) && isInTown && isAtZipCode;
  });
}
