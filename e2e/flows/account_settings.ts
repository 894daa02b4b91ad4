import type { Page } from '@playwright/test';
import { press } from '../entries';

/** From the signed-in home. */
export async function openSettings(page: Page) {
  await press(page, 'Profile');
  await page.getByRole('button', { name: /account PIN/i }).waitFor();
}

/** Saves a change of the profile, and waits until the settings are back. */
export async function saveChange(page: Page, button = 'Save') {
  await press(page, button);
  await page.getByText('Success!').waitFor();
  await page.getByRole('heading', { name: 'Account Settings' }).waitFor();
}
