/*
 * Books repair services at the end of a claim: a shop, a tow, a drive-in appointment or a rental
 * car. `reachServices` brings a test to the first question, and the policy number given to it
 * decides what is offered and which state's rules apply. The answers pick the pages that follow,
 * and a drag submits the whole. The tests then compare the offerings stored by the sandbox with
 * what was chosen, above all after the customer has changed their mind.
 */
import type { Page } from '@playwright/test';
import { inDays, iso, slashed } from '../sandbox/data/days';
import { BookedOfferings } from '../sandbox/repair_services/calls';
import { failingTown, townWithoutShops } from '../sandbox/repair_services/samples';
import type { Sandbox } from '../sandbox/server';
import { answer, heading, press } from './entries';
import { expect, test } from './fixtures';
import { dragToSubmit } from './flows/claims';
import {
  chooseOption,
  chooseShopType,
  listedShops,
  network,
  reachServices,
  searchShops,
} from './flows/repair_services';

/**
 * Takes the last incident that has offerings. Nothing stored gives undefined, which is not the
 * same as an empty list: the tests below use both, the first for a claim without a booking call
 * and the second for services that were declined.
 */
const booked = (service: Sandbox) => [...service.state.of(BookedOfferings).byIncident.values()].at(-1);
const bookedTypes = (service: Sandbox) => booked(service)?.map(({ type }) => type);
/**
 * Hands back a poll that still needs a matcher and an `await`. The analytics bodies are joined
 * into one line, so a pattern with `.*` can reach from one report to a later one and so checks
 * their order too.
 */
const reported = (service: Sandbox) =>
  expect.poll(() =>
    service.calls
      .filter(({ body }) => body?.facility === 'analytics')
      .map(({ body }) => JSON.stringify(body))
      .join(),
  );

const rentalQuestion = 'Do you need a rental car from';
const expectSuccess = (page: Page) => expect(heading(page, 'Claim submitted')).toBeVisible();

/** The knob is back two seconds after a drag. */
async function dragAgain(page: Page) {
  // Leaves 400 ms beyond those two seconds.
  await page.waitForTimeout(2400);
  await dragToSubmit(page);
}

test('a shop of the network is booked with a tow, which has to be authorized', async ({ page, service }) => {
  // This claim has nine shops in the network's list, the first of them closed on Sundays.
  await reachServices(page, 'AU-8130101');
  await chooseShopType(page, network);
  await expect(listedShops(page)).toHaveCount(9);
  await page.getByRole('button', { name: '1. Keystone Auto Body' }).click();
  await expect(page.getByText(/^Sunday\sClosed$/)).toBeVisible();

  await answer(page, 'Do you need a tow?', 'Yes');
  // Too early, as the towing is not authorized. The form must complain and nothing may reach the
  // service.
  await dragToSubmit(page);
  await expect(page.getByText('Field Required')).toBeVisible();
  expect(booked(service)).toBeUndefined();

  await page.getByRole('checkbox', { name: "I authorize Vostrell's towing service to move my vehicle" }).click();
  await dragAgain(page);
  await expectSuccess(page);
  // The tow is an offering of its own, stored after the shop.
  expect(bookedTypes(service)).toEqual(['bastrynAuto', 'secondaryTow']);
  await reported(service).toMatch(/bastrynshoptowandautoclaimsubmit.*autoclaimandserviceofferingsuccessful/);
});

test('a drive-in is booked with a rental car', async ({ page, service }) => {
  await reachServices(page, 'AU-8130102', { incidentLocation: '120 Duke Street, Lancaster, PA 17602' });
  await chooseShopType(page, 'Vostrell Drive-In');
  // A drive-in without free times offers nothing to book, so the customer goes back for another.
  await page.getByRole('button', { name: '3. Eastside Drive-In' }).click();
  await expect(page.getByText('This drive-in has no appointments available.')).toBeVisible();
  await press(page, 'Back');

  await page.getByRole('button', { name: '2. Downtown Drive-In' }).click();
  await chooseOption(page, 'Online scheduling', '1:30 p.m.');
  await press(page, 'Continue');
  // Worked out when the test runs. It agrees with the page because both use the time zone set in
  // the config.
  const tomorrow = inDays(1);
  const weekday = tomorrow.toLocaleDateString('en-US', { weekday: 'long' });
  await expect(heading(page, 'Appointment details')).toBeVisible();
  await expect(page.getByText(`1:30 p.m. on ${weekday} ${slashed(tomorrow)}`)).toBeVisible();

  await press(page, 'Continue');
  await expect(
    page.getByText(
      'Your policy provides a rental car up to $30 per day / $900 per accident. Your claims associate can explain how policy limits are applied.',
    ),
  ).toBeVisible();
  await answer(page, rentalQuestion, 'Yes');
  await dragToSubmit(page);
  await expectSuccess(page);
  // The time is shown as "1:30 p.m." but sent as "1:30 PM", and the place of the incident is split
  // into street, state and postal code for the rental car. A list given to `toMatchObject` must
  // have the same length, so a third offering would fail.
  expect(booked(service)).toMatchObject([
    { type: 'driveIn', appointmentDate: iso(tomorrow), appointmentTime: '1:30 PM' },
    { type: 'rentalCar', preferredAddress: { addressLine1: '120 Duke Street', state: 'PA', postalCode: '17602' } },
  ]);
});

test('a rental car that is declined after a failed submit is not booked', async ({ page, service }) => {
  await reachServices(page, 'AU-8130102');
  await chooseShopType(page, network);
  await listedShops(page).first().click();
  await answer(page, 'Do you need a tow?', 'No');
  await press(page, 'Continue');
  await answer(page, rentalQuestion, 'Yes');
  await page.getByRole('button', { name: 'Home' }).click();

  // The offerings get through, merely a millisecond late, while the claim's own PUT fails. That
  // leaves a shop and a rental car stored for a claim that was not submitted.
  service.answer('service-offerings', { delay: 1 });
  service.answer('/claims/', { method: 'PUT', status: 500 });
  await dragToSubmit(page);
  await expect(page.getByText('Submission failed. You may not be connected to the Internet.')).toBeVisible();
  expect(bookedTypes(service)).toEqual(['bastrynAuto', 'rentalCar']);
  await reported(service).toMatch(/bastrynshopandrentalcarandautoclaim.*autoclaimunsuccessful/);
  await press(page, 'OK');

  // The second submit must replace the stored offerings and not add to them: shop and rental car
  // become the shop alone.
  await answer(page, rentalQuestion, 'No');
  await dragAgain(page);
  await expectSuccess(page);
  expect(bookedTypes(service)).toEqual(['bastrynAuto']);
});

// Three searches in a row: an empty result clears the list, a good one fills it, and a failed one
// changes neither the list nor the text in the search box.
test('a search without result says so, and a failed one keeps the shops', async ({ page }) => {
  const noShops = page.getByText(
    `No repair shops available for your search criteria in ${network}. Please search by shopname, city or zipcode`,
  );
  await reachServices(page, 'AU-8130101');
  await chooseShopType(page, network);
  await searchShops(page, townWithoutShops);
  await expect(noShops).toBeVisible();
  await expect(listedShops(page)).toHaveCount(0);

  await searchShops(page, 'Lancaster');
  await expect(listedShops(page).first()).toContainText('120 Duke Street');
  await expect(noShops).toBeHidden();
  await searchShops(page, failingTown);
  await expect(page.getByText("We're having system trouble.")).toBeVisible();
  await expect(page.getByRole('searchbox')).toHaveValue(failingTown);
  await expect(listedShops(page).first()).toContainText('1. Keystone Auto Body');

  await chooseOption(page, 'Sort by', 'Name A-Z');
  // The numbers follow the sorting, so another shop is now number 1. The map uses names, and
  // pressing one there scrolls the list to that shop, the eighth.
  await expect(listedShops(page).first()).toContainText('1. Anchor Collision Center');
  await page.getByRole('button', { name: 'On the map: Summit Car Care' }).click();
  await expect(page.getByRole('button', { name: '8. Summit Car Care' })).toBeInViewport();
});

test('a suggested shop outside the network is named as such; late suggestions are dropped', async ({
  page,
  service,
}) => {
  await reachServices(page, 'AU-8130101');
  await chooseShopType(page, network);
  await listedShops(page).first().waitFor();
  // Holds the first answer for 800 ms, long enough for the suggestions to the second text to
  // overtake it.
  service.answer('autocomplete', { delay: 800 });
  // Begins to listen before anything is typed, so the answer cannot slip by.
  const lateAnswer = page.waitForResponse(/autocomplete.*keystone/);
  await page.getByRole('searchbox').fill('keystone');
  // The next text may be typed only once the first request has arrived. Otherwise it might not be
  // sent at all, and there would be no late answer to drop.
  await expect.poll(() => service.calls.some(({ query }) => query.input === 'keystone')).toBe(true);
  await page.getByRole('searchbox').fill('corner lanc');
  // After this the outdated answer has come in full, and the suggestions for the newer text must
  // still stand.
  await (await lateAnswer).finished();

  await page.getByRole('button', { name: 'Corner Garage, 120 Duke Street, Lancaster, PA, USA' }).click();
  await expect(page.getByText(`This shop is not a part of the ${network}`)).toBeVisible();
  await expect(listedShops(page).first()).toContainText('120 Duke Street');

  const suggestion = page.getByRole('button', { name: 'Corner Garage, 300 Locust Street' });
  await page.getByRole('searchbox').fill('corner harris');
  await suggestion.waitFor();
  // Sorting while suggestions are open has to close them, although none was picked.
  await chooseOption(page, 'Sort by', 'Name A-Z');
  await expect(listedShops(page).first()).toContainText('1. Anchor Collision Center');
  await expect(suggestion).toBeHidden();
});

test('shops and the rental car are found where the device is', async ({ page, context, service }) => {
  // Permission and position are set before the app is opened, so they are in place whenever it
  // asks.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 40.04, longitude: -76.3 });
  await reachServices(page, 'AU-8130102');
  await chooseShopType(page, network);
  await listedShops(page).first().waitFor();
  await press(page, 'Search near my current location');
  await expect(page.getByRole('searchbox')).toHaveValue('120 Duke Street, Lancaster, PA 17602');

  await page.getByRole('button', { name: '9. Valley Fender Shop' }).click();
  // Missing opening hours are reported but do not prevent the booking.
  await expect(page.getByText('Cannot load hours for this establishment.')).toBeVisible();
  await answer(page, 'Do you need a tow?', 'No');
  await press(page, 'Continue');
  await answer(page, rentalQuestion, 'Yes');
  await page.getByRole('button', { name: 'Current Location' }).click();
  await expect(page.getByRole('textbox', { name: 'Select your preferred location' })).toHaveValue(/Lancaster/);
  await dragToSubmit(page);
  await expectSuccess(page);
  // The position became an address twice, once for the shop search and once for the rental car,
  // where the county is sent too.
  expect(booked(service)).toMatchObject([
    { serviceProvider: { primaryAddress: { city: 'Lancaster' } } },
    { preferredAddress: { city: 'Lancaster', county: 'Lancaster' } },
  ]);
});

test('in Minnesota a customer with a shop books a drive-in for the estimate', async ({ page, service }) => {
  await reachServices(page, 'AU-8130401');
  await answer(page, 'Have you selected a repair shop?', 'Yes');
  await press(page, 'Continue');
  await chooseShopType(page, 'Vostrell Drive-In');
  await page.getByRole('button', { name: '1. Fairgrounds Storm Drive-In' }).click();
  await chooseOption(page, 'Online scheduling', '9:00 a.m.');
  await dragToSubmit(page);
  await expectSuccess(page);
  // The customer's own shop is not stored; the single offering is the drive-in, two days ahead.
  expect(booked(service)).toMatchObject([
    { type: 'driveIn', appointmentDate: iso(inDays(2)), appointmentTime: '9:00 AM' },
  ]);
});

test('in California the law is quoted, and "Cancel" leads home', async ({ page }) => {
  await reachServices(page, 'AU-8130301');
  await expect(page.getByText('We are prohibited by law from requiring')).toBeVisible();
  // Leaving has to be confirmed before the app goes home.
  await press(page, 'Cancel');
  await press(page, 'Yes');
  await expect(page.getByRole('button', { name: 'Start a claim' })).toBeVisible();
});

test('in Rhode Island a shop that was picked and given up is not booked', async ({ page, service }) => {
  const continueWithOwnShop = async () => {
    await answer(page, 'Have you selected a repair shop?', 'Yes');
    await press(page, 'Continue');
    await expect(
      page.getByText('Work with your claims associate to discuss your options for an estimate.'),
    ).toBeVisible();
    await press(page, 'Continue');
    await expect(heading(page, 'Rental vehicle')).toBeVisible();
  };
  // Goes back one page at a time, each step awaited before the next.
  const goBack = async (pages: number) => {
    for (let left = pages; left > 0; left--) await page.goBack();
  };
  await reachServices(page, 'AU-8130501');
  await continueWithOwnShop();
  // Two pages lie behind: the rental car and the note on the estimate.
  await goBack(2);

  await answer(page, 'Have you selected a repair shop?', 'No');
  await press(page, 'Continue');
  await chooseShopType(page, network);
  await listedShops(page).first().click();
  // Without this wait, Back could be pressed before the shop's page has opened, and three steps
  // would lead too far.
  await heading(page, 'Schedule shop').waitFor();
  // From the shop over the list and the shop type to the first question.
  await goBack(3);

  await continueWithOwnShop();
  await answer(page, rentalQuestion, 'Yes');
  await page.getByRole('button', { name: 'Home' }).click();
  await dragToSubmit(page);
  await expectSuccess(page);
  // The shop that was opened on the abandoned path must leave no trace.
  expect(bookedTypes(service)).toEqual(['rentalCar']);
});

test('in New York no drive-in is listed, and who decides later submits the claim alone', async ({ page, service }) => {
  await reachServices(page, 'AU-8130201');
  // The list is compared whole: two choices and no drive-in.
  await expect(page.getByRole('radio')).toHaveText([/Repair Network/, /choose later/]);
  await answer(page, 'Please select the shop type', "I'll work with my claims associate or choose later");
  await dragToSubmit(page);
  await expectSuccess(page);
  // Deciding later stores no offerings for the claim, not even an empty list.
  expect(booked(service)).toBeUndefined();
});

test('a claim that offers only a rental car goes straight to it, once its limits have come', async ({
  page,
  service,
}) => {
  // The first request for the claim is cut off. Its limits are needed for the rental page, so
  // "Continue" has to ask for them again.
  service.answer('/claims/', { method: 'GET', drop: true });
  await reachServices(page, 'AU-8130103');
  await expect(page.getByText('Try again or call us at 1-800-555-0123.')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Continue');
  await expect(page.getByText('Your policy provides a rental car up to $45 per day. ')).toBeVisible();
  await answer(page, rentalQuestion, 'No');
  await dragToSubmit(page);
  await expectSuccess(page);
  // Declining the one service offered still sends the offerings, as an empty list.
  expect(booked(service)).toEqual([]);
});
