/** @jest-environment node */
import { act, screen } from '@testing-library/react-native';
import { appHolders } from '../../../base/bloc_react';
import { type Page, navigator } from '../../../base/navigator';
import { civic, miata } from '../../../sandbox/vehicle_changes/catalogue';
import { Agreement } from '../../services/policies/agreement';
import { PolicyDetailsBloc, PolicyDetailsLoadData } from '../../services/policy_details/policy_details_bloc';
import { sandbox } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { openPage, press, see, type } from '../../testing/open_page';
import { RsaBloc } from '../rsa_bloc';
import { steps } from '../steps';
import { contactInformationEvent, otherPerson } from './contact_answers';

const vehicleField = /^Select the vehicle from your policy/;
const vinField = /^Please enter VIN/;

let rsa: RsaBloc;
let vehicleStep: Page;

beforeEach(async () => {
  rsa = new RsaBloc({});
  vehicleStep = steps.pageOf('/rsaVehicleInfo', rsa);
  await openPage(vehicleStep, { userName: 'graceholt' });
});

test('a failed look-up clears what an earlier VIN stood for, but not what was typed meanwhile', async () => {
  await press(vehicleField, 'combobox');
  await press('Other', 'option');
  await type(vinField, civic.vin);
  await screen.findByDisplayValue('Civic', {}, { timeout: 10_000 });

  await type(vinField, '1'.repeat(17));
  await see(/^There was a problem retrieving the vehicle information/);
  await act(() => navigator.back());
  expect(screen.getByLabelText(/^Model/)).toHaveDisplayValue('');

  sandbox.answer('vehicles/vin', { drop: true, delay: 1000 });
  await type(vinField, miata.vin);
  await type(/^Model/, 'Miata');
  await see(generalMessage);
  await act(() => navigator.back());
  expect(screen.getByLabelText(/^Model/)).toHaveDisplayValue('Miata');
});

test('the year of another vehicle has four digits', async () => {
  await press(vehicleField, 'combobox');
  await press('Other', 'option');
  await type(/^Year/, '20');
  await press('Continue');
  await screen.findByText('Invalid Year', { includeHiddenElements: true });
});

test('the step opens anew on the chosen vehicle, also where the VINs do not tell them apart', async () => {
  sandbox.answer('AU-1310101', { body: { vehicles: [{ displayName: 'Pickup' }, { displayName: 'Wagon' }] } });
  const load = new PolicyDetailsLoadData(new Agreement({ displayNumber: 'AU-1310101' }), '1', { loadForRsa: true });
  await act(() => appHolders.find(PolicyDetailsBloc).submit(load));
  await press(vehicleField, 'combobox');
  await press('Wagon', 'option');
  await press(/^Please select the vehicle problem/, 'combobox');
  await press(/^Vehicle stuck/, 'option');
  await press('Yes', 'radio');
  await press('Continue');
  await see('Contact information');

  await act(async () => navigator.restart(vehicleStep));
  expect(screen.getByRole('combobox', { name: vehicleField })).toHaveAccessibilityValue({ text: /^Wagon/ });
});

test('a problem that becomes a tow only at the summary asks where to', async () => {
  const phone = { phone: '217-555-0131', phoneType: 'Home' };
  const contact = { reporter: otherPerson, email: 'grace@example.com', ...phone, preferredMode: 'Email' };
  await rsa.submit(contactInformationEvent(contact, { drivers: [], saved: rsa.state }));
  await act(async () => navigator.restart(vehicleStep));
  await press(/^Please select the vehicle problem/, 'combobox');
  await press(/^Tow/, 'option');
  expect(await screen.findByLabelText(/^Tow destination \(/)).toHaveDisplayValue('');
});
