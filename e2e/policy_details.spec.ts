/*
 * Follows one customer through the details of different policies: changing coverages, looking
 * without the right to change, retrying a failed load, and reading discounts, investments and
 * documents. The flows do the walking, and the tests then compare two sides, what the screen says
 * and what the service has received. For coverages the second side matters most: a choice opens a
 * change on the service, which must end either issued or deleted.
 */
import type { Page } from '@playwright/test';
import { see, shown } from './entries';
import { expect, test } from './fixtures';
import { chooseOption, openCoverage, openCoverages, openPolicy, submitCoverages } from './flows/policy_details';
import { businessEvents, openChanges } from './received';
import { startAs } from './steps';

/**
 * Numbers for `openPolicy`, named after what makes each policy useful to a test.
 */
const policies = { changeable: 0, readOnly: 1, failing: 2, home: 3, fourAssets: 4, oneAsset: 5 };

/**
 * Without `exact` a name also matches as a part of a longer one, whatever the case: "No" would
 * find any button with "no" in its name.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.beforeEach(async ({ page }) => {
  await startAs(page, 'helenbrooks');
});

/**
 * Stops right after the choice, with nothing submitted, so the caller decides whether to continue,
 * cancel or choose again.
 */
async function changeCollision(page: Page, option = '$1,000 deductible') {
  await openPolicy(page, policies.changeable);
  await openCoverages(page);
  await openCoverage(page, 'Collision');
  await chooseOption(page, option);
}

test('a deductible is changed, and the policy can be changed again', async ({ page, service }) => {
  await changeCollision(page);
  await see(page, 'New coverage cost');
  await expect(page.getByRole('img', { name: 'Decreased' })).toBeVisible();
  await button(page, 'Continue').click();
  await button(page, 'Review Coverages').first().click();

  await see(page, 'Confirm coverage change');
  // The two amounts belong together: 12 × $997.85 = $11,974.20.
  await see(page, '$997.85/mo');
  await see(page, '$11,974.20');
  await expect(page.getByRole('img', { name: 'Decreased' })).toBeVisible(); // from $1,004.10
  // The second click of the pair must not issue the change again, which the count of `/issue`
  // calls below confirms.
  await button(page, 'Submit').dblclick();
  await see(page, 'Success!');
  await see(page, 'Your policy changes have been submitted.');
  // Going back from the success page must still leave a way to return to the policy.
  await page.goBack();
  await button(page, 'Return to policy').click();

  const odyssey = page.getByRole('group', { name: '2020 Honda Odyssey' });
  await expect(odyssey).toContainText('$1,000 deductible');
  // A plain string needs exactly one match, so this also says that the vehicle has a single
  // button, the one that starts a new change.
  await expect(odyssey.getByRole('button')).toHaveText('Manage all coverages');
  expect(service.calls.filter(({ path }) => path.endsWith('/issue'))).toHaveLength(1);
  // The full list is compared, so an additional or repeated event would fail.
  expect(businessEvents(service)).toEqual(['SUCCESSFUL_POLICY_CHANGE: Coverages (Updated)']);
});

test('a change that is cancelled is deleted, and the policy stays as it was', async ({ page, service }) => {
  await changeCollision(page);
  await see(page, 'New coverage cost');
  await button(page, 'Cancel').click();
  await see(page, 'Unsaved Changes');
  await see(page, 'Are you sure you want to cancel/leave this page? Any changes will not be saved.');
  await button(page, 'No').click();
  // "No" keeps the change open on the service, and the second "Cancel" can ask again.
  expect(openChanges(service)).toBe(1);

  await button(page, 'Cancel').click();
  await button(page, 'Yes').click();
  // The deletion runs on after the click, so the number is read until it falls from 1 to 0.
  await expect.poll(() => openChanges(service)).toBe(0);
  await button(page, 'Refresh').click();
  // The name and the value sit in neighbouring elements, and their texts are joined without a
  // space.
  await expect(page.getByRole('group', { name: '2020 Honda Odyssey' })).toContainText('Collision$500 deductible');
  expect(businessEvents(service)).toEqual(['POLICY_CHANGE_NOT_COMPLETED: Manage Coverages - Collision']);
});

test('a choice that failed does not go out with the next one', async ({ page }) => {
  await changeCollision(page);
  await see(page, 'New coverage cost');
  // The first choice was accepted and this one is refused, so the box has to fall back to $1,000.
  // Both coverages are then submitted together, and Collision must arrive with $1,000 and not with
  // $2,500.
  await chooseOption(page, '$2,500 deductible');
  await see(page, /^Our coverage management service is temporarily unavailable/);
  await button(page, 'OK').click();
  await expect(page.getByRole('combobox')).toContainText('$1,000 deductible');

  await button(page, 'Continue').click();
  await openCoverage(page, 'Comprehensive');
  await chooseOption(page, '$500 deductible');
  await see(page, 'New coverage cost');
  await submitCoverages(page);
  const odyssey = page.getByRole('group', { name: '2020 Honda Odyssey' });
  await expect(odyssey).toContainText('Comprehensive$500 deductible');
  await expect(odyssey).toContainText('Collision$1,000 deductible');
});

test('who has another role sees everything and can change nothing', async ({ page }) => {
  await openPolicy(page, policies.readOnly);
  const changes = page.getByRole('button', { name: /Update Address|Add|Edit details|Remove|quick quote/ });
  // Waits for content first. On a page that is still loading, a count of zero buttons would pass
  // without proving anything.
  await see(page, 'Mailing address');
  await expect(changes).toHaveCount(0);
  for (const [section, content] of [
    ['Drivers', 'Date of birth'],
    ['Vehicles', '2014 Honda Civic'],
  ]) {
    await button(page, section).click();
    await see(page, content);
    await expect(changes).toHaveCount(0);
  }
  await button(page, 'Coverages').click();
  await button(page, 'View all coverages').click();
  await openCoverage(page, 'Collision');
  // The same precaution: the missing choice box means something only once the coverage is on the
  // screen.
  await see(page, 'Current coverage cost');
  await expect(page.getByRole('combobox')).toHaveCount(0);
});

test('details that fail say so, and a refresh tries again', async ({ page, service }) => {
  await openPolicy(page, policies.failing);
  await see(page, "This can't be right.");
  await see(page, 'Our system must be down temporarily. Please try again later.');
  await button(page, 'Refresh').click();
  // Reads the calls anew at each poll. The expected pair also limits their number: one load with
  // 'false', one refresh with 'true', and no retry in between that the customer did not ask for.
  const asked = () => service.calls.filter(({ path }) => path.endsWith('/policies/AU-6100637'));
  await expect.poll(() => asked().map(({ headers }) => headers['x-vl-cache-control'])).toEqual(['false', 'true']);
});

test('a section comes into view when it opens; a discount that the app does not know has a page too', async ({
  page,
}) => {
  await openPolicy(page, policies.changeable);
  await button(page, 'Drivers').click();
  // Opening this section closes "Drivers", whose content has to be gone below.
  await button(page, 'Discounts').click();
  await expect(button(page, 'Early Renewal')).toBeInViewport();
  await expect(shown(page, 'Date of birth')).toHaveCount(0);
  await button(page, 'Early Renewal').click();
  await see(page, 'Discount description is currently not available at the moment.');
});

test('a retirement plan shows its investments as a ring, or names its only fund', async ({ page }) => {
  await openPolicy(page, policies.fourAssets);
  // One path for each of the four assets. With a single asset the fund is named in words instead.
  await expect(page.getByRole('img', { name: 'Chart of your investments' }).locator('path')).toHaveCount(4);
  await see(page, 'Note: Because of rounding, percentages may not total 100%.');
  await see(page, '+7.42 %');
  // The return shown depends on the period: +7.42 % before this click, -1.8 % after it.
  await page.getByRole('tab', { name: '1 Year' }).click();
  await see(page, '-1.8 %');

  await page.goBack();
  await openPolicy(page, policies.oneAsset);
  await see(page, 'You are 100% invested in:');
  await see(page, 'Target Retirement 2045 Fund');
});

test('a document of a property policy opens and can be shared', async ({ page, service }) => {
  await openPolicy(page, policies.home);
  await button(page, 'Policy declarations').click();
  await page.getByRole('button', { name: 'Property Renewal declarations' }).click();
  // Left without `await` on purpose: the wait must be running before "Share" is pressed, and
  // awaiting it here would block the test before the click.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Share' }).click();
  expect((await download).suggestedFilename()).toMatch(/\.pdf$/);
  await expect.poll(() => businessEvents(service)).toEqual(['VIEW_ID_CARDS_OR_POLICY_DOCS: Policy Declarations']);
});
