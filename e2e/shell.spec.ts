/*
 * Checks the behaviour around the app's features: signing out, moving back and forth, refreshing
 * the token, and the messages for a silent service or a missing environment file. Most tests act
 * through the page and look at what it shows; the token test reads the calls that the sandbox
 * recorded instead. Settings of the service and routes have to be in place before the step that
 * makes the call.
 */
import { expect, test } from './fixtures';
import { enterCredentials, openApp, signIn, startAs } from './steps';

test('signing out leaves nothing of the customer behind', async ({ page }) => {
  await startAs(page, 'margaretallen');
  await expect(page.getByText('Subaru Outback').first()).toBeVisible();

  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText('Are you sure you want to logout?')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Subaru Outback').first()).toBeVisible();

  await page.getByRole('button', { name: 'Logout' }).click();
  // 'Log Out' with a space is the dialog's button; 'Logout' is the one on the page. Names ignore
  // case but not the space, so the two don't get mixed up.
  await page.getByRole('button', { name: 'Log Out' }).click();
  await expect(page.getByLabel('Username', { exact: true })).toBeVisible();
  // Back after signing out must ask about leaving the app instead of returning to the customer's
  // page.
  await page.goBack();
  await expect(page.getByText('Are you sure you want to exit?')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Subaru Outback')).toHaveCount(0);

  await signIn(page, 'danielreyes');
  // Waits until the second customer's data is there. A count of zero would also hold on a page
  // that is still empty.
  await expect(page.getByText('Policy number').first()).toBeVisible();
  await expect(page.getByText('Subaru Outback')).toHaveCount(0);
});

test('a double click opens or closes one page, and two quick Backs stay in the app', async ({ page }) => {
  await startAs(page, 'margaretallen');
  const agent = page.getByRole('button', { name: /Agent information/ }).first();
  await agent.dblclick();
  // If the second click counted too, it would go back past the home. The double click on Logout
  // must likewise open one dialog, since a single Cancel has to uncover the page for the next
  // click.
  await page.getByRole('button', { name: 'Back', exact: true }).dblclick();
  await page.getByRole('button', { name: 'Logout' }).dblclick();
  await expect(page.getByText('Are you sure you want to logout?')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();

  await agent.click();
  await page.goBack();
  // Keyboard users continue where they left off: closing the page returns the focus to the button
  // that opened it.
  await expect(agent).toBeFocused();
  await agent.click();
  // Both calls run in one script inside the page, so the app can't react between them as it could
  // with two goBack calls.
  await page.evaluate('history.back(), history.back()');
  await expect(agent).toBeVisible();
});

test('the calls that the home makes at once wait for one refresh of the token', async ({ page, service }) => {
  // Set before signing in, so that it applies to the token handed out then and the home's calls
  // find it due for a refresh.
  service.tokenLife = 30;
  await startAs(page, 'margaretallen');
  await expect(page.getByText('Subaru Outback').first()).toBeVisible();

  // The browser's OPTIONS preflights are left out, because they don't carry the values of the
  // custom headers checked below.
  const calls = service.calls.filter(({ path, method }) => path.includes('/kelvora/') && method !== 'OPTIONS');
  const refreshes = calls.filter(({ body }) => body?.type === 'REFRESH');
  expect(refreshes).toHaveLength(1);
  // find returns the first call for the policies. Had it gone out with the old token and been
  // repeated, its position or status would give it away.
  const policies = calls.find(({ path }) => path.endsWith('/policies'))!;
  expect(calls.indexOf(policies)).toBeGreaterThan(calls.indexOf(refreshes[0]));
  expect(policies.status).toBe(200);

  // The session id is shared by all these calls, while each call needs a transaction id of its
  // own.
  expect(new Set(calls.map(({ headers }) => headers['x-vl-session-id'])).size).toBe(1);
  const transactions = calls.map(({ headers }) => headers['x-vl-transaction-id']);
  expect(new Set(transactions).size).toBe(calls.length);
  for (const transaction of transactions) expect(transaction).toMatch(/^[0-8]{24}$/);
});

const trouble = "We're having system trouble. Sorry for the inconvenience. Try again or call us at 1-800-555-0147.";

test('a service without an answer gets the general message, and the page stays', async ({ page, service }) => {
  await openApp(page);
  service.answer('identities', { status: 503, body: 'empty' });
  await enterCredentials(page, 'margaretallen');
  await expect(page.getByText(trouble)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // The failed attempt must not clear the user name, so the customer can try again at once.
  await expect(page.getByLabel('Username', { exact: true })).toHaveValue('margaretallen');
});

test('an answer that takes longer than half a minute counts as none', async ({ page, service }) => {
  await openApp(page);
  service.answer('identities', { delay: 35_000 });
  await enterCredentials(page, 'margaretallen');
  // The message is due after about 30 seconds, before the answer at 35. Playwright's default wait
  // of five seconds would give up long before.
  await expect(page.getByText(trouble)).toBeVisible({ timeout: 40_000 });
});

test('without its environment file the app says what is wrong', async ({ page }) => {
  // The route must exist before goto, since the app fetches the file while it starts.
  await page.route(/env\.prod.*yaml/, route => route.fulfill({ status: 404 }));
  await page.goto('/');
  await expect(page.getByText('Its environment file is missing or can’t be read.')).toBeVisible();
});
