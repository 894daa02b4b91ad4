/*
 * Checks which page `startClaim` opens for the policies that pass an eligibility test: a wizard
 * for one, the choice page for several, none at all for an empty list.
 */
import { navigator, routeWith } from '../../../base/navigator';
import { Agreement } from '../../services/policies/agreement';
import { isAutoOrProperty, isCarOrProperty, startClaim } from './start_claim';

const policy = (lineOfBusiness: string, number: string) => new Agreement({ lineOfBusiness, number });
/**
 * Both are personal auto, but the camper's number contains "RV", so `isCarOrProperty` drops it
 * while `isAutoOrProperty` keeps it.
 */
const [car, camper] = [policy('Personal Auto', 'AU-1'), policy('PERSONAL AUTO', '12RV3')];
const [home, umbrella] = [policy('Property', 'MS-1'), policy('Personal Umbrella', 'UM-1')];

test.each([
  ['a car beside a camper', [camper, car], isCarOrProperty, [['/autoClaimGettingStarted', car]]],
  ['a home beside a camper', [camper, home], isCarOrProperty, [['/propertyClaimGettingStarted', home]]],
  ['the same from the checklist', [camper, umbrella, home], isAutoOrProperty, [['/claimPolicySelect', [camper, home]]]],
  ['no policy that takes a claim', [umbrella, new Agreement({})], isAutoOrProperty, []],
])('%s', (_, policies, isEligible, expected) => {
  const opened: unknown[] = [];
  // Reduces a page to its route name and payload, the pairs that the table expects; the mocked
  // `push` below records them without navigating.
  routeWith((_feature, { routeName, payload }) => [routeName, payload] as never);
  jest.spyOn(navigator, 'push').mockImplementation(async page => void opened.push(page));
  startClaim(policies.filter(isEligible), 'Select policy');
  expect(opened).toEqual(expected);
});
