import type { Page } from '@playwright/test';
import { press } from './entries';
import { expect, test } from './fixtures';
import { openApp } from './steps';

const skip = (page: Page) => page.getByRole('button', { name: 'Skip' });

test('the first start asks to accept the privacy notice and shows the app; later starts do not', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Protecting your privacy is important.')).toBeVisible();
  await expect(skip(page)).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'go to page 3' })).toBeDisabled();
  await press(page, 'No thank you');
  await expect(page.getByText('Are you sure? The App will close.')).toBeVisible();
  await press(page, 'No');

  await press(page, 'Agree');
  await expect(page.getByText('Swipe left and right to access Claims, Bills and Policies.')).toBeInViewport({
    ratio: 1,
  });
  await expect(skip(page)).toBeVisible();
  for (const text of [
    'Your policy information, all in one place.',
    'Enjoy a simplified bill pay experience.',
    'Submit and track claims, quick and easy.',
  ]) {
    await press(page, 'Continue');
    await expect(page.getByText(text)).toBeInViewport({ ratio: 1 });
  }
  await expect(skip(page)).toHaveCount(0);
  await press(page, 'Finish');
  await expect(page.getByLabel('Username', { exact: true })).toBeInViewport();

  await page.reload();
  await expect(page.getByLabel('Username', { exact: true })).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Agree' })).toHaveCount(0);
});

test('skipping the rest is reported with the page that was open', async ({ page, service }) => {
  await page.goto('/');
  await press(page, 'Agree');
  await press(page, 'go to page 3');
  await expect(page.getByText('Your policy information, all in one place.')).toBeInViewport({ ratio: 1 });
  await press(page, 'Skip');
  await expect(page.getByLabel('Username', { exact: true })).toBeInViewport();
  await expect
    .poll(() => service.calls.map(({ body }) => body))
    .toContainEqual(expect.objectContaining({ event: 'onboarding_skip', parameters: { page: 'OnboardingPolicy' } }));
});

test('a visitor goes on to the online quote, or calls where there is none', async ({ page, context }) => {
  await context.route(/vostrell\.example/, route => route.fulfill({ body: 'The online quote' }));
  await openApp(page);
  await press(page, 'Go to Get a quote page');
  await press(page, 'Start your quote');
  const goOn = page.getByRole('button', { name: 'Continue Online' });
  await page.getByLabel(/ZIP Code/).fill('12345');
  await expect(goOn).toBeDisabled();

  await page.getByRole('radio', { name: 'Umbrella' }).click();
  await expect(page.getByText('For a quote, call us at:')).toBeVisible();
  await expect(goOn).toHaveCount(0);

  await page.getByRole('radio', { name: 'Auto' }).click();
  const [quote] = await Promise.all([context.waitForEvent('page'), goOn.click()]);
  await quote.waitForURL(/\?Zip=12345&type=auto$/);
  await expect(page.getByRole('button', { name: 'Start your quote' })).toBeInViewport();
});
