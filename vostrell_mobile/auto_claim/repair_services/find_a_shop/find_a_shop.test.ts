/** @jest-environment node */
import { GeolocationProvider, type Placemark } from '../../../../platform/phone/places';
import type { Instead } from '../../../../sandbox/switches';
import { ClaimLocation } from '../../../claims/models/claim_location';
import { sandbox } from '../../../services/test_sandbox';
import { RepairShop } from '../models/repair_shop';
import { isSearchedShopNameNotListed, placeOfText, suggestPlaces } from './searched_place';
import { sortRepairShops } from './shop_order';

// Jest lifts this call above the imports, so searched_place gets the mock too. It has
// getSuggestions alone, so placeOfDevice, which needs getCurrentLocation, cannot be tried here.
jest.mock('../../../../platform/phone/places', () => ({ GeolocationProvider: { getSuggestions: jest.fn() } }));
const geocode = jest.mocked(GeolocationProvider.getSuggestions);
beforeEach(() => geocode.mockReset());

/**
 * The numeric name is no street, so claimLocationOf takes the locality as the street address:
 * 'Harrisburg', not '17101'.
 */
const harrisburg: Placemark = {
  name: '17101',
  locality: 'Harrisburg',
  administrativeArea: 'Pennsylvania',
  postalCode: '17101',
  isoCountryCode: 'US',
  position: { latitude: 40, longitude: -77 },
};
/**
 * Split at ', ' this gives five parts, the fewest at which placeOfText takes the first one for the
 * name of a shop.
 */
const keystone = 'Keystone Auto Body, 300 Locust Street, Harrisburg, PA, USA';

test('drive-ins for a catastrophe come first, then distances count as numbers and names in any letter case', () => {
  const shops = [
    { shopName: 'anchor', proximateDistance: '10 miles' },
    { shopName: 'Depot', proximateDistance: 'unknown' },
    { shopName: 'Storm', proximateDistance: '80 miles', catastropheDriveIn: true },
    { shopName: 'Keystone', proximateDistance: '2.4 miles' },
  ].map(shop => new RepairShop(shop));
  const names = (sorted: RepairShop[]) => sorted.map(({ shopName }) => shopName).join(' ');
  // Compared as text, '10 miles' would come before '2.4 miles'. 'unknown' holds no number and
  // counts as farthest, while Storm leads at 80 miles because the catastrophe rank is compared
  // first.
  expect(names(sortRepairShops(shops, 'Distance'))).toBe('Storm Keystone anchor Depot');
  expect(names(sortRepairShops(shops, 'Name A-Z'))).toBe('Storm anchor Depot Keystone');
});

describe('the place of a text', () => {
  test('is looked up without the name of the shop', async () => {
    geocode.mockResolvedValue([harrisburg]);
    expect(await placeOfText(keystone)).toMatchObject({
      shopName: 'Keystone Auto Body',
      location: { streetAddress: 'Harrisburg', city: 'Harrisburg', state: 'PA', zipCode: '17101', country: 'US' },
    });
    expect(geocode).toHaveBeenCalledWith('300 Locust Street, Harrisburg, PA, USA');
  });

  test('is none outside the United States', async () => {
    // A foreign placemark counts as nothing found, so the place search is asked next; the result
    // is undefined because that yields no place in the United States either.
    geocode.mockResolvedValue([{ ...harrisburg, isoCountryCode: 'CA' }]);
    expect(await placeOfText('Toronto')).toBeUndefined();
  });

  // The answers are functions because beforeEach resets the mock: an answer set while the table is
  // built would be gone before the test runs.
  test.each([
    ['finds nothing', () => geocode.mockResolvedValue([])],
    ['fails', () => geocode.mockRejectedValue(new Error('no geocoder'))],
  ])('comes from the place search where the device %s', async (_, answer) => {
    answer();
    const town = { city: 'Harrisburg', state: 'PA', zipCode: '17101', country: 'US' };
    expect((await placeOfText('keystone harrisburg'))?.location).toMatchObject(town);
    expect(await placeOfText(keystone)).toMatchObject({
      shopName: 'Keystone Auto Body',
      location: { streetAddress: '300 Locust Street', ...town },
    });
    expect(await placeOfText('Nowhere Repairs')).toBeUndefined();

    // With neither street nor ZIP code in the address, the pattern still finds city and state, and
    // the city stands in as the street address.
    const result = { address_components: [{ short_name: 'US' }], formatted_address: 'Harrisburg, PA, USA' };
    sandbox.answer('/details/', { body: { status: 'OK', result } });
    const location = { streetAddress: 'Harrisburg', city: 'Harrisburg', state: 'PA' };
    expect(await placeOfText('keystone')).toMatchObject({ location });
  });
});

test.each<Instead>([{ status: 500 }, { body: 'empty' }, { body: 'html' }])(
  'the search for a place fails when nobody finds it and the place search answers with %j',
  async instead => {
    geocode.mockResolvedValue([]);
    sandbox.answer('findplacefromtext', instead);
    // A broken search has to reject rather than give undefined, since ShopList answers undefined
    // with advice on how to search and a rejection with the general message.
    await expect(placeOfText('keystone')).rejects.toThrow('did not answer');
  },
);

test('only repair shops are suggested, and nothing from an answer that is refused, unreadable or late', async () => {
  expect(await suggestPlaces(' corner harris ')).toEqual(['Corner Garage, 300 Locust Street, Harrisburg, PA, USA']);
  // Undefined is expected here, not an empty list: useSuggestions keeps the shown suggestions on
  // undefined, but an empty list would wipe them.
  const failures = [
    { body: { status: 'REQUEST_DENIED' } },
    { body: { status: 'OK', predictions: 3 } },
    { delay: 1700 },
  ];
  for (const failure of failures) {
    sandbox.answer('autocomplete', failure);
    expect(await suggestPlaces('corner')).toBeUndefined();
  }
});

// Only the first word of the name counts, in any letter case, so 'KEYSTONE Collision' matches
// 'Keystone Auto Body' but 'Keystones' does not. The ZIP code is compared up to its hyphen,
// '17101-2204' as '17101', and not at all where the shop has none.
test.each([
  ['KEYSTONE Collision', 'harrisburg', '17101-2204', false],
  ['Keystone', 'Harrisburg', undefined, false],
  ['Keystone', 'Harrisburg', '17102', true],
  ['Keystone', 'Lancaster', '17101', true],
  ['Keystones', 'Harrisburg', '17101', true],
])('the searched shop is missing beside %s in %s %s: %s', (shopName, city, postalCode, isMissing) => {
  const location = new ClaimLocation({ city: 'Harrisburg', state: 'PA', zipCode: '17101' });
  const shop = RepairShop.fromJson({ shopName, primaryAddress: { city, state: 'PA', postalCode } });
  expect(isSearchedShopNameNotListed({ shopName: 'Keystone Auto Body', location, text: '' }, [shop])).toBe(isMissing);
});
