/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { Failure } from '../../base/bloc';
import { appHolders } from '../../base/bloc_react';
import type { Instead } from '../../sandbox/switches';
import { ClaimContact } from '../claims/models/claim_contact';
import { tokenStore } from '../services/client/token_store';
import { sandbox, sent } from '../services/test_sandbox';
import { generalMessage } from '../settings';
import { signInAs } from '../testing/open_page';
import { AutoClaimBloc } from './auto_claim_bloc';
import {
  type AutoClaimEvent,
  CreateAutoClaimFnol,
  type IncidentDetails,
  RemoveOtherParty,
  SaveContactDetails,
  SaveIncidentDetails,
  SaveOtherParty,
  SaveVehicleDamage,
  SaveVehicleDetails,
  SkipOtherParties,
  SubmitClaim,
  SummaryPageViewed,
  type VehicleDetails,
} from './auto_claim_events';
import { AutoClaimState } from './auto_claim_state';
import { AutoClaimCollision } from './models/auto_claim_collision';
import { AutoClaimVehicle } from './models/auto_claim_vehicle';

const bloc = appHolders.find(AutoClaimBloc);

async function after(...events: AutoClaimEvent[]) {
  for (const event of events) await bloc.submit(event);
  return bloc.state;
}

const notice = new CreateAutoClaimFnol({
  policyNumber: 'AU-8120112',
  timeOfLoss: '03/15/2021 21:05:00',
  isInjured: true,
});
const incident = (details: Partial<IncidentDetails>) => new SaveIncidentDetails(details as IncidentDetails);
const ownVehicle = (damaged: boolean) =>
  new SaveVehicleDetails({ vehicle: new AutoClaimVehicle({ id: 'v:1', make: 'Kia' }), damaged } as VehicleDetails);
const hood = new SaveVehicleDamage(['HOOD'], 'HOOD');
const otherVehicle = (entryId: string, passengers: number) =>
  new SaveOtherParty('vehicleCollision', new AutoClaimCollision({ entryId, passengers }));
const submit = new SubmitClaim('claimAlone');
const warning = expect.stringContaining('may have gone through');
const puts = () =>
  sandbox.calls.filter(({ method, path }) => method === 'PUT' && path.includes('/claims/')).map(({ body }) => body);

beforeEach(async () => {
  await signInAs('ottokerr');
  await after(notice);
});

test.each<[Instead, string]>([
  [{ status: 400, body: { message: 'No such policy.', developerMessage: 'E17' } }, 'No such policy.'],
  [{ status: 400 }, generalMessage],
  [{ body: 'html' }, warning],
  [{ body: { claimNumber: 17 } }, warning],
  [{ body: 'empty' }, warning],
])('a first notice answered with %j fails, and leaves no earlier claim', async (instead, message) => {
  sandbox.answer('/claims', instead);
  expect(await bloc.submit(notice)).toMatchObject({ message });
  expect(bloc.state).toStrictEqual(new AutoClaimState({}));
});

test('the incident is saved at once only from the summary, and an answer can be taken back', async () => {
  await after(incident({ description: 'A deer', policeDepartment: 'County' }), new SummaryPageViewed());
  await after(incident({ description: 'An elk', policeDepartment: undefined }));
  await waitFor(() => expect(puts()).toMatchObject([{ description: 'An elk', policeDepartment: null, injury: true }]));
});

test.each<[string, Instead, string, AutoClaimEvent]>([
  [
    'contact',
    { status: 409, body: { message: 'Locked.' } },
    'Locked.',
    new SaveContactDetails(new ClaimContact({ id: 'pc:1' })),
  ],
  ['vehicle', { status: 500 }, generalMessage, ownVehicle(false)],
  ['vehicle', { takesEffect: true, body: 'empty' }, warning, ownVehicle(false)],
  ['damage', { takesEffect: true, status: 504 }, warning, hood],
  ['damage', { takesEffect: true, body: { incidentId: 7 } }, warning, hood],
])('a save of the %s answered with %j leaves the claim as it was', async (_, instead, message, save) => {
  const { autoClaimData } = await after(ownVehicle(true));
  sandbox.answer('/claims', instead);
  expect(await bloc.submit(save)).toMatchObject({ message });
  expect(bloc.state.autoClaimData).toEqual(autoClaimData);
});

test.each<[string, AutoClaimEvent]>([
  ['a save of the contact', new SaveContactDetails(new ClaimContact({ id: 'pc:1' }))],
  ['a save of the vehicle', ownVehicle(true)],
  ['the submission', submit],
])('%s does not fail over what nobody reads of its answer', async (_, event) => {
  sandbox.answer('/claims', { body: { reporter: 'Otto', vehicle: { id: 'v:1', vin: 'KNDJ', year: 2019 } } });
  expect(await bloc.submit(event)).not.toBeInstanceOf(Failure);
});

test('the saved vehicle brings its VIN and its services; without damage the marks go', async () => {
  expect((await after(ownVehicle(true), hood, ownVehicle(true))).autoClaimData).toMatchObject({
    vehicle: { id: 'v:1', make: 'Kia', vin: 'KNDJP3A56K7018842' },
    serviceOfferings: [{ type: 'rentalCar' }],
    incidentId: 'inc:A0000101',
    damageLocations: ['HOOD'],
  });
  expect((await after(ownVehicle(false))).autoClaimData.damageLocations).toBeUndefined();
});

test('marks from a damage page that Back led to make the vehicle a damaged one', async () => {
  await after(ownVehicle(false), hood, submit);
  expect(sent().body).toMatchObject({ status: 'SUBMIT', damaged: true, damageLocations: ['HOOD'] });
});

test('an other party is replaced where it stands, and added again only after its removal', async () => {
  await after(otherVehicle('a', 1), otherVehicle('b', 2), otherVehicle('a', 3));
  await after(new RemoveOtherParty('vehicleCollision', 'a'), otherVehicle('a', 4));
  await after(new SkipOtherParties('fixedObjectCollision'), submit);
  const passengers = puts().map(({ collisions }) => collisions.map((one: AutoClaimCollision) => one.passengers));
  expect(passengers).toEqual([[1], [1, 2], [3, 2], [2], [2, 4], [2, 4]]);
  expect(sent().body).toMatchObject({ hasRemovedVehicleCollision: true, hasSkippedFixedObjectCollision: true });
  expect(sent().body).not.toHaveProperty('hasSkippedVehicleCollision');
});

test('neither a failed save in the background nor a failed submission stops the next try', async () => {
  await after(ownVehicle(true), hood);
  sandbox.answer('/claims', { drop: true, times: 2 });
  await after(otherVehicle('a', 1));
  expect(await bloc.submit(submit)).toBeInstanceOf(Failure);

  expect(await bloc.submit(submit)).toHaveProperty('state');
  expect(bloc.state.autoClaimData).toMatchObject({ claimNumber: 'A0000101', adjuster: { displayName: 'Cy Dale' } });
  expect(sent().body).toMatchObject({ status: 'SUBMIT', damageLocations: ['HOOD'], collisions: [{ passengers: 1 }] });
});

test.each<Instead>([{ body: 'broken' }, { body: 'empty' }, { body: [] }, { body: { adjuster: 17 } }, { status: 504 }])(
  '%j is no accepted submission, but may be one, whatever a second try is told',
  async instead => {
    sandbox.answer('/claims', instead);
    sandbox.answer('/claims', { status: 409 });
    expect(await bloc.submit(submit)).toBeInstanceOf(Failure);
    expect((await after(submit)).mayBeSubmitted).toBe(true);
  },
);

test('a save that still waits at sign-out is never sent', async () => {
  sandbox.answer('/claims', { delay: 500 });
  await after(otherVehicle('a', 1), otherVehicle('b', 2));
  await waitFor(() => expect(puts()).toHaveLength(1));
  appHolders.logout();
  await tokenStore.clear();
  await signInAs('unasole');
  await new Promise(resolve => setTimeout(resolve, 1000));
  expect(puts()).toHaveLength(1);
});
