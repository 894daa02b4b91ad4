import { InsuredHomeAddress } from '../../services/accounts/insured_home_address';
import { ClaimLocation, claimLocationFromText, formatLinearLocationAddress, homeAddressText } from './claim_location';

const mainStreet = { streetAddress: '12 Main St', city: 'Springfield', state: 'IL', zipCode: '62701' };
const home = new InsuredHomeAddress({ ...mainStreet, id: 'adr:1' });
const elmStreet = { streetAddress: '15 Elm Street', city: "O'Fallon", state: 'MO', zipCode: '63366' };
const surroundings = { county: 'St. Charles', latitude: 38.81, longitude: -90.7 };
const place = {
  name: '15 Elm Street',
  locality: "O'Fallon",
  administrativeArea: 'Missouri',
  postalCode: '63366',
  subAdministrativeArea: 'St. Charles',
  position: { latitude: 38.81, longitude: -90.7 },
};
const saved = new ClaimLocation({ ...elmStreet, ...surroundings });

test.each([
  ['the chosen place', "15 Elm Street, O'Fallon, MO 63366", { home, place }, { ...elmStreet, ...surroundings }],
  ['an unchanged address', "15 Elm Street, O'Fallon, MO 63366", { home, saved }, { ...elmStreet, ...surroundings }],
  [
    'home, after another place',
    '12 Main St, Springfield, IL 62701',
    { home, place, saved },
    { ...mainStreet, id: 'adr:1' },
  ],
  [
    'home, typed carelessly',
    '12 MAIN ST,Springfield,  il 62701',
    { home },
    { ...mainStreet, streetAddress: '12 MAIN ST', id: 'adr:1' },
  ],
  [
    'home with nine digits of the ZIP code',
    '12 Main St, Springfield, IL 62701-1234',
    { home: home.copyWith({ zipCode: '62701-1234' }) },
    { ...mainStreet, id: 'adr:1' },
  ],
  [
    'the street of home in another town',
    '12 Main St, Bloomington, IL 61701',
    { home },
    { ...mainStreet, city: 'Bloomington', zipCode: '61701' },
  ],
  [
    'a street with a comma',
    '12 Main St, Apt 4, Springfield, IL 62701',
    { home },
    { ...mainStreet, streetAddress: '12 Main St, Apt 4' },
  ],
])('reads %s', (_, text, known, expected) => {
  expect(claimLocationFromText(text, known)).toEqual(new ClaimLocation({ ...expected, country: 'US' }));
});

test('"I don\'t know" is no location, and the other way round', () => {
  expect(claimLocationFromText("I don't know", { home, place, saved })).toBeUndefined();
  expect(formatLinearLocationAddress(undefined)).toBe("I don't know");
});

test('a home is offered as a claim holds it, and not without a street', () => {
  expect(homeAddressText(home.copyWith({ zipCode: '62701-1234' }))).toBe('12 Main St, Springfield, IL 62701');
  expect(homeAddressText(home.without('streetAddress'))).toBeUndefined();
});

test('a tow truck gets street and ZIP code under other names', () => {
  const json = saved.toTowingAddressJson();
  expect(json).toMatchObject({ addressLine1: '15 Elm Street', postalCode: '63366', latitude: 38.81, id: null });
  expect(Object.keys(json)).toHaveLength(10);
});
