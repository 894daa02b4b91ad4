/** @jest-environment node */
import { PolicyChangesProvider } from '../../vostrell_mobile/policy_changes/policy_changes_provider';
import { PoliciesDataProvider } from '../../vostrell_mobile/services/policies/policies_data_provider';
import { PolicyDetailsDataProvider } from '../../vostrell_mobile/services/policy_details/policy_details_data_provider';
import { sandbox, signIn } from '../../vostrell_mobile/services/test_sandbox';
import { OpenChanges } from './open_changes';

/**
 * Belongs to helenbrooks in the samples, whom the tests sign in as.
 */
const ecn = '43100610';
/**
 * Written as it is displayed. The sandbox drops blanks before it compares, so this also finds the
 * policy stored as AU6100418.
 */
const policyNumber = 'AU 6100 418';
const { createPolicyChange, ratePolicyChange, issuePolicyChange, deletePolicyChange } = PolicyChangesProvider;

beforeEach(() => signIn('helenbrooks'));

const details = () => PolicyDetailsDataProvider.fetchPolicyDetailsData({ ecn, agreementNumber: policyNumber });

/**
 * Opens a change and takes the last vehicle off its draft, straight in the sandbox state and not
 * by a call. Trailers stand in a list of their own, so pop takes the Forester, leaves the Odyssey,
 * and never touches the Swift.
 */
async function removeVehicle() {
  const { policyChangeId } = await createPolicyChange({ policyNumber, effectiveDate: '2030-01-15' });
  sandbox.state.of(OpenChanges).open.get(policyChangeId)!.draft.vehicles.pop();
  return policyChangeId;
}

test('an issued change shows in the details and in the list, at the price that was rated', async () => {
  const policyChangeId = await removeVehicle();
  const { premium } = await ratePolicyChange(policyChangeId);
  expect(premium?.changeInCost?.amount).toBeLessThan(0);
  // Rating must leave the policy alone: both vehicles are still covered until the change is
  // issued.
  expect((await details()).vehiclesCovered).toHaveLength(2);

  const issued = await issuePolicyChange({ policyChangeId, policyNumber });
  expect(issued).toMatchObject({ policyNumber, effectiveDate: '2030-01-15', premium });
  const { vehiclesCovered, policySummary } = await details();
  expect(vehiclesCovered.map(({ model }) => model)).toEqual(['Odyssey']);
  expect(policySummary?.premiumDetail?.monthly).toBe(premium?.newMonthlyPremium?.amount);
  const { agreements } = await PoliciesDataProvider.fetchPoliciesData({ ecn });
  // The list of policies puts trailers among the vehicles, so the Swift shows here and not in
  // vehiclesCovered.
  expect(agreements?.[0].vehicleList?.map(({ model }) => model)).toEqual(['Odyssey', 'Swift']);
  // Issuing uses the change up, so its id is unknown the second time.
  await expect(issuePolicyChange({ policyChangeId, policyNumber })).rejects.toMatchObject({ statusCode: 404 });
});

test('a deleted change leaves the policy as it was', async () => {
  // Fetched before the change is opened, or the comparison would prove nothing.
  const before = await details();
  const policyChangeId = await removeVehicle();
  await deletePolicyChange(policyChangeId);
  expect(await details()).toEqual(before);
  await expect(ratePolicyChange(policyChangeId)).rejects.toMatchObject({ statusCode: 404 });
});

test("another customer's change is unknown", async () => {
  const policyChangeId = await removeVehicle();
  // The change stays open under its owner; only the session moves to another customer.
  await signIn('margaretallen');
  await expect(deletePolicyChange(policyChangeId)).rejects.toMatchObject({ statusCode: 404 });
});
