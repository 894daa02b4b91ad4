/*
 * Prices a vehicle without buying anything, from the start screen and from a policy, by VIN or by
 * year, make and model. A quote opens a policy change on the service behind the scenes, so the
 * tests count open changes as well as reading prices. Whichever way the customer leaves, that
 * count has to return to zero.
 */
import { civic, miata } from '../sandbox/vehicle_changes/catalogue';
import { choose, press } from './entries';
import { expect, test } from './fixtures';
import { enterQuoteVin, getQuickQuote, quoteChange } from './flows/quick_quote';
import { openVehicles } from './flows/vehicle_changes';
import { openChanges } from './received';
import { acknowledge, openApp, signIn } from './steps';

test.beforeEach(({ page }) => openApp(page));

test('a vehicle is priced by its VIN, and no change stays open', async ({ page, service }) => {
  await signIn(page, 'margaretallen');
  await getQuickQuote(page, civic.vin);
  await expect(page.getByText('$142.50 per month')).toBeVisible();
  await expect(page.getByText('$150.00 per month')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Increased' })).toBeVisible();
  // While the price is shown its change exists; "Done" has to delete it.
  expect(openChanges(service)).toBe(1);

  await press(page, 'Done');
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
  await expect.poll(() => openChanges(service)).toBe(0);
});

test('only the VIN that was found is priced', async ({ page, service }) => {
  await signIn(page, 'margaretallen');
  await press(page, 'Quick quote');
  await quoteChange(page, 'Add');
  // Seventeen ones have the length of a VIN and even a valid check digit (the weights add up to
  // 89, and 89 mod 11 is 1), yet no vehicle is found.
  await enterQuoteVin(page, '1'.repeat(17));
  await page.getByText('Could not find a match for that VIN. Please enter year, make, and model.').waitFor();
  await press(page, 'Continue');
  await expect(page.getByText('Enter the year, make, and model')).toBeVisible();

  await press(page, 'Have VIN?');
  await enterQuoteVin(page, civic.vin);
  const found = page.getByRole('group', { name: 'Found vehicle' });
  await expect(found).toContainText('Civic');
  // Holds the next lookup for two seconds, so "Continue" is pressed while the Civic is still the
  // last vehicle found. It must be refused then, or the wrong car would be priced.
  service.answer('vehicles/vin', { delay: 2000 });
  await enterQuoteVin(page, miata.vin);
  await press(page, 'Continue');
  await acknowledge(page, 'Please enter a valid VIN.');
  await expect(found).toContainText('Miata');
  expect(openChanges(service)).toBe(0);
});

test('from the policy a replacement is priced without a VIN, edited, and left by Back', async ({ page, service }) => {
  await signIn(page, 'ruthcole');
  await openVehicles(page);
  await press(page, 'Get a quick quote');
  await quoteChange(page, 'Replace');
  await page.getByRole('menuitem', { name: 'Wrangler' }).click();
  await press(page, 'No VIN?');
  // Taken from the clock, so the test does not age with a fixed model year.
  const year = String(new Date().getFullYear());
  await choose(page, 'Select a year', year);
  await choose(page, 'Select a make', 'Mazda');
  await choose(page, 'Select a model', 'CX-5');
  await press(page, 'Continue');
  await expect(page.getByText(/Wrangler \(REMOVE\)/)).toBeVisible();
  await expect(page.getByText(`${year} MAZD CX-5 (ADD)`)).toBeVisible();

  // Editing keeps the vehicle to be replaced, the year and the make, so just the model is chosen
  // again.
  await press(page, 'Edit quote');
  await expect(page.getByText('Replacing Jeep Wrangler')).toBeVisible();
  await choose(page, 'Select a model', 'Miata');
  await press(page, 'Continue');
  await expect(page.getByText(`${year} MAZD Miata (ADD)`)).toBeVisible();

  // Leaving by the browser's Back must clean up as "Done" does.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Get a quick quote' })).toBeVisible();
  await expect.poll(() => openChanges(service)).toBe(0);
});
