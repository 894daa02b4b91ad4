/** @jest-environment node */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigator, page } from '../../../base/navigator';
import { Argument } from '../../../base/routes';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { Agreement } from '../../services/policies/agreement';
import { nulls, sandbox } from '../../services/test_sandbox';
import { openPage, press, see } from '../../testing/open_page';
import { coveragesUnavailable } from './coverages_frame';

jest.mock('../../../vostrell_ui/theme/apple_look', () => ({ hasAppleLook: false }));

const agreement = new Agreement({ number: 'AU6100418', displayNumber: 'AU 6100 418', agreementRoleTypes: ['Owner'] });
const bodiesTo = (end: string) => sandbox.calls.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);
const events = () => bodiesTo('/events').map(({ ctmEventType }) => ctmEventType);

async function pressFirst(name: string) {
  const [first] = await screen.findAllByRole('button', { name });
  await act(async () => void fireEvent.press(first));
}

async function choose(coverage: string, option: string) {
  await press(new RegExp(coverage), 'combobox');
  await press(option, 'option');
}

async function change(coverage: string, option: string) {
  const sent = bodiesTo('/coverages').length;
  await press(new RegExp(`^${coverage}`));
  await choose(coverage, option);
  await waitFor(() => expect(bodiesTo('/coverages')).toHaveLength(sent + 1));
  await see('New coverage cost');
  await press('Continue');
}

beforeEach(async () => {
  await openPage(page('policies', new Argument('/policyDetails', '', agreement)), { userName: 'helenbrooks' });
  await press('Coverages');
  await pressFirst('Manage all coverages');
});

test('one change carries all choices so far, those of two vehicles apart', async () => {
  await change('Collision', '$250 deductible');
  await press('2020 Honda Odyssey');
  await press('2022 Subaru Forester', 'radio');
  await change('Collision', '$1,000 deductible');

  const collision = (coverableId: string, value: string) => ({
    ...nulls('available category description editable mandatory name monthlyCoverageAmount coverageDetail'),
    coverageId: 'COLL',
    coverableId,
    coverageLevel: 'Vehicle',
    coverageCost: [],
    terms: [],
    selectedValue: [{ code: 'COLL_Deductible', value, description: null }],
  });
  expect(bodiesTo('/coverages').at(-1)).toEqual({ coverages: [collision('1', '250'), collision('2', '1000')] });
  expect(bodiesTo('/policy-changes/')).toHaveLength(1);
});

test('a changed coverage is listed with its new value also when it costs the same', async () => {
  await change('Ebbwell Deductible', 'Selected');
  expect(await screen.findByRole('button', { name: /^Ebbwell/ })).toHaveTextContent(/\$0\.00Selected$/);
});

test.each([
  ['opened', 'policy-changes/', { body: {} }, []],
  ['rated', '/coverages', { drop: true }, ['UNSUCCESSFUL_POLICY_CHANGE']],
])('a change that cannot be %s says so, and cannot be reviewed', async (_, path, answer, reported) => {
  sandbox.answer(path, answer);
  await press(/^Collision/);
  await choose('Collision', '$250 deductible');
  await see(coveragesUnavailable);
  await press('OK');
  await press('Continue');
  await see('Vehicle coverages');
  expect(screen.queryByRole('button', { name: 'Review Coverages' })).toBeNull();
  await waitFor(() => expect(events()).toEqual(reported));
});

test('a change that was not issued can be submitted again', async () => {
  await change('Collision', '$250 deductible');
  await pressFirst('Review Coverages');
  sandbox.answer('/issue', { status: 500 });
  await press('Submit');
  await see(coveragesUnavailable);
  await press('OK');
  await press('Submit');
  await see('Next Estimated Bill');
  await waitFor(() => expect(events()).toEqual(['UNSUCCESSFUL_POLICY_CHANGE', 'SUCCESSFUL_POLICY_CHANGE']));
});

test('Back and "Yes" leave the change also when it cannot be deleted', async () => {
  await change('Collision', '$250 deductible');
  sandbox.answer('policy-changes/', { method: 'DELETE', drop: true });
  await act(async () => void navigator.back());
  await press('Yes');
  await waitFor(() => expect(navigator.top?.name).toBe('/policyDetails'));
  await waitFor(() => expect(reportError).toHaveBeenCalledWith(expect.objectContaining({ statusCode: 503 })));
});
