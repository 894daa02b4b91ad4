import { render, screen } from '@testing-library/react-native';
import { routeWith } from '../../base/navigator';
import { featureRouter } from '../feature_router';
import { PoliciesResponse } from '../services/policies/policies_response';
import { PolicyList } from './policy_list';
import { ReorderPoliciesButtonConfigData } from './reorder/reorder_config';

routeWith(featureRouter);
jest.mock('./action_bar', () => ({ ActionBar: () => null })); // its shortcuts need the holders of other features

const agent = { fullName: 'Joe Hart' };
const auto = { number: 'A1', orgIdentifier: 'INSURANCE', agreementLabel: 'Auto', displayTitle: 'Auto' };
const travel = { number: 'T1', orgIdentifier: 'INSURANCE', agreementLabel: 'Travel' };
const pets = ['P1', 'P2'].map(number => ({ number, orgIdentifier: 'PET', system: 'KDQ' }));

function show(json: object, hasCustomOrder = false) {
  const data = PoliciesResponse.fromJson(json);
  render(
    <PolicyList
      data={data}
      displayList={data.policyDashboardItems}
      hasCustomOrder={hasCustomOrder}
      reorderConfig={new ReorderPoliciesButtonConfigData({ isEnabled: true })}
      footer={<></>}
      onRefresh={() => {}}
    />,
  );
}

test.each([
  ['one policy', { agreements: [auto] }, false],
  ['pets alone', { agreements: pets }, false],
  ['a policy and an agent', { agreements: [auto], agents: [agent] }, true],
  ['a policy and pets', { agreements: [auto, ...pets] }, true],
  ['a policy and one without a tile', { agreements: [auto, travel] }, true],
])('whether reordering is offered for %s', (_, json, isOffered) => {
  show(json);
  expect(screen.queryByText('Reorder your policies') !== null).toBe(isOffered);
});

test.each([false, true])('an account without a number is no agent (own order: %s)', hasCustomOrder => {
  const ira = { orgIdentifier: 'FINANCIAL', agreementLabel: 'IRA', displayTitle: 'Roth IRA' };
  show({ agents: [agent], agreements: [ira] }, hasCustomOrder);
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual(['Agent information', 'Roth IRA']);
});
