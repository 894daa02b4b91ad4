/*
 * Spreads a compact table of addresses into full `Place` records once, when the module loads. The
 * country is the same for all rows and is added in the mapping, which also joins house number and
 * street into the name, as in "123 Main Street". `failingText` stands apart from the table and
 * equals none of its names.
 */
import type { Place } from '../calls/places';

/** Looking this up fails. */
export const failingText = 'broken street';

/**
 * Six texts in a row share one type, so the compiler can't notice a city and a county that have
 * changed places. The order has to match the destructuring in `places`; `at` holds the latitude,
 * then the longitude.
 */
type Row = [
  houseNumber: string,
  street: string,
  city: string,
  county: string,
  state: string,
  zip: string,
  at: [number, number],
];

/**
 * A street alone doesn't identify a row: Main Street is found in Springfield, Bloomington and
 * Columbia. ZIP codes are text, which keeps the leading zero of "02903". "Idaho" is written out,
 * so readers of these records can't count on two-letter states.
 */
const rows: Row[] = [
  ['123', 'Main Street', 'Springfield', 'Sangamon', 'IL', '62701', [39.8009, -89.6437]],
  ['410', 'Capitol Avenue', 'Springfield', 'Sangamon', 'IL', '62701', [39.7996, -89.6552]],
  ['18', 'Broadway', 'Columbia', 'Boone', 'MO', '65201', [38.9515, -92.3278]],
  ['48', 'Main Street', 'Bloomington', 'McLean', 'IL', '61701', [40.4795, -88.9939]],
  ['2210', 'Main Street', 'Columbia', 'Boone', 'MO', '65201', [38.9517, -92.3341]],
  ['600', 'Market Street', 'St. Louis', 'St. Louis City', 'MO', '63101', [38.6262, -90.1908]],
  ['15', 'Elm Street', "O'Fallon", 'St. Charles', 'MO', '63366', [38.8106, -90.6998]],
  ['901', 'Trade Street', 'Winston-Salem', 'Forsyth', 'NC', '27101', [36.1029, -80.2471]],
  ['77', 'Lakeside Avenue', "Coeur d'Alene", 'Kootenai', 'Idaho', '83814', [47.6777, -116.7805]],
  ['3500', 'Congress Avenue', 'Austin', 'Travis', 'TX', '78704', [30.2257, -97.7662]],
  ['412', 'Larkspur Lane', 'Denver', 'Denver', 'CO', '80203', [39.7312, -104.9826]],
  ['1060', 'Harbor Drive', 'Portland', 'Multnomah', 'OR', '97201', [45.5051, -122.675]],
  ['28', 'Orchard Road', 'Albany', 'Albany', 'NY', '12207', [42.6579, -73.7479]],
  ['550', 'Peachtree Street', 'Atlanta', 'Fulton', 'GA', '30308', [33.769, -84.3845]],
  ['300', 'Locust Street', 'Harrisburg', 'Dauphin', 'PA', '17101', [40.2622, -76.8822]],
  ['120', 'Duke Street', 'Lancaster', 'Lancaster', 'PA', '17602', [40.0398, -76.3043]],
  ['20', 'Fifth Street', 'Emporium', 'Cameron', 'PA', '15834', [41.5112, -78.2353]],
  ['9', 'Troutwine Street', 'Centralia', 'Columbia', 'PA', '17921', [40.8043, -76.3405]],
  ['915', 'Sutter Way', 'Sacramento', 'Sacramento', 'CA', '95814', [38.5816, -121.4944]],
  ['75', 'Wabasha Street', 'Saint Paul', 'Ramsey', 'MN', '55102', [44.9442, -93.0936]],
  ['25', 'Dorrance Street', 'Providence', 'Providence', 'RI', '02903', [41.824, -71.4128]],
];

/** Where the samples live and drive. Any other text has no result. */
export const places: Place[] = rows.map(
  ([subThoroughfare, thoroughfare, locality, subAdministrativeArea, administrativeArea, postalCode, at]) => ({
    name: `${subThoroughfare} ${thoroughfare}`,
    subThoroughfare,
    thoroughfare,
    locality,
    subAdministrativeArea,
    administrativeArea,
    postalCode,
    isoCountryCode: 'US',
    country: 'United States',
    latitude: at[0],
    longitude: at[1],
  }),
);
