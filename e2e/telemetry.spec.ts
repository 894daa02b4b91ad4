import { samplePassword } from '../sandbox/data/sample';
import type { Sandbox } from '../sandbox/server';
import { passcode } from '../sandbox/state/passcodes';
import { expect, test } from './fixtures';
import { enterCredentials, openApp, startAs } from './steps';

const reports = (service: Sandbox, facility: string) =>
  service.calls
    .filter(({ path, body }) => path.endsWith('/device/log') && body?.facility === facility)
    .map(({ body }) => body);

test('a customer who leaves the phone lying is signed out after twenty minutes', async ({ page }) => {
  await page.clock.install();
  await startAs(page, 'margaretallen');
  await page.clock.fastForward('19:00');
  await page.mouse.click(2, 400);
  await page.clock.fastForward('19:50');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await page.clock.fastForward('00:10');
  await expect(page.getByRole('alertdialog')).toContainText('You have been logged out due to inactivity.');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByLabel('Username', { exact: true })).toBeVisible();
  await expect(page.getByText('Subaru Outback')).toHaveCount(0);
});

test('a passcode that comes as a push message is copied, shown and filled in', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openApp(page);
  await enterCredentials(page, 'margaretallen', samplePassword);
  await page.getByRole('radio').first().click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const code = page.getByLabel('Temporary access code');
  await expect(code).toBeVisible();

  const body = `Your verification code is:${passcode}`;
  await page.evaluate(
    text => dispatchEvent(new CustomEvent('push-message', { detail: { notification: { body: text } } })),
    body,
  );
  await expect(page.getByRole('alertdialog')).toContainText(body);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(passcode);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(code).toHaveValue(passcode);
});

test('pages, events and business events are reported by the names that the reports know', async ({ page, service }) => {
  await startAs(page, 'margaretallen');
  await page.getByRole('button', { name: 'ID cards' }).click();
  await page.getByRole('button', { name: /Subaru Outback/ }).click();

  const reported = (facility: string) => expect.poll(() => reports(service, facility));
  await reported('analytics').toContainEqual(
    expect.objectContaining({ screenName: '/viewIDCards', screenClass: 'View Id Cards' }),
  );
  await reported('analytics').toContainEqual(
    expect.objectContaining({ event: 'view_id_card', parameters: { type: 'auto', offline: 'false' } }),
  );
  await reported('session-recording').toContainEqual(
    expect.objectContaining({ event: 'login_success', parameters: { type: 'mfa' } }),
  );
  await expect
    .poll(() => service.calls.find(({ method, path }) => method === 'POST' && path.endsWith('/events')))
    .toMatchObject({
      body: { ecn: '40718825', ctmEventType: 'VIEW_ID_CARDS_OR_POLICY_DOCS', actionCaptured: 'Insurance ID Cards' },
      status: 201,
    });
});
