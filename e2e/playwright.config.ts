import { defineConfig } from '@playwright/test';
import { findChromium } from '../tools/chromium';

/** A running app can be walked with APP_URL; otherwise the built one is served. */
const appUrl = process.env.APP_URL ?? 'http://localhost:8092';

process.env.TZ = 'America/Chicago'; // the service counts days where the customers live

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  workers: process.env.CI ? 4 : undefined,
  retries: process.env.CI ? 1 : 0, // the machine may be busy
  reporter: [['line']],
  use: {
    baseURL: appUrl,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId: process.env.TZ,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
  webServer: process.env.APP_URL
    ? undefined
    : { command: 'npx tsx ../tools/serve.ts ../dist/web 8092', url: appUrl, reuseExistingServer: true },
});
