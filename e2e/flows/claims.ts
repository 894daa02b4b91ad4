import type { Page } from '@playwright/test';
import { inDays, slashed } from '../../sandbox/data/days';
import { answer, press } from '../entries';
import { dragToEnd, openCollection } from '../steps';

/** From the policies, where the signed-in home begins. */
export const openClaims = (page: Page) => openCollection(page, 'Claims');

/** From the claims. A customer with several policies has to name one. */
export async function startClaim(page: Page, policyNumber?: string) {
  await press(page, 'Start a claim');
  if (!policyNumber) return;
  await page.getByRole('radio', { name: policyNumber }).click();
  await press(page, 'Continue');
}

/** Yesterday unless said otherwise. */
export async function enterIncidentMoment(page: Page, time: string, date = slashed(inDays(-1))) {
  await page.getByRole('textbox', { name: 'Incident date' }).fill(date);
  await page.getByRole('textbox', { name: 'Incident time' }).fill(time);
}

export const dragToSubmit = (page: Page) => dragToEnd(page, 'Submit claim');

/** From the first page of a property claim to "Incident details". */
export async function openPropertyClaim(page: Page) {
  await answer(page, 'Do any of these apply', 'No');
  await enterIncidentMoment(page, '2:05 PM');
  await press(page, 'Continue');
}

export async function describeIncident(page: Page, cause: string, description: string) {
  await page.getByRole('combobox', { name: 'What caused the incident' }).click();
  await page.getByRole('option').getByText(cause, { exact: true }).click();
  await page.getByRole('textbox', { name: 'Describe what happened.' }).fill(description);
}

/** Fills in and confirms "Contact information" of a property claim. */
export async function nameReporter(page: Page, name: string) {
  await answer(page, "Who's reporting this claim?", name);
  await page.getByRole('textbox', { name: 'Email' }).fill('me@example.com');
  await page.getByRole('textbox', { name: 'Preferred phone number' }).fill('2175550101');
  await press(page, 'Continue');
  await page
    .getByText('You are filing a claim, and Vostrell will follow up with you after an initial review.')
    .waitFor();
  await page.getByRole('button', { name: 'Continue' }).last().click();
}
