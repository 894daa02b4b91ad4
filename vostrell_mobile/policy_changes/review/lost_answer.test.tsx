/** @jest-environment node */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { navigator } from '../../../base/navigator';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { civic } from '../../../sandbox/vehicle_changes/catalogue';
import { policyDetailsPages } from '../../policy_details/pages';
import { Agreement } from '../../services/policies/agreement';
import { sandbox } from '../../services/test_sandbox';
import { openPage, press, see, type } from '../../testing/open_page';
import { acknowledge, answer, arriveAt, callsTo, manageVehicles, openChanges } from '../../testing/policy_changes';

jest.mock('../../../vostrell_ui/theme/apple_look', () => ({ hasAppleLook: false }));

async function pressNth(name: string, index: number) {
  const buttons = await screen.findAllByRole('button', { name }, { timeout: 10_000 });
  await act(async () => void fireEvent.press(buttons.at(index)!));
}

function openPolicy(userName: string) {
  const agreement = Agreement.fromJson(sandbox.state.byUserName(userName)!.policies.agreements[0]);
  return openPage(policyDetailsPages.pageOf('/policyDetails', agreement), { userName });
}

async function answerAndGoOn(question: RegExp, option: string) {
  await answer(question, option);
  await press('Continue');
}

/** Each leads to the page with "Submit". */
const flows = {
  async coverage() {
    await openPolicy('helenbrooks');
    await press('Coverages');
    await pressNth('Manage all coverages', 0);
    await press(/^Collision/);
    await press(/Collision/, 'combobox');
    await press('$250 deductible', 'option');
    await see('New coverage cost');
    await press('Continue');
    await pressNth('Review Coverages', 0);
  },
  async 'new vehicle'() {
    await manageVehicles('owenpark', 'Add');
    await type(/^Vehicle Identification Number/, civic.vin);
    await press('Continue');
    await answerAndGoOn(/loan or lease/, 'None');
    await press(/Select vehicle use/, 'combobox');
    await press('Pleasure', 'option');
    await answerAndGoOn(/previously owned/, 'Yes');
    await answerAndGoOn(/worth of customizations/, 'No');
  },
  async 'edited vehicle'() {
    await manageVehicles('ruthcole', 'Edit', '2012 Jeep Wrangler');
    await press('Continue');
    await answerAndGoOn(/worth of customizations/, 'No');
    await answerAndGoOn(/loan or lease/, 'None');
  },
  async 'removed vehicle'() {
    await manageVehicles('ruthcole', 'Remove', '2012 Jeep Wrangler');
    await press('Continue');
  },
  async address() {
    await openPolicy('owenpark');
    await press('Update Address');
    await type('Address (required)', '8 Orchard Court');
    await press('Continue');
  },
  async driver() {
    await openPolicy('carlamendez');
    await press('Drivers');
    await pressNth('Remove', -1);
    await press('Continue');
    await see('Confirm policy change');
  },
};
type Flow = keyof typeof flows;

const isOnDriverResult = () => navigator.top?.name === '/driverSuccess';
const pullDown = () => act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)!.props.onRefresh());

const ways = {
  'another attempt': () => (isOnDriverResult() ? pullDown() : press('Submit')),
  "the phone's Back": () => act(navigator.back),
  'the upper Cancel': () => pressNth('Cancel', 0),
  'the lower Cancel': () => pressNth('Cancel', -1),
  'the Back button': () => press('Back'),
  'making more changes': () => press('Make more coverage changes'),
};

const mayTryAgain = /may have gone through.*submit it again/;
const seeWarning = () => (isOnDriverResult() ? see(mayTryAgain) : acknowledge(mayTryAgain));

async function submitAndLose(flow: Flow, instead: Parameters<typeof sandbox.answer>[1]) {
  await flows[flow]();
  sandbox.answer('/issue', { method: 'GET', ...instead });
  await press('Submit');
  await seeWarning();
}

const reloads = () => callsTo('GET', '/policies').length;
const outcomesReported = () =>
  callsTo('POST', '/events')
    .map(({ body }) => body.ctmEventType)
    .filter(type => type.includes('POLICY_CHANGE'));
/** A change of drivers is reported as failed only when it is given up. */
const firstFailureOf = (flow: Flow) => (flow === 'driver' ? [] : ['UNSUCCESSFUL_POLICY_CHANGE']);

async function expectEndAtPolicy(flow: Flow) {
  await see(/may have gone through. Please check your policy/);
  await arriveAt(flow.endsWith('vehicle') ? 'Base Scroll Collection' : 'Auto Policy Details');
  await waitFor(() => expect(reloads()).toBe(1));
  await waitFor(() => expect(openChanges()).toEqual([]));
  expect(outcomesReported()).toEqual(firstFailureOf(flow));
  expect(reportError).not.toHaveBeenCalled();
}

const issued = { takesEffect: true, drop: true };

test.each<[Flow, keyof typeof ways, Parameters<typeof submitAndLose>[1]]>([
  ['coverage', 'another attempt', issued],
  ['coverage', 'the Back button', issued],
  ['coverage', 'making more changes', { drop: true }],
  ['new vehicle', 'another attempt', { takesEffect: true, body: 'broken' }],
  ['new vehicle', 'the upper Cancel', issued],
  ['edited vehicle', 'the lower Cancel', { status: 504 }],
  ['removed vehicle', "the phone's Back", { takesEffect: true, body: { premium: 7 } }],
  ['address', 'another attempt', { takesEffect: true, body: 'empty' }],
  ['address', "the phone's Back", issued],
  ['driver', 'another attempt', issued],
  ['driver', 'the lower Cancel', { takesEffect: true, body: 'empty' }],
  ['driver', "the phone's Back", { drop: true }],
])('%s: %s ends the flow at the policy, with the warning, after %j', async (flow, way, instead) => {
  await submitAndLose(flow, instead);
  await ways[way]();
  await expectEndAtPolicy(flow);
});

async function failAgain(statuses: number[]) {
  for (const status of statuses) {
    sandbox.answer('/issue', { status });
    await ways['another attempt']();
    await seeWarning();
  }
}

test.each<Flow>(['address', 'driver'])('%s: the warning outlasts later failures, until a success', async flow => {
  await submitAndLose(flow, { drop: true });
  await failAgain([504, 500, 400]);
  await ways['another attempt']();
  await see('Success!');
  await waitFor(() => expect(outcomesReported()).toEqual([...firstFailureOf(flow), 'SUCCESSFUL_POLICY_CHANGE']));
});

test('the last retry of a change of drivers ends with the warning too', async () => {
  await submitAndLose('driver', issued);
  await failAgain([500, 500, 500]);
  sandbox.answer('/issue', { status: 500 });
  await pullDown();
  await expectEndAtPolicy('driver');
});

test.each<[Flow, string]>([
  ...(Object.keys(flows) as Flow[]).map((flow): [Flow, string] => [flow, 'policyManagementPopUpMessage']),
  ['driver', 'message'],
])('%s: a refusal says why, in its %s', async (flow, text) => {
  await flows[flow]();
  sandbox.answer('/issue', { status: 400, body: { [text]: 'The policy is locked.' } });
  await press('Submit');
  await see('The policy is locked.');
});

test('a 404 without a lost answer before it is a plain failure', async () => {
  await flows.address();
  sandbox.answer('/issue', { status: 404 });
  await press('Submit');
  await acknowledge(/having trouble processing this change/);
  await ways['the lower Cancel']();
  await see('Unsaved Changes');
});
