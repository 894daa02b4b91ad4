import type { Page } from '@playwright/test';
import { answer, choose, enter, press } from '../entries';

/** The policies of the sample customer carlamendez, in the order of the home. */
const states = ['TX', 'OH', 'NY', 'CA', 'DE', 'KY'] as const;

/** From her signed-in home to the drivers of the policy in a state. */
export async function openDrivers(page: Page, state: (typeof states)[number]) {
  await page.getByRole('button', { name: 'Proceed to Policy Details' }).nth(states.indexOf(state)).click();
  await page.getByRole('button', { name: 'Drivers' }).click();
}

export const changeDriver = (page: Page, name: string, action: 'Edit details' | 'Remove') =>
  page.getByRole('group', { name }).getByRole('button', { name: action }).click();

/** Fills the first page for a new driver, but for the marital status. */
export async function enterPerson(page: Page, firstName: string, lastName = 'Mendez') {
  await enter(page, 'First name', firstName);
  await enter(page, 'Last name', lastName);
  await enter(page, 'Date of birth', '02/11/2001');
  await answer(page, 'Gender', 'Male');
}

/** Fills the second page for a new driver, but for the relationship. */
export async function enterLicense(page: Page) {
  await answer(page, 'financial responsibility filing', 'No');
  await enter(page, "Age this driver first obtained a U.S. driver's license", '17');
  await choose(page, "Driver's License state", 'AZ');
  await enter(page, "Driver's License number", 'B20931775');
}

/** From the drivers of a policy through the first two pages for a single son. */
export async function addChild(page: Page, firstName: string, lastName?: string) {
  await press(page, 'Add driver');
  await enterPerson(page, firstName, lastName);
  await choose(page, 'Marital status', 'Single');
  await press(page, 'Continue');
  await enterLicense(page);
  await choose(page, 'Relationship to policy holder', 'Child');
  await press(page, 'Continue');
}
