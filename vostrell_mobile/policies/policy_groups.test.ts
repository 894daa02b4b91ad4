import { Agreement } from '../services/policies/agreement';
import { PoliciesResponse } from '../services/policies/policies_response';
import { entriesOf, inGroups } from './policy_groups';

const agent = { fullName: 'Joe Hart' };
const auto = { number: 'auto', orgIdentifier: 'INSURANCE', agreementLabel: 'Auto' };
const life = { number: 'life', orgIdentifier: 'FINANCIAL', agreementLabel: 'Fixed Life' };
const shop = { number: 'shop', orgIdentifier: 'INSURANCE', agreementLabel: 'Auto', type: 'Commercial' };
const travel = { number: 'travel', orgIdentifier: 'INSURANCE', agreementLabel: 'Travel' };
const [rex, tom] = ['rex', 'tom'].map(number => ({ number, orgIdentifier: 'PET', system: 'KDQ' }));

const shown = (policies: readonly Agreement[]) =>
  entriesOf(policies).map(entry => [entry].flat().map(({ reference }) => reference));

test('groups agents, personal policies, accounts, pets and companies, and passes over what it cannot show', () => {
  const json = { agents: [agent], agreements: [shop, rex, life, travel, auto, tom] };
  expect(shown(inGroups(PoliciesResponse.fromJson(json)))).toEqual([
    ['Joe Hart'],
    ['auto'],
    ['life'],
    ['rex', 'tom'],
    ['shop'],
  ]);
  expect(shown(inGroups(PoliciesResponse.fromJson({ ...json, isRetirementPlanOnly: true })))[0]).toEqual(['auto']);
});

test('in the customer’s own order all pets stand where the first one does', () => {
  const policies = [tom, auto, agent, rex, travel].map(json => Agreement.fromJson(json));
  expect(shown(policies)).toEqual([['tom', 'rex'], ['auto'], ['Joe Hart']]);
});

test('a policy that can be changed is shown without its trailers', () => {
  const vehicleList = [{ vin: 'car' }, { vin: 'trailer', vehicleType: 'Trailer_Ext' }];
  const vehiclesOf = (more: object) =>
    entriesOf([Agreement.fromJson({ ...auto, vehicleList, ...more })])
      .flat()
      .flatMap(policy => policy.vehicleList?.map(({ vin }) => vin));
  expect(vehiclesOf({ system: 'POLICY_CENTER', eligibleForPolicyChange: true })).toEqual(['car']);
  expect(vehiclesOf({ system: 'POLICY_CENTER' })).toEqual(['car', 'trailer']);
});
