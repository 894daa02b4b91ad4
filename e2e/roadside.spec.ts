/*
 * Drives the roadside assistance request through a browser page and then compares what the sandbox
 * service accepted with what was entered. A test signs in as a sample customer, goes through
 * location, vehicle and contact details to the summary, and submits from there. Failures are
 * arranged with service.answer before the tap that triggers the call, because the page sends it
 * right away. The accepted requests are read once, without retrying, so the success page has to be
 * awaited first.
 */
import type { Page } from '@playwright/test';
import { RoadsideRequests } from '../sandbox/roadside/feature';
import type { Sandbox } from '../sandbox/server';
import { civic } from '../sandbox/vehicle_changes/catalogue';
import { answer, heading, press } from './entries';
import { expect, test } from './fixtures';
import { openClaims } from './flows/claims';
import {
  askForTexts,
  chooseHome,
  denyAccident,
  openRoadside,
  pick,
  reachRoadsideSummary,
  reportDeadBattery,
} from './flows/roadside';
import { acknowledge, startAs } from './steps';

/**
 * Both values are labels as the page shows them: the vehicle is an option to pick and the reporter
 * a radio button. In the accepted request the vehicle label is split, so '2019 Toyota Camry'
 * becomes year '2019', make 'Toyota' and model 'Camry'.
 */
const grace = { vehicle: '2019 Toyota Camry', reporter: 'Mary Ann Holt' };
const failure = 'There was a problem submitting the claim. Please try again later.';

const textbox = (page: Page, name: string) => page.getByRole('textbox', { name });
const accepted = (service: Sandbox) => service.state.of(RoadsideRequests).accepted;

async function startAsGrace(page: Page) {
  await startAs(page, 'graceholt');
  await openRoadside(page);
  await denyAccident(page);
}

/**
 * Works from the summary only. nth counts from zero, so nth(1) is the second Edit button in page
 * order; the first belongs to the location. For the location itself a plain press on Edit does, as
 * long as no other section is open.
 */
async function edit(page: Page, section: 'Vehicle details' | 'Contact details') {
  await press(page, section);
  await page.getByRole('button', { name: 'Edit' }).nth(1).click(); // the location's section stays open above it
}

async function submit(page: Page) {
  await press(page, 'Submit Request');
  // Waiting for the heading makes sure that the service has answered before a test reads the
  // accepted requests.
  await expect(heading(page, 'Success!')).toBeVisible();
}

test('a customer with one policy gets a jump start at home', async ({ page, service }) => {
  await startAsGrace(page);
  await chooseHome(page);
  await press(page, 'Continue');
  await reportDeadBattery(page, grace.vehicle);
  await askForTexts(page, grace.reporter);
  await expect(page.getByText('Data and messaging rates may apply.')).toBeVisible();
  // Two steps back lead from the contact details to the location, and three steps forward to the
  // summary. Nothing is filled in again on the way, so this passes only if each page keeps its
  // entries.
  await press(page, 'Back');
  await press(page, 'Back');
  await press(page, 'Continue');
  await press(page, 'Continue');
  await press(page, 'Continue');
  await submit(page);
  await expect(page.getByText('Your request has been successfully sent and is being processed.')).toBeVisible();
  // toMatchObject ignores fields that aren't named here, but the array must have exactly one
  // element, so a request sent twice would fail.
  expect(accepted(service)).toMatchObject([
    {
      disablementLocation: { address: { streetAddress1: '64 Walnut Street' }, customerAtLocation: 'yes' },
      notificationPreferences: { emailId: 'grace.holt@example.com', textMessageNumber: '217-555-0171' },
      profile: { insurancePolicyNumber: 'AU-1310101', name: { firstName: 'Mary', lastName: 'Holt' } },
      serviceDetails: { disablementReason: 'Jump Start (Did not stall while driving)' },
      vehicle: { year: '2019', make: 'Toyota', model: 'Camry', vin: '4T1B11HK5KU218734' },
    },
  ]);

  // Return belongs to the success page. Finding it after the browser's Back shows that Back
  // doesn't reopen the request that was just sent.
  await page.goBack();
  await press(page, 'Return');
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
});

test('of several policies only a covered one goes on, and an accident leads to a claim', async ({ page, service }) => {
  await startAs(page, 'simondrake');
  await openRoadside(page);
  await press(page, 'Continue');
  await expect(page.getByText('Field Required')).toBeVisible();

  // This policy leads to the phone offer instead of the next page. Cancelling must also clear the
  // choice, which the count of zero checked radio buttons proves. last() takes the dialog's
  // Cancel, should the page beneath have one too.
  await page.getByRole('radio', { name: 'AU-1310201' }).click();
  await expect(page.getByText('Call roadside assistance?')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).last().click();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  await page.getByRole('radio', { name: 'AU-1310202' }).click();
  // Unlike the refusal above, a failure keeps the choice: the second Continue goes on without the
  // radio button being clicked again.
  service.answer('AU-1310202', { status: 500 });
  await press(page, 'Continue');
  await acknowledge(page, "We're having system trouble.");
  await press(page, 'Continue');
  await expect(heading(page, "Let's get started")).toBeVisible();

  await answer(page, 'Was your vehicle vandalized', 'Yes');
  await expect(
    page.getByText('This type of incident requires an auto claim instead of roadside assistance.'),
  ).toBeVisible();
  await press(page, 'Start an auto claim');
  // The offer disappears only when the app leaves this page, so the tap has led somewhere.
  await expect(page.getByRole('button', { name: 'Start an auto claim' })).toBeHidden();
});

test('without an auto policy the phone is offered', async ({ page }) => {
  await startAs(page, 'lenavoss');
  await openClaims(page);
  await openRoadside(page);
  await expect(page.getByText('Call roadside assistance?')).toBeVisible();
});

test('a failed look at the policy offers the phone, and the next tap works', async ({ page, service }) => {
  await startAs(page, 'graceholt');
  // Set before the roadside page is opened, since with a single policy the look at it happens on
  // opening. The second openRoadside gets the regular answer, which shows that the failure isn't
  // remembered.
  service.answer('AU-1310101', { status: 500 });
  await openRoadside(page);
  await expect(page.getByText('Call roadside assistance?')).toBeVisible();
  await press(page, 'Cancel');
  await openRoadside(page);
  await expect(heading(page, "Let's get started")).toBeVisible();
});

test('a failed request is sent again unchanged; an edit can be cancelled', async ({ page, service }) => {
  await startAsGrace(page);
  await chooseHome(page);
  await pick(page, 'Location type', 'Parking lot (general)');
  // The # is outside the permitted characters, so Continue stays on this page and shows the rule.
  await textbox(page, 'Location information').fill('Row #4');
  await press(page, 'Continue');
  await expect(page.getByText('Use only letters, numbers, spaces and . / -')).toBeVisible();
  // A line break is accepted in the field but goes out as a space: 'Row 4\nGate B' arrives as 'Row
  // 4 Gate B' in the second comment.
  await textbox(page, 'Location information').fill('Row 4\nGate B');
  await reachRoadsideSummary(page, grace);
  service.answer('claim-services/roadside', { status: 500 });
  await press(page, 'Submit Request');
  await acknowledge(page, failure);
  await submit(page);
  // Submit was pressed twice, yet one request is expected, because the one answered with 500
  // doesn't count as accepted.
  expect(accepted(service)).toMatchObject([
    { serviceDetails: { comments: [{ value: ' ' }, { value: 'Row 4 Gate B' }] } },
  ]);

  await press(page, 'Return');
  await openRoadside(page);
  await denyAccident(page);
  await chooseHome(page);
  await press(page, 'Continue');
  // The second request must start without the vehicle of the first. After Back the location page
  // is open again, which is where reachRoadsideSummary sets out from.
  await expect(page.getByText('Please select the vehicle', { exact: true })).toBeVisible();
  await press(page, 'Back');
  await reachRoadsideSummary(page, grace);
  await edit(page, 'Vehicle details');
  // Cancel on a page opened for editing gives up the whole request, not just the edit. OK confirms
  // that, and the customer lands on the home.
  await press(page, 'Cancel');
  await acknowledge(page, 'Cancel your request for Roadside Assistance?');
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
});

test('coordinates stay with the address that they belong to', async ({ page, service }) => {
  // A locator is looked up anew at each use, so it can be made before the page is open and serve
  // both requests.
  const suggestion = page.getByRole('button', { name: '410 Capitol Avenue, Springfield, IL 62701' });
  await startAsGrace(page);
  await textbox(page, 'Where is the vehicle located?').fill('410 Capitol');
  await suggestion.click();
  await reachRoadsideSummary(page, grace);
  // The location is opened and left unchanged twice, once directly and once after its page was
  // taken off the stack. Both times the coordinates must survive along with the address.
  await press(page, 'Edit');
  await press(page, 'Continue');
  await edit(page, 'Contact details'); // takes the earlier steps off the stack, so that they open anew
  await press(page, 'Continue');
  await press(page, 'Edit');
  await press(page, 'Continue');
  await submit(page);

  await press(page, 'Return');
  await openRoadside(page);
  await denyAccident(page);
  await textbox(page, 'Where is the vehicle located?').fill('410 Capitol');
  // The suggestion has to be there before home is chosen; otherwise the test could pass merely
  // because the lookup hadn't answered yet. It is never clicked this time, so its coordinates must
  // not stick to the home address.
  await suggestion.waitFor();
  await chooseHome(page);
  await reachRoadsideSummary(page, grace);
  await submit(page);

  // The order is that of submission. The picked suggestion carries its coordinates as text, while
  // the home address goes out with '0.0' for both.
  expect(accepted(service).map(({ disablementLocation }) => disablementLocation.geographicalCoordinates)).toEqual([
    { latitude: '39.7996', longitude: '-89.6552' },
    { latitude: '0.0', longitude: '0.0' },
  ]);
});

test('without a network nothing is promised, and the same entries go through later', async ({ page, service }) => {
  await startAsGrace(page);
  await chooseHome(page);
  await reachRoadsideSummary(page, grace);
  // Offline, the app gets no answer and can't tell whether the request arrived, so the message has
  // to leave that open. The single element expected at the end shows that only the later attempt
  // was accepted.
  await page.context().setOffline(true);
  await press(page, 'Submit Request');
  await acknowledge(page, 'may have gone through. Before you send it again, please call 1-800-555-0123');
  await expect(heading(page, 'Success!')).toBeHidden();

  await page.context().setOffline(false);
  await submit(page);
  expect(accepted(service)).toMatchObject([{ vehicle: { model: 'Camry' } }]);
});

test('answers that are changed from the summary replace the earlier ones', async ({ page, service }) => {
  const followUp = page.getByRole('combobox', { name: 'best describes the problem' });
  await startAsGrace(page);
  await chooseHome(page);
  await reachRoadsideSummary(page, grace);

  await edit(page, 'Vehicle details');
  await pick(page, 'Select the vehicle from your policy', 'Other');
  await textbox(page, 'Please enter VIN').fill(civic.vin);
  // The model is filled in from the VIN. Waiting for it keeps the following steps from overtaking
  // the lookup.
  await expect(textbox(page, 'Model')).toHaveValue('Civic');
  await pick(page, 'Please select the vehicle problem', 'Vehicle stuck');
  await pick(page, 'Please select the vehicle problem', 'Flat tire');
  // Each change of the problem must empty the follow-up question, because its options depend on
  // the problem. The same is checked again after 'Multiple flat tires' gives way to Tow.
  await expect(followUp).toHaveText(/^Please select/);
  await pick(page, 'best describes the problem', 'Multiple flat tires');
  await pick(page, 'Please select the vehicle problem', 'Tow');
  await expect(followUp).toHaveText(/^Please select/);
  // Names match by substring, so 'Tow destination' also finds 'Tow destination business name';
  // first() settles on the address.
  await expect(textbox(page, 'Tow destination').first()).toHaveValue('');
  await press(page, "I don't know");
  await expect(page.getByText('Please stay by this mobile device.')).toBeVisible();
  await expect(textbox(page, 'Tow destination business name')).toBeHidden();
  await chooseHome(page);
  await pick(page, 'Destination type', 'Dealership');
  await textbox(page, 'Tow destination business name').fill('Prairie Motors');
  await pick(page, 'best describes the problem', 'Overheating');
  await answer(page, 'Will you be with the vehicle', 'No');
  await textbox(page, 'Location of keys').fill('At the front desk');
  await press(page, 'Continue');

  await edit(page, 'Contact details');
  await expect(page.getByRole('radio', { name: grace.reporter })).toBeChecked();
  // This edit is left unfinished on purpose: Continue is refused, and Back must show the vehicle
  // page with the changes made before, not the original answers.
  await pick(page, 'Phone type', 'Home');
  await press(page, 'Continue');
  await expect(page.getByText('Field Required')).toBeVisible();
  await press(page, 'Back');
  await expect(textbox(page, 'Tow destination business name')).toHaveValue('Prairie Motors');
  await expect(textbox(page, 'Model')).toHaveValue('Civic');
  await press(page, 'Continue');

  await edit(page, 'Contact details');
  // Typed names stay whole, so 'Jo Beth' and 'van Dyke' arrive as first and last name. With an
  // automated call chosen, the text message number must go out empty rather than keep the earlier
  // one.
  await answer(page, "Who's reporting this claim?", 'OTHER');
  await textbox(page, 'First name').fill('Jo Beth');
  await textbox(page, 'Last name').fill('van Dyke');
  await pick(page, 'Phone type', 'Home');
  await answer(page, 'Select notification preference', 'Automated Call');
  await press(page, 'Continue');
  await submit(page);
  expect(accepted(service)).toMatchObject([
    {
      disablementLocation: { customerAtLocation: 'no' },
      notificationPreferences: { preferredMode: 'VoiceCall', textMessageNumber: '' },
      requestor: { name: { firstName: 'Jo Beth', lastName: 'van Dyke' } },
      serviceDetails: { disablementReason: 'Tow (Not leaking fuel)' },
      vehicle: { vin: civic.vin, model: 'Civic' },
      towDestination: {
        rsaAddress: { streetAddress1: '64 Walnut Street' },
        destinationBusinessName: 'Prairie Motors',
        destinationType: 'Dealership',
      },
    },
  ]);
});
