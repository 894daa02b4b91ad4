import { civic, miata } from '../sandbox/vehicle_changes/catalogue';
import { answer, choose, enter, heading, press, shown } from './entries';
import { expect, test } from './fixtures';
import { openPolicy } from './flows/policy_details';
import {
  describePlainVehicle,
  enterAddress,
  enterKnownVin,
  manageVehicles,
  openVehicles,
  submitAndReturn,
  vinField,
} from './flows/vehicle_changes';
import { businessEvents, callsTo, openChanges } from './received';
import { acknowledge, startAs } from './steps';

const noVehicle =
  'There was a problem retrieving vehicle information. Please verify the VIN is correct. Try scanning again or enter the VIN manually.';

test('a vehicle is added and has its temporary ID card; the next change starts anew', async ({ page, service }) => {
  await startAs(page, 'owenpark');
  await openVehicles(page);
  await press(page, 'Add vehicle');
  await enter(page, vinField, civic.vin);
  await expect(page.getByRole('group', { name: 'Found vehicle' })).toContainText(
    'Vehicle:HondaYear:2022Model:CivicMake:HOND',
  );
  await press(page, 'Continue');
  await describePlainVehicle(page);

  await expect(heading(page, 'Confirm add a vehicle')).toBeVisible();
  await expect(heading(page, 'New coverage cost')).toBeVisible();
  await press(page, 'Submit');
  await expect(shown(page, 'Your policy changes have been submitted.')).toBeVisible();
  await page.goBack();
  await press(page, 'Get my temporary ID card');
  await expect(heading(page, 'ID Cards')).toBeVisible();
  await expect(page.getByRole('button', { name: '2022 Honda Civic' })).toBeVisible();
  await page.goBack();
  await press(page, 'Return to policy');
  await expect(page.getByRole('button', { name: '2022 Honda Civic' })).toBeVisible();
  expect(businessEvents(service)).toContain('SUCCESSFUL_POLICY_CHANGE: Added vehicle "2022 Honda Civic"');

  await press(page, 'Add vehicle');
  await expect(page.getByRole('textbox', { name: vinField })).toHaveValue('');
  await enterKnownVin(page, miata.vin);
  await expect(shown(page, 'Do you have a loan or lease on this vehicle?')).toBeVisible();
  expect(callsTo(service, 'POST', /policy-changes\/$/)).toHaveLength(2);
});

test('a vehicle with an unknown VIN is described by hand; only "Yes" cancels', async ({ page, service }) => {
  await startAs(page, 'owenpark');
  await openVehicles(page);
  await press(page, 'Add vehicle');
  await enter(page, vinField, '1G1ZE5ST0HF000000');
  await expect(page.getByRole('alertdialog')).toContainText(noVehicle);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Continue' }).click();
  await enter(page, 'Year', '2017');
  await enter(page, 'Make', 'Chevrolet');
  await enter(page, 'Model', 'Malibu');
  await press(page, 'Continue');
  await describePlainVehicle(page);
  await expect(shown(page, '2017 Chevrolet Malibu')).toBeVisible();

  await press(page, 'Cancel');
  await expect(page.getByRole('alertdialog')).toContainText(
    'Unsaved ChangesAre you sure you want to cancel/leave this page? Any changes will not be saved.',
  );
  await page.waitForTimeout(600); // a click right behind the first one counts as its twin
  await page.mouse.click(5, 120);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(heading(page, 'Confirm add a vehicle')).toBeVisible();
  expect(openChanges(service)).toBe(1);

  await press(page, 'Cancel');
  await press(page, 'Yes');
  await expect(heading(page, 'Policy details')).toBeVisible();
  await expect.poll(() => openChanges(service)).toBe(0);
  await expect
    .poll(() => businessEvents(service))
    .toEqual(['POLICY_CHANGE_NOT_COMPLETED: Add a Vehicle - Confirm and submit']);
});

test('a vehicle gets a new garage and a loan, at the second attempt', async ({ page, service }) => {
  await startAs(page, 'owenpark');
  await openVehicles(page);
  await press(page, '2016 Toyota Camry');
  await press(page, 'Edit details');
  await answer(page, 'Where will this vehicle be parked?', /Add new\s+garaging address/);
  await press(page, 'Continue');
  await enterAddress(page, 'New garaging address', '12 Depot Street');
  await press(page, 'Continue');
  await answer(page, 'more than $3000 worth of customizations?', 'No');
  await press(page, 'Continue');
  await answer(page, 'Do you have a loan or lease on this vehicle?', 'Loan');
  await press(page, 'Continue');
  await enter(page, 'Name of lien holder', 'Prairie Credit Union');
  await enterAddress(page, 'Lien Address', '200 Adams Street');
  await press(page, 'Continue');

  service.answer('/issue', { status: 400, body: { policyManagementPopUpMessage: 'The policy is locked.' } });
  await press(page, 'Submit');
  await expect(page.getByRole('alertdialog')).toContainText('The policy is locked.');
  await press(page, 'Continue');
  await expect(heading(page, 'Confirm edit a vehicle')).toBeVisible();
  await submitAndReturn(page);

  await press(page, '2016 Toyota Camry');
  await expect(shown(page, '12 Depot Street')).toBeVisible();
  await expect(shown(page, 'Lien holder:')).toBeVisible();
  await expect(shown(page, 'Prairie Credit Union')).toBeVisible();
});

test('a vehicle is removed by the shortcut of the home', async ({ page, service }) => {
  await startAs(page, 'ruthcole');
  await expect(shown(page, 'Jeep Wrangler')).toBeVisible();
  await manageVehicles(page, 'Remove');
  await expect(page.getByRole('menu', { name: 'Which vehicle would you like to remove?' })).toBeVisible();
  await page.getByRole('menuitem', { name: '2012 Jeep Wrangler' }).click();
  await expect(heading(page, 'Remove a vehicle')).toBeVisible();
  await press(page, 'Continue');
  await expect(heading(page, 'Confirm remove vehicle')).toBeVisible();
  await expect(shown(page, /\/mo$/)).toHaveCount(2);
  await submitAndReturn(page);

  await expect(shown(page, '2019 Ford Escape')).toBeVisible();
  await expect(shown(page, 'Jeep Wrangler')).toHaveCount(0);
  expect(businessEvents(service)).toEqual(['SUCCESSFUL_POLICY_CHANGE: Removed Vehicle (2012 Jeep Wrangler)']);
});

test('on a policy with two drivers a replacement and a removal pass the assignment', async ({ page, service }) => {
  await startAs(page, 'victorhale');
  await manageVehicles(page, 'Replace', '2012 Jeep Wrangler');
  await enterKnownVin(page, miata.vin);
  await describePlainVehicle(page);
  await choose(page, 'Victor Hale', '2023 Mazda Miata');
  await choose(page, 'Alma Hale', '2019 Ford Escape');
  await press(page, 'Continue');
  await expect(heading(page, 'Confirm replace a vehicle')).toBeVisible();
  await submitAndReturn(page);

  await expect(shown(page, '2023 Mazda Miata')).toBeVisible();
  await manageVehicles(page, 'Remove', '2019 Ford Escape');
  await press(page, 'Continue');
  await choose(page, 'Victor Hale', '2023 Mazda Miata');
  await choose(page, 'Alma Hale', '2023 Mazda Miata');
  await press(page, 'Continue');
  await expect(heading(page, 'Confirm remove vehicle')).toBeVisible();
  await submitAndReturn(page);
  await expect(shown(page, '2023 Mazda Miata')).toBeVisible();
  await expect(shown(page, 'Ford Escape')).toHaveCount(0);
  expect(openChanges(service)).toBe(0);
});

test('the mailing address changes, at the second attempt', async ({ page, service }) => {
  await startAs(page, 'owenpark');
  await openPolicy(page);
  await press(page, 'Update Address');
  await expect(shown(page, /These changes will be effective on \d\d\/\d\d\/\d{4}/)).toBeVisible();
  await enter(page, 'Address', '8 Orchard Court');
  service.answer('mailing-address', { status: 500 });
  await press(page, 'Continue');
  await acknowledge(
    page,
    'We’re sorry we’re having trouble processing this change. You may try again later or use vostrell.example to make this update.',
  );

  await press(page, 'Continue');
  await expect(shown(page, 'Old mailing Address').locator('..')).toContainText('52 Birch Lane, Decatur, IL 62521');
  await expect(shown(page, 'New mailing Address').locator('..')).toContainText('8 Orchard Court, Decatur, IL 62521');
  await expect(heading(page, 'New coverage cost')).toBeVisible();
  await submitAndReturn(page);
  await expect(heading(page, 'Policy details')).toBeVisible();
  await expect(shown(page, '8 Orchard Court')).toBeVisible();
});

test('a picture of its barcode finds the vehicle, without any other server', async ({ page }) => {
  await page.route(/^https?:\/\/(?!localhost)/, route => route.abort());
  await startAs(page, 'owenpark');
  await manageVehicles(page, 'Add');
  const scan = async (picture: string) => {
    const [camera] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Scan VIN')]);
    await camera.setFiles(picture);
  };

  await scan('sandbox/data/id_cards/corolla.png');
  await expect(page.getByRole('alertdialog')).toContainText(noVehicle);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Continue' }).click();

  await scan('e2e/pictures/vin_of_the_civic.png');
  await expect(page.getByRole('textbox', { name: vinField })).toHaveValue(civic.vin);
  await expect(page.getByRole('group', { name: 'Found vehicle' })).toContainText('Civic');
  await expect(page.getByRole('textbox', { name: 'Year' })).toHaveCount(0);
});
