/*
 * Answers the calls for policy details, retirement plans, documents and the coverages of an open
 * change. Policies are looked up among those of the signed-in customer, so a number that belongs
 * to someone else gives 404. Details and documents are derived at each request; only the coverages
 * call writes, and it writes to the draft of a change, not to the policy.
 */
import { pdf } from '../calls/pdf';
import { family, type Feature, Refusal, signedIn } from '../calls/service';
import { changeOf } from '../policy_changes/open_changes';
import { detailsAnswer } from './answers';
import { detailsOf, policyOf } from './auto_policy';
import { allCoverages, choiceKey, failing } from './coverages';
import { documentGroups } from './documents';
import { retirementAnswer } from './retirement';
import { samples } from './samples';

const calls = family()
  .get('/customers/:ecn/policies/:number', signedIn, c => {
    const policy = policyOf(c.var.customer, c.req.param('number'));
    const details = detailsOf(c.var.customer, policy);
    if (details.fails) throw new Refusal(500, 'The policy is out of reach.');
    return c.json(detailsAnswer(policy, details));
  })
  .get('/retirement-accounts/:number', signedIn, c =>
    c.json(retirementAnswer(policyOf(c.var.customer, c.req.param('number')))),
  )
  .get('/documents/details/policy/:number', signedIn, c =>
    c.json({ documentGroups: documentGroups(policyOf(c.var.customer, c.req.param('number'))) }),
  )
  .get('/documents/:id{POL-[^/]+}', signedIn, c => {
    // The papers are made again from all policies of the customer, and the id is matched against
    // them; none are stored.
    const papers = c.var.customer.policies.agreements.flatMap(documentGroups).flatMap(({ documents }) => documents);
    const paper = papers.find(({ documentId }) => documentId === c.req.param('id'));
    if (!paper) throw new Refusal(404, 'This document is not in the archive.');
    const page = pdf([paper.documentTitle, paper.effectiveDate, `Policy ${paper.policyNumber}`]);
    return c.body(page, 200, { 'Content-Type': 'application/pdf' });
  })
  .put('/policy-changes/:change/coverages', signedIn, c => {
    const change = changeOf(c);
    // Starts from the choices before the change, not from the draft, so a coverage left out of
    // this request falls back to what the policy had.
    const choices = { ...change.before.choices };
    for (const { coverageId, coverableId, selectedValue } of c.var.body.coverages) {
      const [{ value }] = selectedValue;
      // Throws before the draft is touched, so a failed request leaves the earlier choices in
      // place.
      if (coverageId === failing.coverageId && value === failing.value) throw new Refusal(500, 'The rating failed.');
      choices[choiceKey(coverageId, coverableId)] = value;
    }
    change.draft.choices = choices;
    // The coverages come last to take precedence over a field of the same name.
    return c.json({ ...change.rated, coverages: allCoverages(change.draft) });
  });

export const policyDetails: Feature = { calls: [calls], samples };
