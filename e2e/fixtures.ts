import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { type Page, test as base, expect } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { serveApp } from '../tools/serve';
import { connectTo } from './steps';

export { expect };

/**
 * Each worker has an insurer's service of its own, as new for every walk. `service` is that service: its calls, and the
 * switches that make it fail.
 */
export const test = base.extend<{ service: Sandbox; page: Page }, { sandbox: Sandbox; builtApp: string }>({
  builtApp: [
    async ({}, provide) => {
      const server = serveApp('dist/web', 0);
      await once(server, 'listening');
      await provide(`http://localhost:${(server.address() as AddressInfo).port}`);
      server.close();
    },
    { scope: 'worker' },
  ],
  /** A running app can be walked with APP_URL. */
  baseURL: ({ builtApp }, provide) => provide(process.env.APP_URL ?? builtApp),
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
    await connectTo(page, service.url);
    await provide(page);
  },
});
