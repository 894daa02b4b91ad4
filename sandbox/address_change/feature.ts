/*
 * Changes a policy's mailing address in one call: it opens a policy change, puts the address in
 * its draft and answers with the rating.
 */
import { family, type Feature, signedIn } from '../calls/service';
import { ChangeRefusal, OpenChanges } from '../policy_changes/open_changes';

/** One call opens the change, moves the policy and rates it. */
const calls = family().put('/policy-changes/mailing-address', signedIn, c => {
  const { policyAddress, policyChangeRequest } = c.var.body;
  // Checked before `create`, so an incomplete address opens no change. An empty part counts as
  // missing.
  const isComplete = ['addressLine1', 'city', 'state', 'postalCode'].every(part => policyAddress?.[part]);
  if (!isComplete) throw new ChangeRefusal('The address is not complete.');
  const change = c.var.state.of(OpenChanges).create(c.var.customer, policyChangeRequest);
  // Keeps the former address id, whatever the request sends.
  change.draft.address = { ...policyAddress, addressId: change.before.address.addressId };
  return c.json({ ...change.rated, policyNumber: change.policy.displayNumber, policyAddress: change.draft.address });
});

export const addressChange: Feature = { calls: [calls] };
