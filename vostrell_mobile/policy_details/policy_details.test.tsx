/** @jest-environment node */
import { act, screen, within } from '@testing-library/react-native';
import { navigator } from '../../base/navigator';
import { Agreement } from '../services/policies/agreement';
import { sandbox } from '../services/test_sandbox';
import { openPage, press, see } from '../testing/open_page';
import { policyDetailsPages } from './pages';

const details = (number: string) =>
  policyDetailsPages.pageOf(
    '/policyDetails',
    new Agreement({ number, displayNumber: number, agreementRoleTypes: ['Owner'] }),
  );

async function openWith(body: object) {
  // The body is spread last, so a test can override the eligibility as well as add to it.
  sandbox.answer('policies/AU6100418', { body: { eligibleForPolicyChange: true, ...body } });
  await openPage(details('AU6100418'), { userName: 'helenbrooks' });
}

test('a policy never shows the details of the one that was opened before it', async () => {
  sandbox.answer('documents/details', { delay: 500 });
  await openPage(details('AU6100418'), { userName: 'helenbrooks' });
  // This text differs from the number passed in, and waiting for it ensures that the later check
  // for its absence concerns something that was really shown.
  await see('AU 6100 418');
  await act(async () => navigator.pop());
  // With void the callback returns nothing, so act does not wait for whatever push returns.
  await act(async () => void navigator.push(details('AU-6100522')));
  // Checked before waiting for the second number, as leftovers would show right after the push.
  expect(screen.queryByText('AU 6100 418')).toBeNull();
  await see('AU-6100522');
});

test('each driver shows the licence and the changes that fit', async () => {
  const driver = { driverType: 'Driver', licenseState: 'IL', licenseNumber: 'D1234567' };
  await openWith({
    drivers: [
      { ...driver, driverDisplayName: 'ANN LEE', displayRelationToPNI: 'Primary Named Insured' },
      { ...driver, driverDisplayName: 'Bo Lee', isInternationalLicense: true },
      { ...driver, driverDisplayName: 'Cy Lee', driverType: 'NonDriver' },
    ],
  });
  await press('Drivers');
  // Looks inside one driver's group, by the name in title case; the matches come in the order they
  // are rendered.
  const shownOf = (name: string) =>
    within(screen.getByLabelText(name))
      .queryAllByText(/4567|International|Remove|Edit details/)
      .map(({ props }) => props.children);
  // Ann is the primary named insured and so lacks 'Remove' despite three people on the policy.
  // Bo's licence number is absent because the licence is international. Cy does not drive and has
  // neither licence nor buttons.
  expect(['Ann Lee', 'Bo Lee', 'Cy Lee'].map(shownOf)).toEqual([
    ['****4567', 'Edit details'],
    ['International', 'Remove', 'Edit details'],
    [],
  ]);
});

test('the only vehicle cannot be removed; it names its holders, and its miles without an enrolment', async () => {
  const additionalInterests = [
    { additionalInterestType: 'LESSOR', companyName: 'Lakeside Leasing' },
    { additionalInterestType: 'AdditionalInsured_Ext', companyName: 'Acme Couriers' },
  ];
  const telematics = { milesDriven: 812, trendDelta: 5, trendDirection: 'over' };
  await openWith({ vehicles: [{ displayName: 'Van', vehicleType: 'auto', additionalInterests, telematics }] });
  await press('Vehicles');
  await press(/812 miles driven/);
  for (const text of ['Lease holder:', 'Lakeside Leasing', 'Replace', '812']) await see(text);
  // Runs after the expected texts have appeared, since on a page still loading an empty result
  // would prove nothing.
  expect(screen.queryAllByText(/Acme|Remove|Device|estimated/)).toEqual([]);
});
