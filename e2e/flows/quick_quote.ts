import type { Page } from '@playwright/test';
import { answer, enter, press } from '../entries';

export const quoteChange = (page: Page, change: 'Add' | 'Replace') =>
  answer(page, 'Are you adding or replacing a vehicle?', change);

export const enterQuoteVin = (page: Page, vin: string) => enter(page, 'Enter the Vehicle Identification Number', vin);

/** From the signed-in home to the price of one more vehicle, for a customer with one policy that can be changed. */
export async function getQuickQuote(page: Page, vin: string) {
  await press(page, 'Quick quote');
  await quoteChange(page, 'Add');
  await enterQuoteVin(page, vin);
  await page.getByRole('group', { name: 'Found vehicle' }).waitFor();
  await press(page, 'Continue');
  await page.getByText("Here's your quote.").waitFor();
}
