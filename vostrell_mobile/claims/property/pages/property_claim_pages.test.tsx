/** @jest-environment node */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { appHolders } from '../../../../base/bloc_react';
import { navigator } from '../../../../base/navigator';
import { AuthBloc } from '../../../services/auth_bloc';
import { Agreement } from '../../../services/policies/agreement';
import { nulls, sandbox, sent } from '../../../services/test_sandbox';
import { claimsWereLoaded } from '../../../testing/auto_claim';
import { confirm, openPage, press, see, signInAs, type } from '../../../testing/open_page';
import { CreatePropertyClaim, PropertyClaimsBloc, SetIncidentDetails } from '../property_claims_bloc';
import { steps } from '../steps';

type Step =
  | '/propertyClaimIncidentDetails'
  | '/propertyClaimContactInformation'
  | '/propertyClaimAreasOfDamage'
  | '/propertyClaimAdditionalDetails'
  | '/propertyClaimSummary';

/** Opens a page of a claim that has been created, and has this cause. */
async function openStep(step: Step, causeKey?: string) {
  await signInAs('ritamoss');
  const bloc = new PropertyClaimsBloc({ ecn: '48120102', policyNumber: 'HO-8120102' });
  await bloc.submit(new CreatePropertyClaim({ date: '03/15/2021', time: '2:05 PM' }));
  const incidentCause = bloc.state.incidentCauses.find(({ key }) => key === causeKey);
  await bloc.submit(new SetIncidentDetails({ incidentCause }));
  appHolders.find(AuthBloc).logout();
  await openPage(steps.pageOf(step, bloc), { userName: 'ritamoss' });
  return bloc;
}

async function answer(question: RegExp, choice: string) {
  const radio = within(await screen.findByLabelText(question)).getByRole('radio', { name: choice });
  await act(async () => void fireEvent.press(radio));
}

async function choose(question: RegExp, option: string | RegExp) {
  await press(question, 'combobox');
  await press(option, 'option');
}

test('the first page refuses what is no date or no time, and forgets both at "Yes"', async () => {
  const policy = new Agreement({ number: 'HO-8120102' });
  await openPage(steps.pageOf('/propertyClaimGettingStarted', policy), { userName: 'ritamoss' });
  await press('No', 'radio');
  await type(/Incident date/, '02/30/2021');
  await type(/Incident time/, '13:05 PM');
  await press('Continue');
  await screen.findByText('Invalid date', { includeHiddenElements: true });
  await screen.findByText('Enter valid time with am / pm', { includeHiddenElements: true });

  await press('Yes', 'radio');
  await press('No', 'radio');
  expect(screen.getByLabelText(/Incident date/)).toHaveDisplayValue('');
});

test('the questions about water follow cause and source, and hidden answers are not kept', async () => {
  const bloc = await openStep('/propertyClaimIncidentDetails');
  await choose(/What caused/, /^Water damage, not from weather/);
  await choose(/primary source/, 'Plumbing or appliance');
  await answer(/Is the water turned off/, 'No');
  await see(/turn off the water main/);

  await choose(/What caused/, /^Water damage, from weather/);
  expect(screen.queryByText('Is the water turned off?')).toBeNull();
  await press(/primary source/, 'combobox');
  expect(screen.queryByText('Plumbing or appliance')).toBeNull();
  await press('Roof leak', 'option');
  await answer(/Is the roof damaged/, 'Yes');
  await type(/Describe what happened/, 'It drips.');
  await press("I don't know");
  await press('Continue');

  await see("Who's reporting this claim?");
  expect(bloc.state.incident).toEqual({
    incidentCause: expect.objectContaining({ key: 'WATER_WEATHER' }),
    incidentCauseFromWater: expect.objectContaining({ key: 'ROOF_LEAK' }),
    describeWhatHappened: 'It drips.',
    isTheRoofDamaged: 'yes',
  });
});

test('a work number is sent with its extension and without a word on text messages', async () => {
  await openStep('/propertyClaimContactInformation', 'LOST_ITEM');
  await type(/^Email/, ' rita@example.com ');
  await type(/Preferred phone number/, '2175550102');
  await press(/Text me updates/, 'checkbox');
  await choose(/Phone type/, 'Work');
  await type(/Extension/, '12');
  await press('Continue');
  await see(/^You are filing a claim/);
  await press('Continue');

  await press('Contact details');
  await see('217-555-0102 ext. 12');
  expect(sent().body.reporter).toMatchObject({
    id: 'pc:1',
    email: 'rita@example.com',
    optInTextMessage: null,
    phoneNumber: { number: '217-555-0102', type: 'Work', phoneExtension: '12', preferred: null },
  });
});

test.each([
  ['a trust', [{ id: 'pc:9', type: 'ORGANIZATION', organizationName: 'Moss Family Trust' }], ['Moss Family Trust']],
  ['nobody', [], []],
])('a claim on a policy that names %s gets its reporter', async (_, policyContacts, offered) => {
  const answer = { claimNumber: 'P0000101', policyContacts };
  sandbox.answer('/claims', { method: 'POST', takesEffect: true, body: answer });
  await openStep('/propertyClaimContactInformation', 'LOST_ITEM');
  for (const name of offered) await press(name, 'radio');
  await type(/^Email/, 'rita@example.com');
  await type(/Preferred phone number/, '2175550102');
  await press('Continue');
  await see(/^You are filing a claim/);
  await press('Continue');
  await see('Claim summary');
  expect(sent().body.reporter).toMatchObject({ organizationName: offered[0] ?? null, email: 'rita@example.com' });
});

test('damaged areas are taken back with the damage to the home', async () => {
  const bloc = await openStep('/propertyClaimAreasOfDamage', 'FIRE');
  await answer(/Was your home/, 'Yes');
  await press(/Roof/, 'checkbox');
  for (const question of [/structural roof/, /another structure/, /vehicle or boat/, /other loss/, /Was your home/]) {
    await answer(question, 'No');
  }
  await press('Continue');
  await see('Additional details');
  expect(bloc.state.areas).toEqual({
    homeDamaged: 'no',
    damageLocations: [],
    secondaryStructuralDamage: 'no',
    vehicleDamage: 'no',
    isOtherDamage: 'no',
  });
});

test('a saved estimate is taken back with the contractor', async () => {
  await openStep('/propertyClaimAdditionalDetails', 'WIND');
  for (const question of [/tree cause/, /arranged for/, /received an estimate/]) await answer(question, 'Yes');
  for (const question of [/tree fall/, /repairs been completed/]) await answer(question, 'No');
  await type(/^Contractor name/, 'Top Roofing');
  await type(/^Total amount/, '1250');
  await press('Continue');
  await press('Your additional details');
  expect(sent().body).toMatchObject({ treeCausedDamage: true, treeObstruction: false, repairEstimate: 1250 });

  await press('Edit');
  await answer(/arranged for/, 'No');
  await press('Continue');
  await see('Claim summary');
  expect(sent().body).toMatchObject({ repairScheduled: false, ...nulls('contractor repairEstimate repairComplete') });
});

test('what a fallen tree did is no question once the cause is a fire', async () => {
  const bloc = await openStep('/propertyClaimAdditionalDetails', 'WIND');
  for (const question of [/tree cause/, /tree fall/]) await answer(question, 'Yes');
  await answer(/arranged for/, 'No');
  await press('Continue');
  await see('Claim summary');

  const incidentCause = bloc.state.incidentCauses.find(({ key }) => key === 'FIRE');
  await bloc.submit(new SetIncidentDetails({ incidentCause }));
  await act(async () => navigator.restart(steps.pageOf('/propertyClaimAdditionalDetails', bloc)));
  await press('Continue');
  await see('Claim summary');
  expect(sent().body).toMatchObject({ incidentCause: 'FIRE', ...nulls('treeCausedDamage treeObstruction') });
});

test('a theft from a vehicle has questions of its own, and Back asks before it leaves the claim', async () => {
  await openStep('/propertyClaimAreasOfDamage', 'THEFT_FROM_VEHICLE');
  expect(screen.getAllByText(/\?$/).map(question => String(question.props.children).slice(0, 16))).toEqual([
    'Was personal pro',
    'Was your vehicle',
    'Did any form of ',
    'Was there any ot',
  ]);
  await act(async () => void navigator.back());
  await press('GO BACK');
  expect(navigator.top?.name).toBe('/propertyClaimAreasOfDamage');
  await act(async () => void navigator.back());
  await press('OK');
  expect(navigator.top?.name).toBe('/baseScrollCollection');
});

test('"Cancel" after a lost submission repeats the warning, and loads the claims', async () => {
  await openStep('/propertyClaimSummary', 'LOST_ITEM');
  for (const instead of [{ drop: true }, { status: 500 }]) {
    sandbox.answer('/claims/', instead);
    await confirm('Submit claim');
    await see(/may have gone through/);
    await press('OK');
  }
  await press('Cancel');
  await see(/P0000101 may have gone through/);
  await press('Yes');
  await waitFor(() => expect(claimsWereLoaded()).toBe(true));
});
