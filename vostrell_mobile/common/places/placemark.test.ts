import type { Placemark } from '../../../platform/phone/places';
import { addressParts, addressPattern, fullAddress } from './placemark';

const place: Placemark = {
  subThoroughfare: '1',
  thoroughfare: 'Main St',
  locality: 'Springfield',
  administrativeArea: 'Illinois',
  postalCode: '62701',
  position: { latitude: 39.8, longitude: -89.6 },
};

test.each<[string, Partial<Placemark>]>([
  ['1 Main St, Springfield, IL 62701', {}],
  ['1 Main St, Springfield, IL 62701', { name: '1' }],
  ['1 Main St, Springfield, IL', { administrativeArea: 'IL', postalCode: undefined }],
  ['Lincoln Park, Springfield, IL 62701', { name: 'Lincoln Park', thoroughfare: undefined }],
])('writes %s', (address, parts) => expect(fullAddress({ ...place, ...parts })).toBe(address));

test.each(['‘Aiea', '29 Palms', 'Town & Country', 'Louisville/Jefferson County', 'Espan\u0303ola'])(
  'reads what it writes of %s, also with a blank behind it',
  locality => {
    const address = fullAddress({ ...place, locality, postalCode: '62701-1234' });
    expect(addressParts(`${address} `)).toMatchObject({ city: locality, zip: '62701' });
  },
);

test.each([
  ["1 Main St, Coeur d'Alene, id 83814", { street: '1 Main St', city: "Coeur d'Alene", state: 'ID', zip: '83814' }],
  ['1 Main St, Apt 2,Elgin,IL 60120', { street: '1 Main St, Apt 2', city: 'Elgin', state: 'IL', zip: '60120' }],
  ["I don't know", undefined],
])('reads %s', (address, parts) => expect(addressParts(address)).toEqual(parts));

test.each([
  ['1 Main St, St. Louis, MO 63101', true],
  ["1 Main St, Apt 2, Coeur d'Alene, ID 83814", true],
  ['1 Main St, Winston-Salem, NC 27101', true],
  ['1 Main St, Cañon City, CO 81212', true],
  ['1 Main St, Springfield, IL 62701-1234', true],
  ['1 Main St, Springfield, IL 62701-12', false],
  ['1 Main St, Springfield, IL', false],
  ['Springfield, IL 62701', false],
])('%s is a whole address: %s', (text, isWhole) => expect(addressPattern.test(text)).toBe(isWhole));
