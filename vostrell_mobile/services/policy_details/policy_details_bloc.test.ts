/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { Agreement } from '../policies/agreement';
import { sandbox, sent, signIn } from '../test_sandbox';
import {
  EvaluateRSACandidates,
  PolicyDetailsBloc,
  PolicyDetailsLoadData,
  PolicyDetailsLoadDocuments,
} from './policy_details_bloc';
import { PolicyDetailsDataProvider } from './policy_details_data_provider';

const ecn = '43100610';
const detailsPath = `${ecn}/policies/`;
const policy = (agreementRoleTypes = ['Owner']) => new Agreement({ displayNumber: 'AU 6100 418', agreementRoleTypes });

beforeEach(() => signIn('helenbrooks'));

async function stateAfter(event: PolicyDetailsLoadData | PolicyDetailsLoadDocuments | EvaluateRSACandidates) {
  const bloc = new PolicyDetailsBloc();
  await bloc.submit(event);
  return bloc.state;
}
const load = (agreement = policy()) => stateAfter(new PolicyDetailsLoadData(agreement, ecn));

test('the details come by the display number, and then the documents of 15 months', async () => {
  const { data, canShowPolicyDocs } = await load();
  expect(data?.vehiclesCovered).toHaveLength(2);
  expect(data?.documentGroups).toHaveLength(3);
  expect(canShowPolicyDocs).toBe(true);
  expect(sent().call).toBe('GET documents/details/policy/AU 6100 418');
  const start = new Date();
  start.setMonth(start.getMonth() - 15);
  expect(sandbox.calls.at(-1)?.query).toEqual({ startDate: start.toLocaleDateString('sv').replaceAll('-', '') });
});

test.each([
  [['Driver', 'Internet Access'], true, true],
  [['Owner'], true, true],
  [['Owner'], undefined, false],
  [['owner'], true, false],
  [[], true, false],
])('roles %j on a policy whose eligibility is %s may change it: %s', async (roles, eligibleForPolicyChange, may) => {
  sandbox.answer(detailsPath, { body: { eligibleForPolicyChange } });
  expect((await load(policy(roles))).canMakePolicyChange).toBe(may);
});

const lists = { coverageDetails: [], driverCoverageDetails: [], featureCoverages: [], policyCoverages: [] };
test.each([
  ['a failure', { status: 500 }],
  ['a missing list', { body: { coverages: { ...lists, featureCoverages: null } } }],
  [
    'a coverage without terms',
    { body: { coverages: { ...lists, policyCoverages: [{ coverageCost: [], selectedValue: [] }] } } },
  ],
  ['a value of the wrong type', { body: { drivers: [{ driverId: '1' }] } }],
])('%s leaves no details', async (_, answer) => {
  sandbox.answer(detailsPath, answer);
  const { hasFailed, data } = await load();
  expect([hasFailed, data]).toEqual([true, undefined]);
});

test('documents that fail cost an auto policy nothing, and a property policy its page', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  sandbox.answer('documents/details', { status: 500, times: 2 });
  expect((await load()).data?.vehiclesCovered).toHaveLength(2);
  expect((await stateAfter(new PolicyDetailsLoadDocuments('HO-6100745'))).hasFailed).toBe(true);
});

test('documents that do not come hold up no other request', async () => {
  jest.spyOn(PolicyDetailsDataProvider, 'fetchPolicyDocumentsData').mockReturnValueOnce(new Promise(() => {}));
  const bloc = new PolicyDetailsBloc().add(new PolicyDetailsLoadData(policy(), ecn));
  await waitFor(() => expect(bloc.state.data).toBeDefined());
  await bloc.submit(new PolicyDetailsLoadData(policy(), ecn, { cacheValue: 'true' }));
  expect(bloc.state.data?.documentGroups).toHaveLength(3);
});

test('groups without documents are not worth a section', async () => {
  sandbox.answer('documents/details', { body: { documentGroups: [{ groupTitle: 'Letters', documents: [] }] } });
  expect((await load()).canShowPolicyDocs).toBe(false);
});

describe('roadside assistance', () => {
  const evaluate = (...numbers: string[]) =>
    stateAfter(new EvaluateRSACandidates(numbers.map(agreementNumber => ({ ecn, agreementNumber }))));

  test('is told by policy number without blanks, with a ZIP code of five digits', async () => {
    const declined = { name: 'Roadside Assistance', selectedValue: [{ value: '2' }], terms: [], coverageCost: [] };
    const coverages = { ...lists, policyCoverages: [declined] };
    sandbox.answer('AU-6100522', { body: { policySummary: { policyNumber: 6100522 }, coverages } });
    expect((await evaluate('AU 6100 418', 'AU-6100522')).rsaMap).toMatchObject({
      AU6100418: { rsaEnabled: true, address: { streetAddress1: '740 Linden Avenue', zip: '61604', country: 'US' } },
      6100522: { rsaEnabled: false },
    });
  });

  test('is unknown for all policies when one of them fails', async () => {
    const { rsaMap, hasFailed } = await evaluate('AU 6100 418', 'AU-6100637');
    expect([rsaMap, hasFailed]).toEqual([{}, true]);
  });
});
