import { StatesOfTheUS, stateCodes } from './us_states';

test.each([
  ['new york', 'NY'],
  ['DISTRICT OF COLUMBIA', 'DC'],
  ['VIRGIN ISLANDS', 'VI'],
  ['US Virgin Islands', 'VI'],
  ['Palau', 'PW'],
  ['Nueva York', 'NY'],
  ['NUEVO MÉXICO', 'NM'],
  ['NY', 'NY'],
  ['Ontario', 'Ontario'],
])('the code of %s is %s', (name, code) => expect(StatesOfTheUS.getCode(name)).toBe(code));

test('pickers offer the 50 states', () => {
  expect([stateCodes.length, stateCodes[0], stateCodes.at(-1)]).toEqual([50, 'AL', 'WY']);
  expect(StatesOfTheUS.states).toHaveLength(56);
});
