/** @jest-environment node */
import { screen } from '@testing-library/react-native';
import { inDays, iso, slashed } from '../../../sandbox/data/days';
import { OpenChanges } from '../../../sandbox/policy_changes/open_changes';
import type { Instead } from '../../../sandbox/switches';
import { sandbox } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { press, see, type } from '../../testing/open_page';
import {
  acknowledge,
  answer,
  arriveAt,
  callsTo,
  expectEvents,
  manageVehicles,
  openChanges,
} from '../../testing/policy_changes';

jest.mock('../../../vostrell_ui/theme/apple_look', () => ({ hasAppleLook: false }));

const update = () => callsTo('PUT', '/vehicles').at(-1)!.body;
const updated = 'Updated Vehicle Details (2012 Jeep Wrangler)';

async function goOn(topic: string) {
  await press('Continue');
  await arriveAt(`Edit a Vehicle - ${topic}`);
}

beforeEach(async () => {
  await manageVehicles('ruthcole', 'Edit', '2012 Jeep Wrangler');
  await see('Edit a vehicle');
});

test('the pages start from what is on record, and send it back as edited', async () => {
  await answer(/be parked/, /Add new/);
  await goOn('New garaging address');
  await type(/^New garaging address/, '12 Depot Street');
  await type(/^Address \(continued\)/, 'Bay 4');
  await type(/^City/, 'Pontiac');
  await press(/^State/, 'combobox');
  await press('IL', 'option');
  await type(/^Zip/, '61764');
  await goOn('Customization');
  await press('Back');
  await goOn('New garaging address');
  await goOn('Customization');
  expect(await screen.findByDisplayValue('4200')).toBeTruthy();
  await type(/total amount/, '4500.50');
  await press('Continue');
  await screen.findByText('Enter valid amount', { includeHiddenElements: true });
  await type(/total amount/, '4500');
  await goOn('Loan and or lease select');
  await goOn('Loan and or lease info');
  await goOn('Confirm and submit');
  expect(update()).toMatchObject({
    vehicleId: 2,
    garageLocation: { addressId: null, addressLine1: '12 Depot Street, Bay 4', addressLine2: null, city: 'Pontiac' },
    customizationAmount: 4500,
    customizationDetails: 'Lift kit and winch',
    additionalInterests: [{ additionalInterestType: 'lessor', companyName: 'Heartland Leasing' }],
  });

  sandbox.answer('/issue', { status: 500 });
  await press('Submit');
  await acknowledge(/having trouble processing this change/, 'Continue');
  await press('Submit');
  await see('Success!');
  expect(screen.queryByText('Get my temporary ID card')).toBeNull();
  await expectEvents(['UNSUCCESSFUL_POLICY_CHANGE', updated, '7001'], ['SUCCESSFUL_POLICY_CHANGE', updated, null]);
});

test('a failed update keeps the entries; holders that were taken back are not sent', async () => {
  await goOn('Customization');
  await answer(/worth of customizations/, 'No');
  await goOn('Loan and or lease select');
  await goOn('Loan and or lease info');
  await type(/^Name of lease holder/, 'Another Bank');
  sandbox.answer('/vehicles', { status: 400, method: 'PUT', times: 2 });
  await press('Continue');
  await acknowledge(/problem retrieving the vehicle information/, 'Continue');
  expect(screen.getByDisplayValue('Another Bank')).toBeTruthy();

  await press('Back');
  await answer(/loan or lease/, 'None');
  await press('Continue');
  await acknowledge(/problem updating your vehicle information/, 'Continue');
  expect(update().additionalInterests).toMatchObject([{ companyName: 'Heartland Leasing' }]);
  expect(update()).not.toHaveProperty('customizationAmount');
  const failure = ['UNSUCCESSFUL_POLICY_CHANGE', updated, '7001'];
  await expectEvents(failure, failure);
});

test('an outage blames no entry, a lost answer leaves the step open, and each can be tried again', async () => {
  const mayHaveGoneThrough = /this step may have gone through/;
  async function failWith(path: string, instead: Instead, message: string | RegExp = generalMessage) {
    sandbox.answer(path, instead);
    await press('Continue');
    await acknowledge(message, 'Continue');
  }
  await failWith('policy-changes/', { status: 500 });
  await failWith('policy-changes/', { status: 401 });
  await failWith('policy-changes/', { drop: true }, mayHaveGoneThrough);
  await failWith('/vehicles/2', { drop: true });
  await goOn('Customization');
  await goOn('Loan and or lease select');
  await goOn('Loan and or lease info');
  await type(/^Name of lease holder/, 'Another Bank');
  await failWith('/vehicles', { status: 500, method: 'PUT' });
  await failWith('/vehicles', { status: 504, method: 'PUT' }, mayHaveGoneThrough);
  await goOn('Confirm and submit');
  expect(update().additionalInterests).toMatchObject([{ companyName: 'Another Bank' }]);
});

test('"None" says that the holder on file stays, and whom to call', async () => {
  await goOn('Customization');
  await goOn('Loan and or lease select');
  expect(screen.queryByText(/stays on the policy/)).toBeNull();
  await answer(/loan or lease/, 'None');
  await see(/^Heartland Leasing stays on the policy\. .* call us at 1-800-555-0147/);
});

const address = { addressLine1: '1 Main', city: 'Moline', state: 'IL', postalCode: '61265' };
const loan = { additionalInterestType: 'LIEN', companyName: 'Loan', address };
const secondLoan = { ...loan, companyName: 'Second loan' };
const lease = { additionalInterestType: 'LESSOR', companyName: 'Lease', address };
const insured = { additionalInterestId: 7, additionalInterestType: 'AdditionalInsured_Ext', companyName: 'Insured' };

test.each([
  { onRecord: [insured], preselected: 'None', sent: ['Insured'] },
  { onRecord: [insured, lease], preselected: 'Lease', sent: ['Lease', 'Insured'] },
  { onRecord: [loan, secondLoan], preselected: 'Loan', sent: ['Loan', 'Second loan'] },
  { onRecord: [loan, secondLoan, lease, insured], preselected: 'Both', then: 'Lease', sent: ['Lease', 'Insured'] },
])('with "$preselected" on record, an edit sends back $sent', async row => {
  const [{ details }]: any[] = sandbox.state.byUserName('ruthcole')!.policies.agreements;
  details.vehicles[1].additionalInterests = row.onRecord;
  await goOn('Customization');
  await goOn('Loan and or lease select');
  expect(screen.getByRole('radio', { name: row.preselected, checked: true })).toBeTruthy();
  if (row.then) await answer(/loan or lease/, row.then);
  if (row.preselected !== 'None') await goOn('Loan and or lease info');
  await goOn('Confirm and submit');
  const { additionalInterests } = update();
  expect(additionalInterests.map((one: any) => one.companyName)).toEqual(row.sent);
  if (row.onRecord.includes(insured)) expect(additionalInterests.at(-1)).toMatchObject(insured);
});

test('a change that is used again brings no earlier edit back; an update without a price fails', async () => {
  await goOn('Customization');
  await press('Back');
  const [{ draft }] = sandbox.state.of(OpenChanges).open.values();
  draft.vehicles[1].garageLocation = { ...draft.address, city: 'Pontiac' }; // as an update whose answer was lost leaves it
  await goOn('Customization');
  await goOn('Loan and or lease select');
  await answer(/loan or lease/, 'None');
  sandbox.answer('/vehicles', { body: {}, method: 'PUT' });
  await press('Continue');
  await acknowledge(generalMessage, 'Continue');
  expect(update().garageLocation).toMatchObject({ city: 'Normal' });
});

test('whatever fails and however often the customer comes back, one change is open', async () => {
  sandbox.answer('policy-changes/', { status: 400 });
  await press('Continue');
  await acknowledge(/problem retrieving the policy data/, 'Continue');
  sandbox.answer('policy-changes/', { status: 400, body: { message: 'Call your agent.' } });
  await press('Continue');
  await acknowledge('Call your agent.', 'Continue');
  sandbox.answer('/vehicles/2', { body: {} });
  await press('Continue');
  await acknowledge(generalMessage, 'Continue');
  await goOn('Customization');
  await press('Back');
  await type(/^Effective Date/, slashed(inDays(9)));
  await goOn('Customization');
  expect(openChanges()).toEqual([iso(inDays(9))]);
});

test.each([
  [slashed(inDays(0)), `Effective date cannot be before ${slashed(inDays(1))}`],
  [slashed(inDays(400)), /^Effective date cannot be after/],
  ['12/3', 'Invalid Date'],
])('the date %s is refused', async (date, message) => {
  await type(/^Effective Date/, date);
  await press('Continue');
  await screen.findByText(message, { includeHiddenElements: true });
  expect(openChanges()).toEqual([]);
});

/** From the question of a loan or lease back to the first page and, from another day, on to the price. */
async function chooseAnotherDay(additionalInterests: object[]) {
  await press('Back');
  await press('Back');
  const [{ details }]: any[] = sandbox.state.byUserName('ruthcole')!.policies.agreements;
  const onThatDay = { customizationAmount: 9000, customizationDetails: 'Snow plow', additionalInterests };
  Object.assign(details.vehicles[1], onThatDay);
  await type(/^Effective Date/, slashed(inDays(20)));
  await goOn('Customization');
  await goOn('Loan and or lease select');
  await goOn('Loan and or lease info');
  await goOn('Confirm and submit');
}

test('pages that were only passed show what is on record on another day', async () => {
  await goOn('Customization');
  await goOn('Loan and or lease select');
  await goOn('Loan and or lease info');
  await press('Back');
  await chooseAnotherDay([loan]);
  expect(update()).toMatchObject({
    customizationAmount: 9000,
    customizationDetails: 'Snow plow',
    additionalInterests: [{ companyName: 'Loan' }],
  });
});

test('what was changed stays, on another day too', async () => {
  await goOn('Customization');
  await type(/total amount/, '4500');
  const nameHolder = async (name: string) => {
    await goOn('Loan and or lease select');
    await goOn('Loan and or lease info');
    await type(/^Name of lease holder/, name);
    await press('Back');
  };
  await nameHolder('Another Bnk');
  await press('Back');
  await nameHolder('Another Bank');
  await answer(/loan or lease/, 'Both');
  await answer(/loan or lease/, 'Lease');
  await chooseAnotherDay([]);
  expect(update()).toMatchObject({
    customizationAmount: 4500,
    customizationDetails: 'Lift kit and winch',
    additionalInterests: [{ companyName: 'Another Bank' }],
  });
});
