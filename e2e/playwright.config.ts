/*
 * Runs the browser tests of this directory on a phone-sized touch screen, with one time zone for
 * the test process and the page, so that a date worked out in a test is the date the page shows.
 */
import { defineConfig } from '@playwright/test';
import { findChromium } from '../tools/chromium';

// Has to come before the config object, which reads it for `timezoneId`.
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
    viewport: { width: 390, height: 844 },
    actionTimeout: 20_000,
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
});
