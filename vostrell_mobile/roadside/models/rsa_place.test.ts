import { rsaPlace } from './rsa_place';

const searched = '410 Capitol Avenue, Springfield, IL 62701';
const elsewhere = '64 Walnut Street, Springfield, IL 62704';
const found = {
  name: '410 Capitol Avenue',
  locality: 'Springfield',
  administrativeArea: 'IL',
  postalCode: '62701',
  position: { latitude: 39.7996, longitude: -89 },
};
const saved = rsaPlace(searched, { found });

test.each([
  ['the found place', searched, { found }, ['39.7996', '-89.0']],
  ['the saved place, unchanged', searched, { saved }, ['39.7996', '-89.0']],
  ['the saved place with another ZIP code', searched.replace('62701', '62702'), { saved }, ['39.7996', '-89.0']],
  ['another address than the found or saved one', elsewhere, { found, saved }, ['0.0', '0.0']],
  ['no address', "I don't know", { found, saved }, ['0.0', '0.0']],
])('the coordinates of %s', (_, entered, known, [latitude, longitude]) => {
  expect(rsaPlace(entered, known).geographicalCoordinates?.toJson()).toEqual({ latitude, longitude });
});
