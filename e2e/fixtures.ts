import { type Page, test as base, expect } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';

export { expect };

/**
 * Each worker has an insurer's service of its own, as new for every walk; the app finds it through its environment
 * file. `service` is that service: its calls, and the switches that make it fail.
 */
export const test = base.extend<{ service: Sandbox; page: Page }, { sandbox: Sandbox }>({
  sandbox: [
    async ({}, use) => {
      const sandbox = await startSandbox({ port: 0 });
      await use(sandbox);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  service: async ({ sandbox }, use) => {
    sandbox.reset();
    await use(sandbox);
  },
  page: async ({ page, service }, use) => {
    await page.route(/env\.prod.*yaml/, async route => {
      const file = await (await route.fetch()).text();
      await route.fulfill({ body: file.replaceAll('http://localhost:8090', service.url) });
    });
    await use(page);
  },
});

/** Opens the app where a returning visitor finds it: on the sign-in page. */
export async function openApp(page: Page) {
  await page.goto('/');
}

export const passcode = '123456';

/** Signs in on a device that the service doesn't know yet, through the passcode. */
export async function signIn(page: Page, userName: string, password: string) {
  await page.getByLabel('Username').fill(userName);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log in' }).click();
}
