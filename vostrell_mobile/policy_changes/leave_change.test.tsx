/** @jest-environment node */
import { act, waitFor } from '@testing-library/react-native';
import { appHolders } from '../../base/bloc_react';
import { navigator } from '../../base/navigator';
import { policyDetailsPages } from '../policy_details/pages';
import { Agreement } from '../services/policies/agreement';
import { PoliciesBloc, PoliciesLoadData } from '../services/policies/policies_bloc';
import { PolicyDetailsBloc, PolicyDetailsLoadData } from '../services/policy_details/policy_details_bloc';
import { signedInCustomer } from '../services/signed_in_customer';
import { sandbox } from '../services/test_sandbox';
import { press } from '../testing/open_page';
import { arriveAt, callsTo, manageVehicles } from '../testing/policy_changes';

/** The service says so when the customer is back at home. */
async function cancelWhatWasIssued() {
  await manageVehicles('ruthcole', 'Edit', '2012 Jeep Wrangler');
  await appHolders.find(PoliciesBloc).submit(new PoliciesLoadData(signedInCustomer().ecn));
  await press('Continue');
  await arriveAt('Edit a Vehicle - Customization');
  sandbox.answer('policy-changes/', { method: 'DELETE', status: 404, delay: 300 });
  await press('Cancel');
  await press('Yes');
  await waitFor(() => expect(navigator.top?.name).toBe('/baseScrollCollection'));
}

const policy = () => Agreement.fromJson(sandbox.state.byUserName('ruthcole')!.policies.agreements[0]);

test.each([
  ['at home', () => {}],
  ['at the policy', () => void navigator.push(policyDetailsPages.pageOf('/policyDetails', policy()))],
])('a change that was issued before it was cancelled shows to who is %s', async (_, goOn) => {
  await cancelWhatWasIssued();
  await act(async () => goOn());
  await waitFor(() => expect(callsTo('GET', '/policies')).toHaveLength(2));
  const isAnew = ({ headers }: { headers: Record<string, string> }) => headers['x-vl-cache-control'] === 'true';
  await waitFor(() => expect(callsTo('GET', `/policies/${policy().number}`).filter(isAnew)).toHaveLength(1));
});

test('who waits for roadside help by then gets it', async () => {
  await cancelWhatWasIssued();
  sandbox.answer(policy().number!, { delay: 600 });
  const load = new PolicyDetailsLoadData(policy(), signedInCustomer().ecn, { loadForRsa: true });
  expect(await appHolders.find(PolicyDetailsBloc).submit(load)).not.toBe('dropped');
});
