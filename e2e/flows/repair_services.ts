import type { Page } from '@playwright/test';
import { ownerOf } from '../../sandbox/repair_services/samples';
import { answer, press } from '../entries';
import { startAs } from '../steps';
import { reachAutoClaimSummary } from './auto_claim';

/** From the start of the app to the first page after the summary of a claim on this sample policy. */
export async function reachServices(
  page: Page,
  policy: string,
  places: { vehicleLocation?: string; incidentLocation?: string } = {},
) {
  await startAs(page, ownerOf(policy));
  const hasSeveral = ownerOf(policy) === 'pennymarsh';
  await reachAutoClaimSummary(page, { policyNumber: hasSeveral ? policy : undefined, ...places });
  await press(page, 'Continue');
}

export const network = 'Vostrell Bastryn Auto Repair Network®';

/** On "Estimates & repairs". */
export async function chooseShopType(page: Page, type: string) {
  await answer(page, 'Please select the shop type', type);
  await press(page, 'Continue');
}

/** The entries of "Find a repair shop". */
export const listedShops = (page: Page) => page.getByRole('button', { name: /^\d+\. / });

export async function searchShops(page: Page, text: string) {
  await page.getByRole('searchbox').fill(text);
  await page.getByRole('searchbox').press('Enter');
}

export async function chooseOption(page: Page, field: string, option: string) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option }).click();
}
