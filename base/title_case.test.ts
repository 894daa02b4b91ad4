import { toTitleCase } from './title_case';

test.each([
  ['FRONT LEFT BUMPER', 'Front Left Bumper'],
  ['CoOwner', 'Co Owner'],
  ['Primary Named Insured', 'Primary Named Insured'],
  ['front_left', 'Front Left'],
  ['ST. LOUIS', 'St. Louis'],
  ['WINSTON-SALEM', 'Winston-Salem'],
  ["COEUR D'ALENE", "Coeur D'Alene"],
  ["ST. MARY'S", "St. Mary's"],
  ['Ann McDonald', 'Ann McDonald'],
  [undefined, undefined],
])('writes %s as %s', (text, title) => expect(toTitleCase(text)).toBe(title));
