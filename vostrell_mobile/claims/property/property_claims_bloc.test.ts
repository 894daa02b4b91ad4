/** @jest-environment node */
import type { Failure } from '../../../base/bloc';
import type { Instead } from '../../../sandbox/switches';
import { sandbox, sent } from '../../services/test_sandbox';
import { signInAs } from '../../testing/open_page';
import { ClaimContact } from '../models/claim_contact';
import { Damage, Incident } from '../models/claim_types';
import {
  CreatePropertyClaim,
  PropertyClaimsBloc,
  type PropertyClaimsEvent,
  SaveAdditionalDetails,
  SaveReporter,
  SaveAreasOfDamage,
  SetIncidentDetails,
  SubmitPropertyClaim,
} from './property_claims_bloc';

/**
 * Made anew before each test, so that answers and claims do not carry over.
 */
let bloc: PropertyClaimsBloc;

/**
 * Awaits each event before the next, since later events build on the state that earlier ones
 * leave, such as the claim and its number. The results are not checked here, so a failed step
 * shows only in the returned state.
 */
async function after(...events: PropertyClaimsEvent[]) {
  for (const event of events) await bloc.submit(event);
  return bloc.state;
}
/**
 * Relies on `submit` resolving with the failure instead of rejecting. If the event succeeds there
 * is no `message`, and the `toMatch` that follows fails the test.
 */
const failureOf = async (event: PropertyClaimsEvent) => ((await bloc.submit(event)) as Failure).message;
const create = new CreatePropertyClaim({ date: '03/15/2021', time: '2:05 PM' });
/**
 * The key alone is enough here: it is what goes into the claim and what decides whether answers
 * about damage are dropped.
 */
const causedBy = (key: string) => new SetIncidentDetails({ incidentCause: new Incident({ key }) });
const submit = new SubmitPropertyClaim();

// The recorded calls are emptied last, so that requests made while signing in are not counted in
// the tests.
beforeEach(async () => {
  await signInAs('annfield');
  bloc = new PropertyClaimsBloc({ ecn: '48120101', policyNumber: 'HO-8120101' });
  sandbox.calls.length = 0;
});

// Covers an error status, a lost connection and a body that is not a list. Each must fail the
// creation before any claim has been opened.
test.each<[string, Instead]>([
  ['incidents', { status: 500 }],
  ['incidents', { drop: true }],
  ['damages', { body: {} }],
])('the list of %s fails: the second try opens the only claim', async (list, instead) => {
  sandbox.answer(`claim-types/${list}`, instead);
  expect(await failureOf(create)).toMatch(/^There was an unexpected problem creating your claim/);

  // The same bloc tries again. The claim number here and the single POST below show that the
  // failed first try did not open a claim.
  const state = await after(create);
  expect(state).toMatchObject({ claim: { claimNumber: 'P0000101' } });
  expect(state.incidentCausesWater.map(({ key }) => key)).toEqual([
    'PLUMBING',
    'ROOF_LEAK',
    'SEWER_BACKUP',
    'WATER_OTHER',
  ]);
  // The lists are fetched without an authorization header, so this filter leaves the calls that
  // concern the claim itself: one notice.
  const withToken = sandbox.calls.filter(({ headers }) => headers.authorization);
  expect(withToken.map(({ method }) => method)).toEqual(['POST']);
});

// In the first three rows the service opens the claim but its answer is lost, empty or malformed,
// so the customer is told that it may exist. A status of 500 counts as a refusal and gets the
// plain message.
test.each<[Instead, RegExp]>([
  [{ takesEffect: true, drop: true }, /starting your claim may have gone through/],
  [{ takesEffect: true, body: 'empty' }, /starting your claim may have gone through/],
  [{ takesEffect: true, body: { claimNumber: 7 } }, /starting your claim may have gone through/],
  [{ status: 500 }, /^There was an unexpected problem creating your claim/],
])('a first notice that is answered %j says %s', async (instead, message) => {
  sandbox.answer('/claims', { method: 'POST', ...instead });
  expect(await failureOf(create)).toMatch(message);
});

test('a claim without answers is sent whole, to its number', async () => {
  await after(create, submit);
  const { call, body } = sent();
  expect(call).toBe('PUT customers/48120101/claims/P0000101');
  // Unanswered fields are sent as null and not left out, as `location` and `foodSpoiled` show
  // below. A field added to the claim changes this count.
  expect(Object.keys(body)).toHaveLength(38);
  expect(body).toMatchObject({
    status: 'SUBMIT',
    id: 'cc:P0000101',
    damageLocations: [],
    location: null,
    foodSpoiled: null,
  });
});

// The same saved answers under two causes. WIND keeps them: "no" becomes false and "$1,500.00"
// becomes 1500. THEFT empties both groups, so the list is sent as [] and the other two as null.
test.each([
  ['WIND', { damageLocations: ['ROOF'], vehicleDamage: false, repairEstimate: 1500 }],
  ['THEFT', { damageLocations: [], vehicleDamage: null, repairEstimate: null }],
])('what was saved about the damage, after the cause has become %s', async (key, expected) => {
  // The cause comes after the saves on purpose: setting it is what drops the answers that were
  // already there.
  await after(
    create,
    new SaveAreasOfDamage({ damageLocations: [new Damage({ key: 'ROOF' })], vehicleDamage: 'no' }),
    new SaveAdditionalDetails({ estimatedAmount: '$1,500.00' }),
    causedBy(key),
    submit,
  );
  expect(sent().body).toMatchObject({ incidentCause: key, ...expected });
});

const notUpdated = /^There was an error updating your claim/;

test.each<[Instead, RegExp]>([
  [{ status: 500 }, notUpdated],
  [{ body: 'empty' }, /saving this page may have gone through/],
  [{ body: { claimNumber: 7 } }, /saving this page may have gone through/],
])('a save that is answered %j says %s, and keeps claim and answers for the next try', async (instead, message) => {
  const saveReporter = new SaveReporter(new ClaimContact({ id: 'pc:1' }));
  await after(create, saveReporter, causedBy('HAIL'));
  sandbox.answer('/claims/', instead);
  expect(await failureOf(saveReporter)).toMatch(message);
  // The reporter that was entered stays in the state although the save failed; only the flag says
  // that it is not saved.
  expect(bloc.state).toMatchObject({ isReporterSaved: false, reporter: { id: 'pc:1' } });
  // HAIL was only put into the state and not saved on its own, so its presence here shows that a
  // save sends the answers of other pages too.
  expect(await after(saveReporter)).toMatchObject({
    isReporterSaved: true,
    claim: { claimNumber: 'P0000101', incidentCause: 'HAIL', reporter: { id: 'pc:1' } },
  });
});

/**
 * Requires the phone number and then the claim number, so the customer knows whom to ask and about
 * what.
 */
const warning = /may have gone through.* 1-800-555-0123 .* P0000101/;

test.each<[Instead, RegExp]>([
  [{ takesEffect: true, drop: true }, warning],
  [{ takesEffect: true, body: 'empty' }, warning],
  [{ takesEffect: true, body: { claimNumber: 7 } }, warning],
  [{ status: 500 }, notUpdated],
])('a submission that is answered %j says %s, and can be repeated', async (instead, message) => {
  // Starts from a fresh claim, so no earlier lost submission affects the message in the row with
  // status 500.
  await after(create);
  sandbox.answer('/claims/', instead);
  expect(await failureOf(submit)).toMatch(message);
  expect(await after(submit)).toMatchObject({ claim: { status: 'SUBMIT' } });
});
