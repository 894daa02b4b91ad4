import type { Page } from '@playwright/test';
import { samplePassword } from '../sandbox/data/sample';
import { passcode } from '../sandbox/passcodes';

export { passcode, samplePassword };

/** Opens the app and goes to the sign-in page. */
export async function openApp(page: Page) {
  await page.goto('/');
}

export async function enterCredentials(page: Page, userName: string, password = samplePassword) {
  await page.getByLabel('Username', { exact: true }).fill(userName);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log in' }).click();
}

/** Signs in on a device that the service doesn't know yet, through the passcode. */
export async function signIn(page: Page, userName: string, password = samplePassword) {
  await enterCredentials(page, userName, password);
  await confirmWithCode(page);
  await page.getByRole('button', { name: 'Logout' }).waitFor();
}

/** Has the code sent to the first contact there is, and enters it. */
export async function confirmWithCode(page: Page) {
  await page.getByRole('radio').first().click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('Temporary access code').fill(passcode);
  await page.getByRole('button', { name: 'Continue' }).click();
}
