/*
 * These tests walk through the fields for an address and for an appointment in one section of the
 * gallery, which is opened anew before each test. Searches for places go to the worker's service:
 * its record of calls shows how often the page has asked, and its switches make the search fail.
 * The browser reports a fixed position, so the current location leads to the same address every
 * time.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openGallery } from './steps';

const chooseOne = 'Please enter a valid address and select from the provided suggestions';
const enterWhole = 'Please enter Street, City, State Zip (e.g. 123 Street, Springfield, IL 62701)';

const address = (page: Page) => page.getByRole('textbox', { name: 'Where is your vehicle?' });
const submit = (page: Page) => page.getByRole('button', { name: 'Continue' }).click();
/**
 * This finds the first message on the page, whichever field it belongs to. Once the address
 * passes, the message of the next empty field turns up here, so "Field Required" can mean that the
 * address is fine.
 */
const errorOf = (page: Page) => page.getByText(/^(Please enter|Field Required)/).first();

test.use({ geolocation: { latitude: 38.6, longitude: -90.2 }, permissions: ['geolocation'] });
test.beforeEach(({ page }) => openGallery(page, 'Places and appointments'));

test('a chosen suggestion stays and passes', async ({ page, service }) => {
  for (const [typed, suggestion] of [
    ['main street', '48 Main Street, Bloomington, IL 61701'],
    ['market', '600 Market Street, St. Louis, MO 63101'],
    ['lakeside', "77 Lakeside Avenue, Coeur d'Alene, ID 83814"],
  ]) {
    await address(page).fill(typed);
    await page.getByRole('button', { name: suggestion }).click();
    await expect(page.getByRole('button', { name: suggestion })).toHaveCount(0);
    await submit(page);
    await expect(page.getByText('Field Required').first()).toBeVisible(); // of the other fields
    await expect(address(page)).toHaveValue(suggestion);
    await expect(address(page)).toHaveAttribute('aria-invalid', 'false');
  }
  await page.waitForTimeout(1000); // longer than the pause after which typing is looked up
  // Three addresses were typed, so three searches are due. A fourth would mean that a chosen
  // suggestion was looked up again as if it had been typed.
  expect(service.calls.filter(({ path }) => path.endsWith('/places'))).toHaveLength(3);
});

test('a typed address is chosen from what was found, or written out whole', async ({ page }) => {
  await submit(page);
  await expect(errorOf(page)).toHaveText('Field Required');
  await address(page).fill('123 main');
  await expect(page.getByRole('button', { name: /123 Main Street/ })).toBeVisible();
  // The message depends on the search: with suggestions on offer one of them has to be chosen, and
  // without any the address has to be written out. The ZIP code is what then makes the same
  // address pass.
  await expect(errorOf(page)).toHaveText(chooseOne);
  await address(page).fill('9 Nowhere Road, Springfield, IL');
  await expect(errorOf(page)).toHaveText(enterWhole);
  await address(page).fill('9 Nowhere Road, Springfield, IL 62701');
  await expect(errorOf(page)).toHaveText('Field Required'); // of the next field
  await address(page).fill('broken street');
  await expect(errorOf(page)).toHaveText(enterWhole);
});

test('a ready answer needs no look-up', async ({ page, context, service }) => {
  await page
    .getByRole('button', { name: /^Current Location/ })
    .first()
    .click();
  await expect(address(page)).toHaveValue('600 Market Street, St. Louis, MO 63101');
  await page.getByRole('button', { name: /^Home/ }).click();
  await expect(address(page)).toHaveValue('12 Oak Street, Springfield, IL 62701');
  await page.getByRole('button', { name: "I don't know" }).click();
  await expect(address(page)).toHaveValue("I don't know");

  // Without the permission the position cannot be read. The page has to say so and leave the
  // earlier answer in the field.
  await context.clearPermissions();
  await page.getByRole('button', { name: /^Current Location/ }).click();
  await expect(page.getByText(/We couldn't find your location/)).toBeVisible();
  await expect(address(page)).toHaveValue("I don't know");
  expect(service.calls.filter(({ path }) => path.endsWith('/places'))).toHaveLength(1);
});

test('the current location fills in a postal address', async ({ page }) => {
  // The field gets another street first, to show that the location replaces an entry and does not
  // just fill empty fields.
  await page.getByRole('textbox', { name: 'Mailing address' }).fill('5 Other Street');
  await page.getByRole('button', { name: 'Use my current location' }).click();
  await expect(page.getByRole('textbox', { name: 'Mailing address' })).toHaveValue('600 Market Street');
  await expect(page.getByRole('textbox', { name: 'City' })).toHaveValue('St. Louis');
  await expect(page.getByRole('combobox', { name: 'State' })).toContainText('MO');
  await expect(page.getByRole('textbox', { name: 'Zip' })).toHaveValue('63101');
});

test('an appointment has a day and one of its times', async ({ page }) => {
  await page.getByRole('button', { name: 'Later days' }).click();
  await page.getByRole('button', { name: 'Earlier days' }).click();
  await page.getByRole('radio', { name: /Tomorrow/ }).press(' ');
  const time = page.getByRole('combobox', { name: 'Online scheduling' });
  await time.click();
  await page.getByRole('option', { name: '2:00 p.m.' }).click();
  await expect(time).toContainText('2:00 p.m.');
  await page.getByRole('radio', { name: /Today/ }).click();
  // Another day clears the chosen time, so that a time picked for tomorrow is not carried over to
  // today.
  await expect(time).toContainText('Select appointment time');
});

test('while the search for places fails or answers nonsense, a whole address passes', async ({ page, service }) => {
  for (const instead of [
    { status: 500 },
    { body: [null, { name: 7, administrativeArea: 7, latitude: 1, longitude: 2 }] },
  ]) {
    // The failure has to last, since every change of the address may search again. The `service`
    // fixture resets the service before the next test.
    service.answer('places', { ...instead, times: Infinity });
    await address(page).fill('48 Main');
    await submit(page);
    await expect(errorOf(page)).toHaveText(enterWhole);
    // The space at the end is deliberate: it must not make a whole address invalid.
    await address(page).fill('48 Main Street, Bloomington, IL 61701 ');
    await expect(address(page)).toHaveAttribute('aria-invalid', 'false');
  }
});
