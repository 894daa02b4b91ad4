import type { Page } from '@playwright/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Opens a policy from the signed-in home, by its place among those that have details. */
export const openPolicy = (page: Page, index = 0) => button(page, 'Proceed to Policy Details').nth(index).click();

/** From the details of an auto policy to all coverages of its first vehicle. */
export async function openCoverages(page: Page) {
  await button(page, 'Coverages').click();
  await button(page, /^(Manage|View) all coverages$/)
    .first()
    .click();
}

export const openCoverage = (page: Page, name: string) => button(page, new RegExp(`^${name}`)).click();

/** On the page of one coverage. */
export async function chooseOption(page: Page, option: string) {
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

/** From the page of a coverage that was rated, back to the policy with the change issued. */
export async function submitCoverages(page: Page) {
  await button(page, 'Continue').click();
  await button(page, 'Review Coverages').first().click();
  await button(page, 'Submit').click();
  await button(page, 'Return to policy').click();
}
