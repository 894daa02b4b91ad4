import type { Page } from '@playwright/test';
import { answer, heading, press } from '../entries';
import { describeIncident, enterIncidentMoment, openClaims, startClaim } from './claims';

/** From "We hope you're OK" to "Incident details". */
export async function openAutoClaim(page: Page) {
  await answer(page, 'Was anyone injured?', 'No');
  await enterIncidentMoment(page, '9:05 PM');
  await press(page, 'Continue');
}

/** "Home", "I don't know", or an address that the look-up of places suggests. */
export async function enterLocation(page: Page, location: string) {
  if (location !== 'Home' && location !== "I don't know") {
    await page.getByRole('textbox', { name: /^Where / }).fill(location.split(',')[0]);
  }
  await page.getByRole('button', { name: location }).first().click();
}

export async function describeAutoIncident(page: Page, location = "I don't know") {
  await describeIncident(page, 'Contact with Animal', 'A deer ran into the road.');
  await answer(page, 'Were the police notified?', 'No');
  await enterLocation(page, location);
  await press(page, 'Continue');
}

export async function confirmFiling(page: Page) {
  await press(page, 'Continue');
  await page.getByText('You are filing a claim, and Vostrell will follow up with you after initial review').waitFor();
  await page.getByRole('button', { name: 'Continue' }).last().click();
}

const firstChoice = (page: Page, question: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio').first();

/** The customer reports, with the e-mail address and the phone on file. */
export async function reportAsCustomer(page: Page) {
  await firstChoice(page, 'Who is reporting this claim?').click();
  await confirmFiling(page);
}

interface OwnVehicle {
  /** As it is offered, "2021 Ford Escape"; the newest on the policy unless given. */
  vehicle?: string;
  /** Where it usually stands. */
  vehicleLocation?: string;
}

/** The vehicle was parked, empty, and is damaged. */
async function describeVehicle(page: Page, { vehicle, vehicleLocation = 'Home' }: OwnVehicle = {}) {
  if (vehicle) await answer(page, 'Which vehicle was involved', vehicle);
  else await firstChoice(page, 'Which vehicle was involved').click();
  await answer(page, 'Was the vehicle parked?', 'Yes');
  await answer(page, 'Was the vehicle occupied?', 'No');
  await answer(page, 'Was the vehicle damaged?', 'Yes');
  await answer(page, 'Did the airbags deploy?', 'No');
  await answer(page, 'Do you feel safe driving', 'Yes');
  await enterLocation(page, vehicleLocation);
  await press(page, 'Continue');
}

/** The tap goes to the drawing, which has to find the panel under it. */
export const tapPanel = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).click({ force: true });

export async function markHood(page: Page, more = 'Nothing to add') {
  await page.getByRole('combobox', { name: 'Select the first point of impact.' }).click();
  await page.getByRole('option', { name: 'Hood' }).click();
  await tapPanel(page, 'Hood');
  await answer(page, 'Do you have additional information', more);
  await press(page, 'Continue');
}

interface AutoClaim extends OwnVehicle {
  /** For a customer who has several. */
  policyNumber?: string;
  incidentLocation?: string;
}

/** From the signed-in home to "Your vehicle's damage". */
export async function reachDamagePage(page: Page, claim: AutoClaim = {}) {
  await openClaims(page);
  await startClaim(page, claim.policyNumber);
  await openAutoClaim(page);
  await describeAutoIncident(page, claim.incidentLocation);
  await reportAsCustomer(page);
  await describeVehicle(page, claim);
  await heading(page, "Your vehicle's damage").waitFor();
}

/** From the signed-in home to "Claim summary". */
export async function reachAutoClaimSummary(page: Page, claim: AutoClaim = {}) {
  await reachDamagePage(page, claim);
  await markHood(page);
  await heading(page, 'Claim summary').waitFor();
}
