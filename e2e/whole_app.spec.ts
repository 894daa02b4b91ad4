import type { Page } from '@playwright/test';
import { busyCustomer } from '../sandbox/data/busy_week';
import { OpenChanges } from '../sandbox/policy_changes/open_changes';
import { BookedOfferings } from '../sandbox/repair_services/calls';
import { RoadsideRequests } from '../sandbox/roadside/feature';
import type { Sandbox } from '../sandbox/server';
import { civic } from '../sandbox/vehicle_changes/catalogue';
import { answer, enter, press, see } from './entries';
import { expect, test } from './fixtures';
import { openSettings, saveChange } from './flows/account_settings';
import { openAutoClaim, reachAutoClaimSummary } from './flows/auto_claim';
import { billTile, dragToPay } from './flows/billing';
import { dragToSubmit, startClaim } from './flows/claims';
import { addChild } from './flows/driver_changes';
import { chooseOption, openCoverage, openCoverages, openPolicy, submitCoverages } from './flows/policy_details';
import { chooseShopType, listedShops, network } from './flows/repair_services';
import { chooseHome, denyAccident, openRoadside, reachRoadsideSummary } from './flows/roadside';
import { describePlainVehicle, enterKnownVin, submitAndReturn } from './flows/vehicle_changes';
import { acknowledge, openCollection, signIn, startAs } from './steps';

const late = { delay: 3000 };

test("a customer's week: whatever she does shows at once, and nothing is left open", async ({ page, service }) => {
  test.slow();
  await startAs(page, busyCustomer.userName);

  await test.step('a higher deductible', async () => {
    await openPolicy(page);
    await openCoverages(page);
    await openCoverage(page, 'Collision');
    await chooseOption(page, '$1,000 deductible');
    await submitCoverages(page);
    await expect(page.getByRole('group', { name: '2020 Ford Escape' })).toContainText('$1,000 deductible');
  });

  await test.step('a second car', async () => {
    await press(page, 'Vehicles');
    await press(page, 'Add vehicle');
    await enterKnownVin(page, civic.vin);
    await describePlainVehicle(page);
    await submitAndReturn(page);
    await expect(page.getByRole('button', { name: '2022 Honda Civic' })).toBeVisible();
  });

  await test.step('a son who drives it', async () => {
    await press(page, 'Drivers');
    await addChild(page, 'Leo', 'Wells');
    await submitAndReturn(page);
    await expect(page.getByRole('group', { name: 'Leo Wells' })).toBeVisible();
    await press(page, 'Back');
    await see(page, /and 1 more|Honda Civic/);
  });

  await test.step('an accident, a shop and a rental car', async () => {
    await reachAutoClaimSummary(page, { vehicle: '2022 Honda Civic' });
    await press(page, 'Continue');
    await chooseShopType(page, network);
    await listedShops(page).first().click();
    await press(page, 'Continue');
    await answer(page, 'Do you need a rental car from', 'Yes');
    await chooseHome(page);
    await dragToSubmit(page);
    await press(page, 'Return to claims');
    await see(page, 'Auto claim');
    const [booked] = service.state.of(BookedOfferings).byIncident.values();
    expect(booked.map(({ type }) => type)).toEqual(['bastrynAuto', 'rentalCar']);
  });

  await test.step('a dead battery', async () => {
    await openRoadside(page);
    await denyAccident(page);
    await chooseHome(page);
    await reachRoadsideSummary(page, { vehicle: '2022 Honda Civic', reporter: 'Leo Wells' });
    await press(page, 'Submit Request');
    await press(page, 'Return');
    expect(service.state.of(RoadsideRequests).accepted).toMatchObject([{ vehicle: { vin: civic.vin } }]);
  });

  await test.step('the bill', async () => {
    await openCollection(page, 'Bills');
    await press(page, 'Make a payment');
    await dragToPay(page);
    await expect(billTile(page, 'Auto 0417')).toContainText('$712.50Remaining balance');
  });

  await test.step('a new e-mail address', async () => {
    await openSettings(page);
    await press(page, 'Update email address');
    await enter(page, 'New email address', 'june@example.org');
    await saveChange(page);
    await see(page, /june.?@example.org/);
  });

  expect(service.state.of(OpenChanges).open.size).toBe(0);
  expect(service.calls.filter(({ status }) => status === 404)).toEqual([]);
});

interface Interrupted {
  /** Enters something of the customer's, and starts a call that is answered late. */
  begin(page: Page, service: Sandbox): Promise<void>;
  nextCustomer: string;
  reopen(page: Page): Promise<void>;
}

const interrupted: Record<string, Interrupted> = {
  'a payment': {
    async begin(page, service) {
      await openCollection(page, 'Bills');
      await press(page, 'Make a payment');
      service.answer('/payments', { method: 'POST', ...late });
      await dragToPay(page);
    },
    nextCustomer: 'paulabennett',
    async reopen(page) {
      await openCollection(page, 'Bills');
      await billTile(page, 'Auto 4550').getByRole('button', { name: 'Make a payment' }).click();
      await see(page, '$45.50');
    },
  },
  'a claim': {
    async begin(page, service) {
      await reachAutoClaimSummary(page);
      await press(page, 'Continue');
      service.answer('repair-shops', late);
      await chooseShopType(page, network);
    },
    nextCustomer: 'unasole',
    async reopen(page) {
      await openCollection(page, 'Claims');
      await startClaim(page);
      await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
      await openAutoClaim(page);
      await expect(page.getByRole('textbox', { name: 'Describe what happened.' })).toHaveValue('');
    },
  },
  'a driver change': {
    async begin(page, service) {
      await openPolicy(page);
      await press(page, 'Drivers');
      service.answer('/drivers', late);
      await addChild(page, 'Leo', 'Wells');
    },
    nextCustomer: 'owenpark',
    async reopen(page) {
      await openPolicy(page);
      await press(page, 'Drivers');
      await press(page, 'Add driver');
      await expect(page.getByRole('textbox', { name: 'First name' })).toHaveValue('');
    },
  },
};

for (const [what, { begin, nextCustomer, reopen }] of Object.entries(interrupted)) {
  test(`after a time-out in the middle of ${what}, the next customer finds nothing of it`, async ({
    page,
    service,
  }) => {
    await page.clock.install();
    await startAs(page, busyCustomer.userName);
    await begin(page, service);
    const isUnanswered = () => service.calls.some(({ status, path }) => status === 0 && !path.includes('/device/'));
    await expect.poll(isUnanswered).toBe(true);
    await page.clock.fastForward('20:00');
    await acknowledge(page, 'You have been logged out due to inactivity.');

    await signIn(page, nextCustomer);
    await expect.poll(isUnanswered).toBe(false);
    await reopen(page);
    await expect(page.locator('body')).not.toContainText(/Success!|Wells|Escape|Locust|0417|deer/);
  });
}
