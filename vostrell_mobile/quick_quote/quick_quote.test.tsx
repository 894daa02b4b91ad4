/** @jest-environment node */
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigator } from '../../base/navigator';
import { OpenChanges } from '../../sandbox/policy_changes/open_changes';
import type { Instead } from '../../sandbox/switches';
import { civic } from '../../sandbox/vehicle_changes/catalogue';
import { Reports } from '../common/reports';
import { scanVin } from '../common/vin/scan_vin';
import { Agreement } from '../services/policies/agreement';
import { sandbox } from '../services/test_sandbox';
import { generalMessage } from '../settings';
import { openPage, press, see, type } from '../testing/open_page';
import { steps } from './steps';

// The scanner is replaced by an automatic mock, so a test that presses "Scan VIN" has to set the
// outcome first.
jest.mock('../common/vin/scan_vin');

/**
 * One day is 86,400,000 ms. The first ten characters of the ISO text are the date, counted in UTC.
 */
const tomorrow = new Date(Date.now() + 86_400_000).toISOString().slice(0, 10);
const policy = (number: string, issuingState: string, vehicleList: object[]) =>
  Agreement.fromJson({ number, displayNumber: number, issuingState, vehicleList, policyChangeEffectiveDate: tomorrow });

const jetta = { vehicleId: 1, displayName: 'Jetta', year: 2018, make: 'VOLK', fullMake: 'Volkswagen', model: 'Jetta' };
/**
 * Has the same `vehicleId` as the Jetta on purpose: identifiers repeat across policies, so the
 * identifier alone does not tell which vehicle is replaced.
 */
const leaf = { vehicleId: 1, displayName: 'Leaf', year: 2021, make: 'NISS', fullMake: 'Nissan', model: 'Leaf' };
const newYork = policy('AU-7300422', 'NY', [jetta]);
const california = policy('AU-7300533', 'CA', [leaf]);
const withoutVehicles = policy('AU-7300311', 'IL', []);

const vinField = /^Enter the Vehicle Identification Number/;
/**
 * The spy records the calls and still lets the real method run.
 */
const report = jest.spyOn(Reports, 'fireAnalyticsEvent');
// Clears the recorded calls between tests, since the counts below would otherwise add up.
beforeEach(() => void report.mockClear());

/**
 * One entry per report of that name, in order; an entry is undefined when the report had no
 * parameters.
 */
const reported = (name: string) => report.mock.calls.filter(call => call[0] === name).map(call => call[1]?.parameters);
/**
 * Matches the end of the path, so 'policy-changes/' finds the request that opens a change but not
 * one that ends in '/vehicles'.
 */
const posted = (end: string) =>
  sandbox.calls.filter(({ method, path }) => method === 'POST' && path.endsWith(end)).map(({ body }) => body);
/**
 * Deletion happens in the background, hence the polling, with far more time than the default of
 * one second.
 */
const noChangeStaysOpen = () =>
  waitFor(() => expect(sandbox.state.of(OpenChanges).open.size).toBe(0), { timeout: 10_000 });
const back = () => act(() => navigator.back());

const open = (...agreements: Agreement[]) =>
  openPage(steps.pageOf('/quickQuoteVehicle', { isFromPolicyScroll: true, agreements }), {
    userName: 'victorhale',
  });

/**
 * Typed in lower case, while the first test expects the posted VIN in the catalogue's spelling.
 * Waiting for 'Civic' makes sure the look-up is done before "Continue".
 */
async function continueWithCivic() {
  await type(vinField, civic.vin.toLowerCase());
  await see('Civic');
  await press('Continue');
}

test('a replaced vehicle is priced on its own policy, although another has its identifier', async () => {
  await open(newYork, california);
  await press('Replace', 'radio');
  await press('Leaf', 'menuitem');
  await continueWithCivic();

  await see('2021 NISS Leaf (REMOVE)');
  // Exactly one change was opened, and on the policy of the Leaf; a match by identifier alone
  // could have hit the Jetta's.
  expect(posted('policy-changes/')).toEqual([{ policyNumber: 'AU-7300533', effectiveDate: tomorrow }]);
  const { vin, make, model } = civic;
  // The identifier 1 is sent as the text '1', and the state comes from the policy that was picked.
  expect(posted('/vehicles')).toMatchObject([
    {
      isQuickQuote: true,
      quickQuoteCounter: 1,
      replaceVehicleId: '1',
      vehicle: { vin, year: '2022', make, model, state: 'CA', primaryUse: 'Pleasure', isPurchasedNew: false },
    },
  ]);
  expect(reported('quick_quote')).toEqual([{ action: 'Replace', source: 'Policy Base Scroll' }]);
  expect(reported('quickQuoteVIN')).toHaveLength(1);
  expect(reported('quickQuoteSuccess')).toMatchObject([{ page: '/quickQuoteVehicleSummary' }]);
});

test('the only vehicle of several policies is chosen with its policy', async () => {
  await open(withoutVehicles, newYork);
  await press('Replace', 'radio');
  // One candidate in all, so no picker opens. The policy without vehicles contributes none, and
  // the year is left out of the text.
  await see('Replacing Volkswagen Jetta');
  // With a single place there is nothing to change to, so the edit button is absent.
  expect(screen.queryByRole('button', { name: 'Change Vehicle' })).toBeNull();
  await continueWithCivic();
  await see('AU-7300422');
});

// The first row has no picker to leave: without candidates the answer is withdrawn at once.
test.each([
  ['there is no vehicle', [withoutVehicles], async () => {}],
  ['the picker is cancelled', [newYork, california], () => press('Cancel', 'menuitem')],
  ['the picker is left by Back', [newYork, california], back],
])('"Replace" stays unanswered when %s', async (_, agreements, leavePicker) => {
  await open(...agreements);
  await press('Replace', 'radio');
  await leavePicker();
  await press('Continue');
  // The search includes elements hidden from accessibility, so the message counts even there.
  await screen.findByText('Field Required', { includeHiddenElements: true });
});

test('a choice can be changed, and outlasts a cancelled picker', async () => {
  await open(newYork, california);
  await press('Add', 'radio');
  await press('Auto Policy (**0422) - Jetta', 'menuitem');
  await press('Change Vehicle');
  await press('Auto Policy (**0533) - Leaf', 'menuitem');
  await press('Change Vehicle');
  await press('Cancel', 'menuitem');
  // The second choice survives the cancelled third picker, since the edit button passes no
  // callback that would withdraw the answer.
  await see('Auto Policy (0533)');
  expect(screen.getByRole('radio', { name: 'Add' })).toBeChecked();
});

test('an insured vehicle and one that is half described are not priced', async () => {
  // The Jetta is given the VIN of the Civic, so the vehicle entered next is already on the policy.
  await open(policy('AU-7300422', 'NY', [{ ...jetta, vin: civic.vin }]));
  await press('Add', 'radio');
  await continueWithCivic();
  await see("Please enter a VIN that isn't already on this policy.");
  await press('OK');

  await press('No VIN?');
  // Holds the makes back for a second, so that "Continue" is pressed with a year but no make.
  sandbox.answer('vehicles/makes', { delay: 1000 });
  await press(/^Select a year/, 'combobox');
  // Next year lies beyond the computed range, which ends with this year, so this option has to
  // come from the service.
  await press(String(new Date().getFullYear() + 1), 'option');
  await press('Continue');
  await see('Please select year, make, and model.');
  // Neither attempt got as far as opening a change.
  expect(posted('policy-changes/')).toEqual([]);
});

test('a build that cannot scan says so', async () => {
  jest.mocked(scanVin).mockResolvedValue({ failure: 'notAvailable' });
  await open(newYork);
  await press('Scan VIN');
  await see(/^Scanning is not available/);
});

// The last column names the button that tells the views apart: 'No VIN?' belongs to the VIN field,
// 'Have VIN?' to the pickers.
test.each([
  ['cameraDenied', /^No camera access/, 'No VIN?'],
  ['scanFailed', /^Could not find a match/, 'Have VIN?'],
] as const)('a scan that ends in %s says so', async (failure, message, otherView) => {
  jest.mocked(scanVin).mockResolvedValue({ failure });
  await open(newYork);
  await press('Scan VIN');
  await see(message);
  // Back closes the alert, not the page: the toggle button is expected right after it.
  await act(() => navigator.back());
  await see(otherView);
  expect(reported('quickQuoteVINScanFailed')).toHaveLength(1);
});

test.each<Instead>([{ status: 503 }, { status: 401 }, { body: 'empty' }])(
  'a look-up answered with %j keeps the VIN, and "Continue" looks it up again',
  async instead => {
    await open(newYork);
    await press('Add', 'radio');
    sandbox.answer('vehicles/vin', instead);
    await type(vinField, civic.vin);
    await see(generalMessage);
    await back();
    // An outage stays in the VIN view, unlike a VIN without a match.
    await see('No VIN?');
    // The VIN is not typed again, so the price can only come from the one that was kept.
    await press('Continue');
    await see('2022 HOND Civic (ADD)');
  },
);

// Both an empty answer and one that merely repeats the VIN with null fields count as no match.
test.each([{}, { vin: civic.vin, year: null, make: null }])(
  'for the VIN of no vehicle, %j, the lists open',
  async body => {
    await open(newYork);
    sandbox.answer('vehicles/vin', { body });
    await type(vinField, civic.vin);
    await see(/^Could not find a match/);
    await back();
    await see('Have VIN?');
  },
);

// The service's own message is shown where the answer has one, else the general one. The last two
// rows are successful answers with too little in them, which must count as failures too.
test.each<[string, Instead, string]>([
  ['policy-changes/', { drop: true }, generalMessage],
  ['policy-changes/', { status: 400, body: { policyManagementPopUpMessage: 'Call your agent.' } }, 'Call your agent.'],
  ['/vehicles', { status: 400, body: { message: 'No such model.' } }, 'No such model.'],
  ['/vehicles', { body: {} }, generalMessage],
  ['/vehicles', { body: { premium: {}, driversByChangeId: [] } }, generalMessage],
])('when %s answers %j the customer is told, and can try again', async (path, instead, message) => {
  await open(newYork);
  await press('Add', 'radio');
  // Limited to POST, so that other requests to the same path get their usual answer.
  sandbox.answer(path, { ...instead, method: 'POST' });
  await continueWithCivic();
  await see(message);
  // Matters most for the '/vehicles' rows: there the change is already open when pricing fails,
  // and it has to be deleted.
  await noChangeStaysOpen();

  await press('OK');
  // The second attempt reuses what was entered and starts from no open change.
  await press('Continue');
  await see('$150.00 per month');
});

describe('every way out deletes the change', () => {
  const edit = () => press('Edit quote');
  const cancel = async () => {
    await press('Cancel');
    await press('Yes');
  };

  // Each row gives the steps out of the quote and the counters reported on the way. "Edit quote"
  // followed by Back reports twice, the second time without a counter.
  test.each([
    ['"Done"', [() => press('Done')], [1]],
    ['Back from the quote', [back], [1]],
    ['"Edit quote" and Back', [edit, back], [1, undefined]],
    ['"Edit quote" and "Cancel"', [edit, cancel], [1]],
  ])('%s', async (_, steps, counters) => {
    await open(newYork);
    await press('Add', 'radio');
    await continueWithCivic();
    await see("Here's your quote.");
    // One after the other, because a step needs the page that the step before it leads to.
    for (const step of steps) await step();

    await noChangeStaysOpen();
    expect(navigator.top?.name).toBe('/baseScrollCollection');
    // Exactly one request: leaving through the edit page must not delete the same change twice.
    expect(sandbox.calls.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
    expect(reported('quickQuoteCounter').map(parameters => parameters?.counter)).toEqual(counters);
  });
});
