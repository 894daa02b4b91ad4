/** @jest-environment node */
import type { Instead } from '../../sandbox/switches';
import { signedInCustomer } from '../services/signed_in_customer';
import { sandbox, sent } from '../services/test_sandbox';
import { signInAs } from '../testing/open_page';
import { ClaimsBloc, RetrieveCustomerClaims } from './claims_bloc';

let bloc: ClaimsBloc;

/**
 * The answer must be replaced before the event goes out. Awaiting submit means that the returned
 * state is the one after the load.
 */
async function load(instead?: Instead) {
  if (instead) sandbox.answer('/claims', instead);
  const { ecn, idToken } = signedInCustomer();
  await bloc.submit(new RetrieveCustomerClaims(ecn, idToken));
  return bloc.state;
}

// Signing in comes first, because load reads the customer's number and token.
beforeEach(async () => {
  await signInAs('annfield');
  bloc = new ClaimsBloc();
});

test('loads the claims with both tokens of the customer', async () => {
  // GENERAL is still in the list here; leaving it out is up to the tiles.
  expect((await load()).data?.map(({ type }) => type)).toEqual(['PROPERTY', 'GLASS', 'GENERAL', 'AUTO']);
  expect(sent()).toMatchObject({
    call: 'GET customers/48120101/claims',
    headers: { 'x-vl-identifier': signedInCustomer().idToken, authorization: expect.stringMatching(/^Bearer ./) },
  });
});

test.each<Instead>([{ body: 'empty' }, { body: { data: null } }, { body: { data: [] } }])(
  'has no claims at %j',
  async instead => expect(await load(instead)).toEqual({ data: [] }),
);

test.each<Instead>([{ status: 500 }, { body: 'html' }, { body: { data: [{ policeNotified: 'true' }] } }])(
  'fails, and drops the list it had, at %j',
  async instead => {
    // Fills the state first, so that a list left over after the failure would show in the
    // comparison.
    await load();
    expect(await load(instead)).toEqual({ hasFailed: true });
  },
);
