/*
 * Opens, rates, issues and deletes policy changes. Creating one returns the identifier that the
 * other calls need in their path; issuing or deleting closes it, after which `changeOf` answers
 * 404.
 */
import { family, type Feature, Refusal, signedIn } from '../calls/service';
import { summaryOf } from '../policy_details/answers';
import { policyOf } from '../policy_details/auto_policy';
import { changeOf, OpenChanges } from './open_changes';

/** What changes of all kinds share. The calls that alter one stand with their features. */
const calls = family()
  .post('/policy-changes/', signedIn, c => {
    const { policyChangeId, effectiveDate } = c.var.state.of(OpenChanges).create(c.var.customer, c.var.body);
    return c.json({ policyChangeId, effectiveDate }, 201);
  })
  .patch('/policy-changes/:change/rate', signedIn, c => c.json(changeOf(c).rated))
  .get('/policy-changes/:change/:number/issue', signedIn, c => {
    const change = changeOf(c);
    const { policy, draft, effectiveDate, premium } = change;
    // Compares objects, not numbers: the policy named in the path must be the one that the change
    // was opened for.
    if (policyOf(c.var.customer, c.req.param('number')) !== policy) throw new Refusal(404, 'Not this policy’s change.');
    c.var.state.of(OpenChanges).issue(change);
    // This GET alters state, so its answer must not be stored and replayed.
    c.header('Cache-Control', 'no-store');
    return c.json({ ...summaryOf(policy, draft), effectiveDate, termType: 'Annual', premium });
  })
  .delete('/policy-changes/:change', signedIn, c => {
    // Deleting twice gives 404 the second time.
    c.var.state.of(OpenChanges).close(changeOf(c));
    return c.body(null, 204);
  });

export const policyChanges: Feature = { calls: [calls] };
