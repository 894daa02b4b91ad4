import type { Page } from '@playwright/test';
import { samplePassword } from '../sandbox/data/sample';
import type { Sandbox } from '../sandbox/server';
import { generalMessage, settings } from '../vostrell_mobile/settings';
import { press, shown } from './entries';
import { expect, test } from './fixtures';
import { openSettings, saveChange } from './flows/account_settings';
import { enterCredentials, signOut, startAs } from './steps';

const lastPut = (service: Sandbox, path: string) =>
  service.calls.findLast(call => call.method === 'PUT' && call.path.endsWith(path))?.body;
const optedEvents = (service: Sandbox) =>
  service.calls
    .filter(({ body }) => body?.facility === 'analytics' && /^opt/.test(body.event))
    .map(({ body }) => body.event);

async function start(page: Page, userName = 'margaretallen') {
  await startAs(page, userName);
  await openSettings(page);
}

async function expectRefused(page: Page, userName: string, password: string) {
  const [answer] = await Promise.all([
    page.waitForResponse(response => response.url().endsWith('/identities') && response.request().method() === 'POST'),
    enterCredentials(page, userName, password),
  ]);
  expect(answer.ok()).toBe(false);
  await press(page, 'OK');
}

test('a new e-mail address and a new mobile number stand in the settings, and notices go there', async ({
  page,
  service,
}) => {
  await start(page);
  await press(page, 'Update email address');
  await page.getByLabel('New email address').fill('abc');
  await press(page, 'Save');
  await expect(shown(page, 'Please enter a valid email')).toBeVisible();
  await page.getByLabel('New email address').fill('meg@example.org ');
  await saveChange(page);
  await expect(shown(page, /meg.?@example.org/)).toBeVisible();

  await press(page, 'Update mobile number');
  await page.getByLabel('New mobile number').fill('309555011');
  await press(page, 'Save');
  await expect(shown(page, 'Please enter a valid mobile phone number')).toBeVisible();
  await page.getByLabel('New mobile number').fill('3095550111');
  await saveChange(page);
  await expect(shown(page, '309-555-0111')).toBeVisible();
  await expect(shown(page, 'No PIN created')).toBeVisible();
  const unused = { address: null, id: null, displayNumber: null, created: null };
  expect(lastPut(service, '/phone')).toEqual({ ...unused, number: '3095550111', type: 'phone_number', primary: true });

  await press(page, 'Update Insurance & Billing Documents preferences');
  await press(page, 'Go Paperless!');
  await page.getByRole('checkbox', { name: 'Text' }).first().click();
  await page.getByRole('checkbox', { name: /I have read and accept/ }).click();
  await press(page, 'Save');
  await expect(shown(page, 'Stay Informed')).toBeVisible();
  const sentTo = lastPut(service, '/preferences').map(
    ({ contactPoint: { address, number } }: any) => address ?? number,
  );
  expect(new Set(sentTo)).toEqual(new Set(['meg@example.org', '3095550111']));
});

test('a PIN is set up, cannot be saved as its asterisks, and is removed', async ({ page }) => {
  await start(page);
  await press(page, 'Setup account PIN');
  await page.getByLabel('Six-digit account PIN').fill('482913');
  await saveChange(page, 'Save PIN');

  await press(page, 'Account PIN');
  await press(page, 'Save PIN');
  await expect(shown(page, 'The PIN must be 6 numeric characters')).toBeVisible();
  await press(page, 'Delete account PIN');
  await expect(page.getByRole('alertdialog')).toContainText('Are you sure you want to remove your Account PIN?');
  await saveChange(page, 'Remove');
  await expect(shown(page, 'No PIN created')).toBeVisible();
});

test('only the new password signs in', async ({ page }) => {
  await start(page);
  await press(page, 'Update password');
  await page.getByLabel('Current password').fill('Wrong123!');
  await page.getByLabel('New password').fill('Meadow2026!');
  await press(page, 'Save');
  await expect(page.getByRole('alertdialog')).toContainText("Your current password doesn't match our records.");
  await press(page, 'OK');
  await page.getByLabel('Current password').fill(samplePassword);
  await saveChange(page);
  await expect(shown(page, '*'.repeat(11))).toBeVisible();

  await press(page, 'Back');
  await signOut(page);
  await expectRefused(page, 'margaretallen', samplePassword);
  await enterCredentials(page, 'margaretallen', 'Meadow2026!');
  await openSettings(page);
});

test('only the new user name signs in, and notifications stay as they were switched', async ({ page }) => {
  const push = page.getByRole('switch', { name: 'Receive push notifications' });
  await start(page);
  await press(page, 'Update Username');
  await page.getByLabel('Current password').fill(samplePassword);
  await page.getByLabel('New username').fill('maggie allen');
  await press(page, 'Save');
  await expect(page.getByRole('listitem', { name: 'No spaces: not met' })).toBeVisible();
  await page.getByLabel('New username').fill('maggieallen');
  await saveChange(page);
  await expect(shown(page, 'maggieallen')).toBeVisible();

  for (const checked of [false, true]) {
    await expect(push).toBeChecked({ checked: !checked });
    await push.click();
    await expect(push).toBeChecked({ checked });
    await page.reload();
    await expectRefused(page, 'margaretallen', samplePassword);
    await enterCredentials(page, 'maggieallen');
    await openSettings(page);
    await expect(push).toBeChecked({ checked });
  }
});

test('a customer goes paperless, also when the first try fails', async ({ page, service }) => {
  await start(page);
  await expect(shown(page, '3 accounts available for paperless')).toBeVisible();
  await press(page, 'Update Insurance & Billing Documents preferences');
  await press(page, 'Go Paperless!');
  await press(page, 'Save');
  await expect(shown(page, 'Field Required')).toBeInViewport();
  await page.getByRole('checkbox', { name: /I have read and accept/ }).click();

  service.answer('/preferences', { status: 500, method: 'PUT' });
  await press(page, 'Save');
  await expect(page.getByRole('alertdialog')).toContainText(generalMessage);
  await press(page, 'OK');
  const refused = lastPut(service, '/preferences');
  await expect(page.getByRole('radio', { name: 'Email', checked: true })).toHaveCount(3);
  expect(optedEvents(service)).toEqual([]);

  await press(page, 'Save');
  await expect(shown(page, 'Insurance & Billing Documents')).toBeVisible();
  await expect(shown(page, 'available for paperless')).toHaveCount(0);
  expect(refused).toHaveLength(7);
  expect(lastPut(service, '/preferences')).toEqual(refused);
  await expect.poll(() => optedEvents(service)).toContain('opting_into_all_paperless_success');
  expect(optedEvents(service)).toHaveLength(10);
});

test('texts go to the number that the page shows', async ({ page }) => {
  const account = page.getByRole('group', { name: /^Billing account/ }).first();
  const number = account.getByLabel('Mobile phone number');
  const open = () => press(page, 'Update Insurance & Billing Documents preferences');
  await start(page);
  await open();
  await account.getByRole('group', { name: 'Payment receipts' }).getByRole('checkbox', { name: 'Text' }).click();
  await expect(number).toHaveValue('217-555-0142');
  await page.getByRole('checkbox', { name: /I have read and accept/ }).click();
  await press(page, 'Save');

  await open();
  await number.fill('3095550111');
  await press(page, 'Save');
  await open();
  await expect(number).toHaveValue('309-555-0111');
});

test('retirement accounts go paperless one by one', async ({ page }) => {
  await start(page, 'danielreyes');
  await expect(shown(page, '2 accounts available for paperless')).toBeVisible();
  await expect(shown(page, 'Stay Informed')).toHaveCount(0);
  await press(page, 'Update Retirement & investing preferences');
  await page.getByRole('radiogroup', { name: '348-20415' }).getByRole('radio', { name: 'Email' }).click();
  await page.getByRole('checkbox', { name: /I have read and accept/ }).click();
  await press(page, 'Save');
  await expect(shown(page, '1 account available for paperless')).toHaveCount(2);
});

test('marketing ticks count only once they are saved', async ({ page, service }) => {
  const events = page.getByRole('checkbox', { name: 'Events' });
  const open = () => press(page, 'Update marketing preferences');
  await start(page);
  await open();
  await events.click();
  service.answer('/preferences', { drop: true, method: 'PUT' });
  await press(page, 'Save');
  await press(page, 'OK');
  await expect(events).toBeChecked();
  await page.goBack();
  await press(page, 'Yes');

  await open();
  await expect(events).not.toBeChecked();
  await events.click();
  await press(page, 'Save');
  await open();
  await expect(events).toBeChecked();
  expect(lastPut(service, '/preferences')).toMatchObject([{ elected: true }, { elected: false }, { elected: true }]);
});

test('preferences that could not be loaded can be asked for again', async ({ page, service }) => {
  service.answer('/preferences', { body: 'html' });
  await start(page);
  await expect(shown(page, "This can't be right.")).toBeVisible();
  await press(page, 'Try again');
  await expect(shown(page, 'Stay Informed')).toBeVisible();
});

test('the legal pages and the phone lines open what they name', async ({ page, context }) => {
  await context.route(/www\..*\.example/, route => route.fulfill({ body: 'Another place' }));
  await start(page);
  for (const [button, address] of [
    ['Terms and Conditions', settings.web.terms],
    ['Privacy and security', settings.web.privacy],
  ]) {
    const [other] = await Promise.all([context.waitForEvent('page'), press(page, button)]);
    await other.waitForURL(address);
    await other.close();
  }
  await press(page, 'Contact us');
  await Promise.all([
    context.waitForEvent('request', request => request.url() === 'tel:+1-800-555-0162'),
    press(page, 'Call pet'),
  ]);
});
