/** @jest-environment node */
import { screen, waitFor } from '@testing-library/react-native';
import { navigator } from '../../../base/navigator';
import { inDays, iso, slashed } from '../../../sandbox/data/days';
import { OpenChanges } from '../../../sandbox/policy_changes/open_changes';
import { civic, miata } from '../../../sandbox/vehicle_changes/catalogue';
import { nulls, sandbox } from '../../services/test_sandbox';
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

// Jest hoists this call above the imports, so the pages load with the flag already false and take
// the same branch on every machine that runs the tests.
jest.mock('../../../vostrell_ui/theme/apple_look', () => ({ hasAppleLook: false }));

const vinField = /^Vehicle Identification Number/;
/**
 * Takes the newest rating request, so after a retry it shows the second body and not the first. It
 * throws while no rating has been sent.
 */
const rating = () => callsTo('POST', '/vehicles').at(-1)!.body;
/**
 * Gives one inner list for each open change, so that two vehicles in one change, [['Camry',
 * 'Miata']], cannot be mistaken for two changes with one vehicle each.
 */
const modelsOfOpenChanges = () =>
  [...sandbox.state.of(OpenChanges).open.values()].map(({ draft }) => draft.vehicles.map(({ model }) => model));

async function choose(field: RegExp, option: string) {
  await press(field, 'combobox');
  await press(option, 'option');
}

/**
 * Waiting for the next question keeps the following steps from acting on the page that is being
 * left.
 */
async function goOn(nextQuestion: RegExp) {
  await press('Continue');
  await see(nextQuestion);
}

/**
 * Must start at the VIN. The answer "None" skips the page for holders, so usage follows directly;
 * the lost-rating test runs this twice within one flow.
 */
async function goToUsage(vin = civic.vin) {
  await type(vinField, vin);
  await goOn(/loan or lease/);
  await answer(/loan or lease/, 'None');
  await goOn(/Select vehicle use/);
}

/**
 * Ends at "Continue" without waiting for a page, because what comes next differs by test: the
 * confirmation, an alert, the owner or the garage.
 */
async function finishPlainly() {
  await choose(/Select vehicle use/, 'Pleasure');
  await answer(/previously owned/, 'Yes');
  await goOn(/existing damage/);
  await answer(/worth of customizations/, 'No');
  await press('Continue');
}

test('every answer goes to the rating, and none that was taken back', async () => {
  await manageVehicles('owenpark', 'Add');
  await type(vinField, civic.vin);
  await goOn(/loan or lease/);
  await answer(/loan or lease/, 'Lease');
  await goOn(/Name of lease holder/);
  await type(/^Name of lease holder/, 'Heartland Leasing');
  await type(/^Lease Address/, '55 Market Street');
  await type(/^City/, 'Moline');
  await choose(/^State/, 'IL');
  await type(/^Zip/, '61265');
  await goOn(/Select vehicle use/);
  await choose(/days per week/, '4');
  await type(/drive to work one way/, '12');
  await answer(/previously owned/, 'No');
  await goOn(/existing damage/);
  await answer(/existing damage/, 'Yes');
  await choose(/damage location/, 'Grill');
  await answer(/worth of customizations/, 'Yes');
  await type(/total value/, '3500');
  await type(/^Please describe/, 'Wheels');
  // This failure meets only the first rating. The flow keeps its answers and stays on the damage
  // page, so a second rating with other answers can be compared with the first.
  sandbox.answer('/vehicles', { status: 500, method: 'POST' });
  await press('Continue');
  await acknowledge(generalMessage);

  // What both ratings have in common. State and garage were not typed: they come from the policy,
  // whose only garage is filled in at the start. The owners stay an empty list because Illinois is
  // not among the states that ask for them.
  const known = {
    vin: civic.vin,
    vehicleType: 'auto',
    year: '2022',
    make: 'HOND',
    model: 'Civic',
    state: 'IL',
    registeredOwners: [],
    garageLocation: {
      addressLine1: '52 Birch Lane',
      addressLine2: null,
      city: 'Decatur',
      state: 'IL',
      postalCode: '62521-3307',
    },
    ...nulls('annualMiles odometerReading'),
  };
  // Typed text must arrive converted: '3500' as the number 3500 and '4' as 4. The purchase date is
  // today's although the test enters none, and the kind of holder is in capitals.
  expect(rating()).toEqual({
    quickQuoteCounter: 1,
    vehicle: {
      ...known,
      primaryUse: 'Work',
      daysCommutingPerWeek: 4,
      milesOneWay: 12,
      isPurchasedNew: true,
      purchasedNewDate: iso(inDays(0)),
      hasPriorDamage: true,
      damageLocation: 'Grill',
      customizationAmount: 3500,
      customizationDetails: 'Wheels',
      additionalInterests: [
        {
          additionalInterestId: null,
          additionalInterestType: 'LESSOR',
          companyName: 'Heartland Leasing',
          address: expect.objectContaining({ addressLine1: '55 Market Street', state: 'IL', postalCode: '61265' }),
        },
      ],
    },
  });
  await expectEvents(['UNSUCCESSFUL_POLICY_CHANGE', 'Added vehicle "2022 HOND Civic"', '7001']);

  // Each press leaves the page it is named after, so the third one lands on the question about
  // loan or lease.
  for (const _page of ['damage', 'use', 'holder']) await press('Back');
  await answer(/loan or lease/, 'None');
  await goOn(/Select vehicle use/);
  await finishPlainly();
  await see('Confirm add a vehicle');
  // The key additionalInterests has to be missing altogether, as toEqual would not accept a null
  // in its place. The other answers that were taken back are sent as null, except for the damage
  // location, which becomes 'NONE'.
  expect(rating().vehicle).toEqual({
    ...known,
    primaryUse: 'Pleasure',
    isPurchasedNew: false,
    hasPriorDamage: false,
    damageLocation: 'NONE',
    ...nulls('daysCommutingPerWeek milesOneWay purchasedNewDate customizationAmount customizationDetails'),
  });
});

test('a VIN too short to be looked up does not pass for the vehicle that was found before', async () => {
  await manageVehicles('owenpark', 'Add');
  await type(vinField, civic.vin);
  await see('Civic');
  // Blank text must also drop the Civic that was found; otherwise "Continue" would go on with that
  // vehicle instead of asking for the field.
  await type(vinField, '  ');
  await press('Continue');
  await screen.findByText('Field Required', { includeHiddenElements: true });
  await type(vinField, 'f10ye123456');
  // "Continue" stays on the same page here: with no vehicle found, it only brings up the fields
  // for a description by hand.
  await goOn(/^Year$/);

  await type(/^Year/, '69');
  await type(/^Make/, 'Ford');
  await type(/^Model/, 'F-100');
  await press('Continue');
  await screen.findByText('Invalid Year', { includeHiddenElements: true });
  // Validation comes before the change is opened, so the refused year '69' leaves nothing behind
  // at the service.
  expect(openChanges()).toEqual([]);

  await type(/^Year/, '1969');
  await goOn(/loan or lease/);
  await answer(/loan or lease/, 'None');
  await goOn(/Select vehicle use/);
  await finishPlainly();
  await see('1969 Ford F-100');
  // Typed in small letters above; a VIN without a found vehicle is put into capitals when the page
  // is sent.
  await see('F10YE123456');
});

test('back at the VIN, the change stays for the same day and makes way for another day', async () => {
  await manageVehicles('owenpark', 'Add');
  await type(vinField, civic.vin);
  // Day 0 opens a change, day 0 again reuses it, and day 2 opens another in its place. That makes
  // two POST calls but one open change.
  for (const days of [0, 0, 2]) {
    await type(/^Effective date/, slashed(inDays(days)));
    await goOn(/loan or lease/);
    await press('Back');
  }
  expect(callsTo('POST', '/policy-changes/')).toHaveLength(2);
  expect(openChanges()).toEqual([iso(inDays(2))]);

  await press('Cancel');
  await press('Yes');
  await arriveAt('Base Scroll Collection');
  // Just the cancelled change, 7002, is reported. The first one made way for it without an event,
  // and expectEvents would fail on an extra one.
  await expectEvents(['POLICY_CHANGE_NOT_COMPLETED', 'Add a Vehicle - VIN and effective date', '7002']);
  await waitFor(() => expect(openChanges()).toEqual([]));
});

test('a change that is not opened says why, and leaves nothing to ask about at Back', async () => {
  await manageVehicles('victorhale', 'Add', /Sorento/);
  await type(vinField, civic.vin);
  await press('Continue');
  await acknowledge('Another change of this policy is under way. Please call your agent.');
  // A successful answer with an empty body does not tell whether a change was opened, so the
  // message differs from that of a plain refusal.
  sandbox.answer('policy-changes/', { body: {} });
  await press('Continue');
  await acknowledge(/may have gone through/);
  await navigator.back();
  await arriveAt('manage_vehicles');
});

test('New York asks for the owner; the vehicle is replaced on its own policy, though others have its number', async () => {
  await manageVehicles('victorhale', 'Replace', '2018 Volkswagen Jetta');
  await goToUsage(miata.vin);
  await finishPlainly();
  await answer(/registered owner/, 'Victor Hale');
  await goOn(/Confirm replace a vehicle/);
  // Vehicle number '1' is not unique across the customer's policies, so the policy number shows
  // that the right Jetta was chosen.
  expect(callsTo('POST', '/policy-changes/')[0].body.policyNumber).toBe('AU-7300422');
  // The garage was never asked for: in a replacement only the place of the replaced vehicle
  // counts, which leaves a single one.
  expect(rating()).toMatchObject({
    replaceVehicleId: '1',
    vehicle: { state: 'NY', registeredOwners: [{ driverId: 1 }], garageLocation: { city: 'Albany' } },
  });

  // The first "Submit" fails and the second succeeds on the same change, hence two events that
  // both carry 7001.
  sandbox.answer('/issue', { status: 500 });
  await press('Submit');
  await acknowledge(generalMessage);
  await press('Submit');
  await arriveAt('Replace a Vehicle - Success');
  const replaced = 'Replaced (2018 Volkswagen Jetta) with (2023 Mazda Miata)';
  await expectEvents(['UNSUCCESSFUL_POLICY_CHANGE', replaced, '7001'], ['SUCCESSFUL_POLICY_CHANGE', replaced, '7001']);
  expect(screen.getByRole('img', { name: 'Increased' })).toBeTruthy();

  // The delay leaves time to see the spinner. The empty body then holds no card, which must end in
  // an alert and not in another page.
  sandbox.answer('/idCards', { body: {}, delay: 1000 });
  await press('Get my temporary ID card');
  expect(screen.getByRole('progressbar', { name: 'Loading spinner' })).toBeTruthy();
  await acknowledge(generalMessage);
  await arriveAt('Replace a Vehicle - Success');
});

// The service keeps the first vehicle although its answer is lost. Rating the Miata in that same
// change would give Camry, Civic and Miata for "Add"; the expected lists have no Civic, and there
// is just one open change.
test.each([
  ['Add', ['Camry', 'Miata']],
  ['Replace', ['Miata']],
])('%s: after a lost rating another VIN goes into a change of its own', async (action, models) => {
  await manageVehicles('owenpark', action);
  await goToUsage();
  sandbox.answer('/vehicles', { takesEffect: true, drop: true, method: 'POST' });
  await finishPlainly();
  await acknowledge(/may have gone through/);

  // Three presses reach the VIN, since the answer "None" left out the page for holders.
  for (const _page of ['damage', 'use', 'loan']) await press('Back');
  await goToUsage(miata.vin);
  await finishPlainly();
  await see('2023 Mazda Miata');
  expect(modelsOfOpenChanges()).toEqual([models]);
});

test('a vehicle is sent again only into a new change, also when that is not opened at once', async () => {
  await manageVehicles('owenpark', 'Add');
  await type(/^Effective date/, slashed(inDays(2)));
  await goToUsage();
  // The Civic is stored although the answer is an error, so sending it again into this change
  // could list it twice.
  sandbox.answer('/vehicles', { takesEffect: true, status: 500, method: 'POST' });
  await finishPlainly();
  await acknowledge(generalMessage);
  // The second "Continue" needs a new change and fails to open it. The third must try the opening
  // again instead of falling back on the old change.
  sandbox.answer('policy-changes/', { status: 500, method: 'POST' });
  await press('Continue');
  await acknowledge(/having trouble processing this change/);

  await goOn(/Confirm add a vehicle/);
  expect(modelsOfOpenChanges()).toEqual([['Camry', 'Civic']]);
  // The replacement change keeps the day that was asked for at the beginning.
  expect(openChanges()).toEqual([iso(inDays(2))]);
  await press('Submit');
  await see('Success!');
});

test('an outage of the look-up blames no VIN; it can be tried again, or the vehicle described by hand', async () => {
  await manageVehicles('owenpark', 'Add');
  sandbox.answer('vehicles/vin', { drop: true });
  await type(vinField, civic.vin);
  // The button of this alert has the same name as the one of the page beneath, so acknowledge has
  // to take the last match.
  await acknowledge(generalMessage, 'Continue');
  await see('Year');
  await press('Try again');
  await see('Civic');
});

test('a rating that is refused says why, and one that names no price leads to no "Submit"', async () => {
  await manageVehicles('owenpark', 'Add');
  await goToUsage();
  // A successful status is not enough: without a new monthly premium the rating counts as failed
  // and the page stays.
  sandbox.answer('/vehicles', { body: { premium: { termMonths: 12 } }, method: 'POST' });
  await finishPlainly();
  await acknowledge(generalMessage);
  const reason = 'This vehicle is on the policy already.';
  sandbox.answer('/vehicles', { status: 400, body: { policyManagementPopUpMessage: reason }, method: 'POST' });
  await press('Continue');
  await acknowledge(reason);
  sandbox.answer('/vehicles', { body: { premium: { newMonthlyPremium: { amount: 1200 } } }, method: 'POST' });
  await goOn(/\$1,200.00\/mo/);
});

test('California asks for the miles', async () => {
  await manageVehicles('victorhale', 'Add', /Leaf/);
  await goToUsage();
  await type(/driven per year/, '9000');
  // Both fields are on the usage page, so they are filled in before finishPlainly leaves it.
  await type(/odometer/, '15200');
  await finishPlainly();
  await see('Confirm add a vehicle');
  expect(rating().vehicle).toMatchObject({ annualMiles: 9000, odometerReading: 15200 });
});

test('of two garages one is chosen, and two drivers lead to their assignment', async () => {
  await manageVehicles('victorhale', 'Add', /Escape/);
  await goToUsage();
  await finishPlainly();
  // With two garages none is filled in beforehand, and this question comes between damage and
  // rating.
  await answer(/be parked/, /Shore Road/);
  await press('Continue');
  await arriveAt('Add a Vehicle - DVA');
  expect(rating().vehicle.garageLocation).toMatchObject({ city: 'Galena' });
});
