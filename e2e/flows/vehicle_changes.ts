import type { Page } from '@playwright/test';
import { answer, choose, enter, press } from '../entries';
import { openPolicy } from './policy_details';

export const vinField = 'Vehicle Identification Number (VIN)';

/** From the signed-in home to the vehicles of the first policy. */
export async function openVehicles(page: Page) {
  await openPolicy(page);
  await press(page, 'Vehicles');
}

/** From the signed-in home to the first page of a change; `choice` where there is more than one policy or vehicle. */
export async function manageVehicles(page: Page, action: 'Add' | 'Replace' | 'Edit' | 'Remove', choice?: string) {
  await page.getByRole('button', { name: 'Manage vehicles' }).click();
  await answer(page, 'What would you like to do?', action);
  if (choice) await page.getByRole('menuitem', { name: choice }).click();
}

export async function enterKnownVin(page: Page, vin: string) {
  await enter(page, vinField, vin);
  await page.getByRole('group', { name: 'Found vehicle' }).waitFor();
  await press(page, 'Continue');
}

/** The pages behind the VIN, for a used car without a loan, damage or customizations. */
export async function describePlainVehicle(page: Page) {
  await answer(page, 'Do you have a loan or lease on this vehicle?', 'None');
  await press(page, 'Continue');
  await choose(page, 'Select vehicle use', 'Pleasure');
  await answer(page, 'Was this vehicle previously owned?', 'Yes');
  await press(page, 'Continue');
  await answer(page, 'more than $3000 worth of customizations?', 'No');
  await press(page, 'Continue');
}

/** An address in Springfield, Illinois; `firstLine` is the caption of its street. */
export async function enterAddress(page: Page, firstLine: string, street: string) {
  await enter(page, firstLine, street);
  await enter(page, 'City', 'Springfield');
  await choose(page, 'State', 'IL');
  await enter(page, 'Zip', '62704');
}

export async function submitAndReturn(page: Page) {
  await press(page, 'Submit');
  await page.getByRole('heading', { name: 'Success!' }).waitFor();
  await press(page, 'Return to policy');
}
