/*
 * Walks pay a bill with these steps: the bills are opened, an account is found by its tile, a card
 * or a bank account is entered, and a drag makes the payment. Both ways of paying put their text
 * through `fill`, where the keys are captions on the page, so a renamed caption has to be renamed
 * here too.
 */
import type { Page } from '@playwright/test';
import { dragToEnd, openCollection } from '../steps';

/** From the signed-in home. */
export const openBills = (page: Page) => openCollection(page, 'Bills');

/** The tile of an account, by its caption, such as "Auto 4550". */
export const billTile = (page: Page, caption: string) => page.getByRole('group', { name: caption });

export const dragToPay = (page: Page) => dragToEnd(page, 'Submit payment');
export const dragToConfirm = (page: Page) => dragToEnd(page, 'Submit');

export async function fill(page: Page, entries: Record<string, string>) {
  // The name has to match whole, as part of a caption could find two boxes, which Playwright
  // refuses to fill.
  for (const [name, value] of Object.entries(entries))
    await page.getByRole('textbox', { name, exact: true }).fill(value);
}

export const enterCard = (page: Page, number = '4111 1111 1111 1111') =>
  fill(page, { 'Card number': number, 'Expiration date': '07/30', 'Zip Code': '61602' });

export async function enterBankAccount(page: Page, kind: 'Checking' | 'Savings', routingNumber = '071199993') {
  await page.getByRole('tab', { name: kind }).click();
  await fill(page, { Address: '52 Alder Street', City: 'Peoria', 'Zip Code': '61602' });
  // The state is picked from a list, which `fill` cannot do.
  await page.getByRole('combobox', { name: 'State' }).click();
  await page.getByRole('option', { name: 'IL' }).click();
  await fill(page, { 'Routing number': routingNumber, 'Account number': '55012345' });
}
