/*
 * Covers signing in: confirming a new device with a code, remembering the user name, a forced
 * change of password, the time-out for inactivity and the insurer's notice. The helpers split the
 * way in: enterCredentials stops after the password, and signIn adds the code. Which of them a
 * test uses therefore also states whether the device should be known by then. Tests of the
 * time-out replace the page's clock before the app loads, so that minutes pass at once.
 */
import { samplePassword } from '../sandbox/data/sample';
import { passcode } from '../sandbox/state/passcodes';
import { expect, test } from './fixtures';
import { openSettings } from './flows/account_settings';
import { acknowledge, confirmWithCode, enterCredentials, openApp, signIn, signOut, startAs } from './steps';

test('a new device is confirmed with a code', async ({ page, service }) => {
  await openApp(page);
  await enterCredentials(page, 'margaretallen');
  await expect(page.getByRole('heading', { name: 'Verify Identity' })).toBeVisible();
  // Back leads to the sign-in page, and entering the credentials again starts the confirmation
  // afresh. No contact was chosen yet, so no code has been sent; the list at the end would show
  // it.
  await page.goBack();
  await enterCredentials(page, 'margaretallen');
  await expect(
    page.getByText('A temporary access code will be sent to confirm your identity. Where should it be sent?'),
  ).toBeVisible();
  await page.getByRole('radio', { name: 'Receive Text Message' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();

  await expect(page.getByText('Enter your temporary access code below.')).toBeVisible();
  const code = page.getByLabel('Temporary access code');
  // Five digits are reported as an invalid code, whereas six wrong ones get the message about a
  // wrong or expired code.
  await code.fill('12345');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Code is Invalid')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await code.fill('654321');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('The access code is wrong or has expired.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  // The failed attempts must not block the way to a new code, which may go to a different contact
  // than the first.
  await page.getByRole('button', { name: 'Need Help?' }).click();
  await page.getByRole('menuitem', { name: 'Request new code' }).click();
  await page.getByRole('button', { name: 'Send Code' }).click();
  await page.getByRole('radio', { name: 'Receive Email' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await code.fill(passcode);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
  const sent = service.calls.filter(({ path }) => path.endsWith('/otps')).map(({ body }) => body.contactPoint.type);
  // The exact list proves that two codes were requested, first by text message and then by email,
  // and that wrong entries didn't trigger another.
  expect(sent).toEqual(['phone_number', 'email_address']);
});

test('after the first passcode a device knows the user name and asks for the password alone', async ({ page }) => {
  await openApp(page);
  await page.getByRole('checkbox', { name: 'Remember username' }).click();
  // A wrong password is refused before the device is confirmed, so there is no code to enter here.
  // The signIn that follows goes through the passcode.
  await enterCredentials(page, 'margaretallen', 'not the password');
  await expect(page.getByText("The username or password doesn't match our records.")).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await signIn(page, 'margaretallen');
  await signOut(page);

  // The remembered name is masked: 'margaretallen' has 13 letters, of which three stay and ten
  // become dots. Logging in must still work with this masked text left in the field.
  await expect(page.getByLabel('Username', { exact: true })).toHaveValue('mar••••••••••');
  await page.getByLabel('Password', { exact: true }).fill(samplePassword);
  await page.getByRole('button', { name: 'Log in' }).click();
  // No code is entered in between, so reaching the home shows that the device is known now.
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
});

test('who has to change the password does that before anything else', async ({ page, service }) => {
  const newPassword = 'Harvest9!';
  await openApp(page);
  await enterCredentials(page, 'tessanovak');
  await confirmWithCode(page);
  await expect(page.getByRole('heading', { name: 'Change password' })).toBeVisible();
  // Back from the forced change leads to the choice of contact, not into the app.
  await page.goBack();
  await confirmWithCode(page); // the first code is used up

  await page.getByLabel('Current password').fill('not the password');
  await page.getByLabel('New password').fill(newPassword);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText("Your current password doesn't match our records.")).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // Only the current password is entered again; the new one must still be in its field after the
  // refusal.
  await page.getByLabel('Current password').fill(samplePassword);
  // An HTML body can't be read as the expected answer, so the app doesn't know whether the
  // password was changed and has to say so. The entries stay, and the second Save sends them
  // again.
  service.answer('credentials', { body: 'html' });
  await page.getByRole('button', { name: 'Save' }).click();
  await acknowledge(page, 'Your change may have gone through.');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Success!')).toBeVisible();
  await signOut(page);

  // The old password must fail and the new one lead straight home, with neither a code nor another
  // forced change.
  await enterCredentials(page, 'tessanovak');
  await expect(page.getByText("The username or password doesn't match our records.")).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await enterCredentials(page, 'tessanovak', newPassword);
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
});

test('who works without touching the screen stays signed in, also in a dialog', async ({ page }) => {
  // Installed before the app starts, so that its timers run on the replaced clock from the
  // beginning.
  await page.clock.install();
  await startAs(page, 'margaretallen');
  // The limit is 20 minutes. Three jumps of 15 make 45 in all, but the Enter after each of the
  // first two starts the count again. After the last one 15 minutes pass without effect, and 5
  // more reach the limit.
  await page.clock.fastForward('15:00');
  await page.getByRole('button', { name: 'Logout' }).press('Enter');
  await page.clock.fastForward('15:00');
  // This key press happens inside the dialog, where it must count as activity just as it does on
  // the page.
  await page.getByRole('button', { name: 'Cancel' }).press('Enter');
  await page.clock.fastForward('15:00');
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
  await page.clock.fastForward('05:00');
  await acknowledge(page, 'You have been logged out due to inactivity.');
});

test('who only types stays signed in', async ({ page }) => {
  await page.clock.install();
  await startAs(page, 'margaretallen');
  await openSettings(page);
  await page.getByRole('button', { name: 'Update password' }).click();
  const field = page.getByLabel('Current password');
  for (const text of ['P', 'Pr', 'Pra']) {
    // fill sets the text and fires an input event without pressing keys, so typing has to count by
    // that event. Three rounds of 15 minutes exceed the limit of 20, and the text that is still
    // there shows that the page was never left.
    await field.fill(text);
    await page.clock.fastForward('15:00');
  }
  await expect(field).toHaveValue('Pra');
});

test('after the time-out the sign-in page stays until the customer signs in again', async ({ page }) => {
  await page.clock.install();
  await startAs(page, 'margaretallen');
  await page.clock.fastForward('20:00');
  await page.getByText('You have been logged out due to inactivity.').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  // Nobody is signed in now, so another 20 minutes must not bring the message back.
  await page.clock.fastForward('20:00');
  await expect(page.getByText('You have been logged out due to inactivity.')).toBeHidden();
  // enterCredentials is enough, because the passcode at the start has already made the device
  // known.
  await enterCredentials(page, 'margaretallen');
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
});

test("the insurer's notice shows although it comes after the page", async ({ page, service }) => {
  await openApp(page);
  await page.getByRole('button', { name: 'Log in' }).waitFor();
  // Set after the first start, so that it slows the reload only. The sign-in page is then up about
  // three seconds before the notice, which must still appear.
  service.answer('remote-config', { delay: 3000 });
  await page.reload();
  await expect(page.getByText('Our phone lines are busy after the storm.')).toBeVisible();
});
