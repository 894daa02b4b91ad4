/** @jest-environment node */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { appHolders } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { inDays, slashed } from '../../../sandbox/data/days';
import { OpenChanges } from '../../../sandbox/policy_changes/open_changes';
import { Agreement } from '../../services/policies/agreement';
import { PoliciesBloc } from '../../services/policies/policies_bloc';
import { forgetCustomer, signedInHome } from '../../services/session';
import { nulls, sandbox } from '../../services/test_sandbox';
import { openPage, press, see, signInAs } from '../../testing/open_page';
import { policyDetailsPages } from '../pages';
import { coveragesUnavailable } from './view_manage_coverages_bloc';

// Jest moves this call above the imports, so the pages already load with the replaced value.
jest.mock('../../../vostrell_ui/theme/apple_look', () => ({ hasAppleLook: false }));

const agreement = new Agreement({ number: 'AU6100418', displayNumber: 'AU 6100 418', agreementRoleTypes: ['Owner'] });
/**
 * Collects the bodies of all requests so far whose path has this ending, in the order in which
 * they were sent.
 */
const bodiesTo = (end: string) => sandbox.calls.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);
const events = () => bodiesTo('/events').map(({ ctmEventType }) => ctmEventType);

/**
 * The same button stands once for each vehicle or more than once on a page, so a search for a
 * single match would fail.
 */
async function pressFirst(name: string) {
  const [first] = await screen.findAllByRole('button', { name });
  await act(async () => void fireEvent.press(first));
}

async function choose(coverage: string, option: string) {
  await press(new RegExp(coverage), 'combobox');
  await press(option, 'option');
}

/**
 * Starts on the list, has one choice rated and returns to the list. It waits for one request more
 * than before, so that the cost it then looks for belongs to this choice and not to an earlier
 * one.
 */
async function change(coverage: string, option: string) {
  const sent = bodiesTo('/coverages').length;
  await press(new RegExp(`^${coverage}`));
  await choose(coverage, option);
  await waitFor(() => expect(bodiesTo('/coverages')).toHaveLength(sent + 1));
  await see('New coverage cost');
  await see(`Effective ${slashed(inDays(0))}`);
  await press('Continue');
}

// Each test starts on the list of all coverages, opened at the first vehicle.
beforeEach(async () => {
  await openPage(policyDetailsPages.pageOf('/policyDetails', agreement), { userName: 'helenbrooks' });
  await press('Coverages');
  await pressFirst('Manage all coverages');
});

test('one change carries all choices so far, those of two vehicles apart', async () => {
  await change('Collision', '$250 deductible');
  await press('2020 Honda Odyssey');
  await press('2022 Subaru Forester', 'radio');
  await change('Collision', '$1,000 deductible');

  // A choice is sent with what identifies the coverage and the selected value; costs and terms go
  // out empty and the display fields as null.
  const collision = (coverableId: string, value: string) => ({
    ...nulls('available category description editable mandatory name monthlyCoverageAmount coverageDetail'),
    coverageId: 'COLL',
    coverableId,
    coverageLevel: 'Vehicle',
    coverageCost: [],
    terms: [],
    selectedValue: [{ code: 'COLL_Deductible', value, description: null }],
  });
  // Both choices have the same coverage id and differ only in the vehicle, so the second must not
  // overwrite the first. The last request carries both, and the change itself was opened just
  // once.
  expect(bodiesTo('/coverages').at(-1)).toEqual({ coverages: [collision('1', '250'), collision('2', '1000')] });
  expect(bodiesTo('/policy-changes/')).toHaveLength(1);
});

test('a changed coverage is listed with its new value also when it costs the same', async () => {
  await change('Ebbwell Deductible', 'Selected');
  // The cost stays at $0.00, so the row can only show "Selected" if the choice alone is enough to
  // display the rated version.
  expect(await screen.findByRole('button', { name: /^Ebbwell/ })).toHaveTextContent(/\$0\.00Selected$/);
});

// The three cases fail at different moments. If the change can't be opened, there is no change id
// yet and nothing is reported to the insurer. A dropped rating, or an answer without a premium,
// comes after the change is open and is reported once.
test.each([
  ['opened', 'policy-changes/', { status: 500 }, coveragesUnavailable, []],
  ['rated', '/coverages', { drop: true }, /may have gone through/, ['UNSUCCESSFUL_POLICY_CHANGE']],
  ['priced', '/coverages', { body: { coverages: [] } }, coveragesUnavailable, ['UNSUCCESSFUL_POLICY_CHANGE']],
])('a change that cannot be %s says so, and cannot be reviewed', async (_, path, answer, message, reported) => {
  sandbox.answer(path, answer);
  await press(/^Collision/);
  await choose('Collision', '$250 deductible');
  await see(message);
  await press('OK');
  await press('Continue');
  await see('Vehicle coverages');
  expect(screen.queryByRole('button', { name: 'Review Coverages' })).toBeNull();
  await waitFor(() => expect(events()).toEqual(reported));
});

test('after a choice that failed, the good ones are rated again before the review', async () => {
  await change('Collision', '$250 deductible');
  await press(/^Comprehensive/);
  // The two dropped answers are used up by the Comprehensive choice and by the first press of the
  // review button.
  sandbox.answer('/coverages', { drop: true, takesEffect: true, times: 2 });
  await choose('Comprehensive', '$500 deductible');
  await see(/may have gone through/);
  await press('OK');
  await press('Continue');
  await pressFirst('Review Coverages');
  await see(/may have gone through/);
  await press('OK');
  await pressFirst('Review Coverages');
  await see('Confirm coverage change');
  // Collision is rated alone, then together with Comprehensive, which fails. The failed choice is
  // taken out again, so the review rates Collision alone; that request is dropped too, and the
  // second press repeats it with success. This gives 1, 2, 1, 1, and the two failures give the two
  // events below.
  expect(bodiesTo('/coverages').map(({ coverages }) => coverages.length)).toEqual([1, 2, 1, 1]);
  await waitFor(() => expect(events()).toEqual(['UNSUCCESSFUL_POLICY_CHANGE', 'UNSUCCESSFUL_POLICY_CHANGE']));
});

test('the review names the saving in dollars and cents, and the day on which the change begins', async () => {
  await change('Collision', '$1,000 deductible');
  await pressFirst('Review Coverages');
  await see('$6.25/mo');
  await see(`Effective ${slashed(inDays(0))}`);
});

// The failing answer serves only the first submit. The page has to stay open after the error, so
// that the second submit can issue the same change; both results are reported, in that order.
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
  // Only the deletion is dropped, since opening the change uses the same path with another method.
  sandbox.answer('policy-changes/', { method: 'DELETE', drop: true });
  await act(async () => void navigator.back());
  await press('Yes');
  await waitFor(() => expect(navigator.top?.name).toBe('/policyDetails'));
  // The customer is not held up by the failed deletion, but it still reaches crash reporting,
  // where the dropped request counts as status 503.
  await waitFor(() => expect(reportError).toHaveBeenCalledWith(expect.objectContaining({ statusCode: 503 })));
});

test('the old value can be chosen again when the rating did not list the coverage', async () => {
  // The answer has a premium but no coverages, so it is accepted as a rating although Collision is
  // missing from it.
  sandbox.answer('/coverages', { body: { premium: { newMonthlyPremium: { displayAmount: '$1,011.35' } } } });
  await press(/^Collision/);
  await choose('Collision', '$250 deductible');
  await waitFor(() => expect(bodiesTo('/coverages')).toHaveLength(1));
  await choose('Collision', '$500 deductible');
  await see('New coverage cost');
  // The policy's own value is $500. That it is sent a second time shows that the picker compared
  // it with the chosen $250.
  expect(bodiesTo('/coverages')[1].coverages).toMatchObject([{ selectedValue: [{ value: '500' }] }]);
});

test('an issued change has the list of the home loaded anew', async () => {
  await change('Collision', '$250 deductible');
  await pressFirst('Review Coverages');
  await press('Submit');
  await press('Return to policy');
  await waitFor(() => expect(appHolders.find(PoliciesBloc).state.displayList).toBeDefined());
  const { headers } = sandbox.calls.find(({ path }) => path.endsWith('/policies'))!;
  // The header shows that the list was requested past the cache, which could still hold the policy
  // as it was before the change.
  expect(headers['x-vl-cache-control']).toBe('true');
});

test('who gives up a change that was issued without an answer finds it in the details', async () => {
  await change('Collision', '$250 deductible');
  const changes = sandbox.state.of(OpenChanges);
  // Issues the change directly in the sandbox, so the app never learns of it and still offers to
  // cancel. The details must then show $250, the value that now holds.
  changes.open.forEach(open => changes.issue(open));
  await press('Cancel');
  await press('Yes');
  await waitFor(() => expect(screen.getByLabelText('2020 Honda Odyssey')).toHaveTextContent(/Collision\$250/));
});

// Each answer arrives only after another customer has signed in. Normally the opened change would
// be followed by a rating, and the failed rating by an event; neither may be sent now.
test.each([
  ['opening', 'policy-changes/', { delay: 600 }],
  ['rating', '/coverages', { delay: 600, status: 500 }],
])('a late answer to %s the change sends nothing in the name of the next customer', async (_, path, answer) => {
  sandbox.answer(path, answer);
  await press(/^Collision/);
  await choose('Collision', '$250 deductible');
  // Makes sure that the request is under way before the session ends, or there would be no late
  // answer to test.
  await waitFor(() => expect(bodiesTo(path)).toHaveLength(1));
  await act(async () => navigator.restart({ ...signedInHome(), build: () => <View /> }));
  await forgetCustomer();
  await signInAs('owenpark');
  const calls = sandbox.calls.length;
  // Waiting 900 ms covers the delay of 600 ms. The calls are counted after the sign-in, so its own
  // requests don't disturb the comparison.
  await new Promise(resolve => setTimeout(resolve, 900));
  expect(sandbox.calls.slice(calls)).toEqual([]);
});
