/*
 * Checks that a state's own wording comes before the general one, and that a code with neither
 * wording gets the fallback sentence.
 */
import { getCoverageDescription } from './coverage_descriptions';

test.each([
  ['LOI', 'MI', /replacement services/],
  ['LOI', 'OH', /lost income due to/],
  ['TORT', 'PA', /Pennsylvania/],
  ['UMBIOPTIONSHELPTEXT', 'GA', /added-to/],
  ['UMBIOPTIONSHELPTEXT', 'OH', /^Description unavailable at this time$/],
  [undefined, undefined, /^Description unavailable at this time$/],
])('%s in %s', (code, state, text) => expect(getCoverageDescription({ code, state })).toMatch(text));
