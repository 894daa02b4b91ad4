import { type Page, test as base, expect } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';

export { expect };
export * from './steps';

/**
 * Each worker has an insurer's service of its own, as new for every walk; the app finds it through its environment
 * file. `service` is that service: its calls, and the switches that make it fail.
 */
export const test = base.extend<{ service: Sandbox; page: Page }, { sandbox: Sandbox }>({
  sandbox: [
    async ({}, provide) => {
      const sandbox = await startSandbox({ port: 0 });
      await provide(sandbox);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  service: async ({ sandbox }, provide) => {
    sandbox.reset();
    await provide(sandbox);
  },
  page: async ({ page, service }, provide) => {
    await page.route(/env\.prod.*yaml/, async route => {
      const file = await (await route.fetch()).text();
      await route.fulfill({ body: file.replaceAll('http://localhost:8090', service.url) });
    });
    await provide(page);
  },
});
