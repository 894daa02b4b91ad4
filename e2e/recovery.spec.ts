/*
 * Takes a customer from a forgotten password to a new one in a single pass, with a wrong turn at
 * most stages: a phone number that does not settle who it is, a wrong code, and passwords that
 * differ. Each error has to leave the form usable, since the test carries on from where it stands.
 */
import { samplePassword } from '../sandbox/data/sample';
import { passcode } from '../sandbox/state/passcodes';
import { expect, test } from './fixtures';
import { enterCredentials, lookUp, openApp, signOut } from './steps';

test('a customer who shares the name with others gets a new password', async ({ page }) => {
  const [next, ok] = ['Continue', 'OK'].map(name => page.getByRole('button', { name }));
  const newPassword = 'Meadow42!';
  await openApp(page);
  await page.getByRole('button', { name: 'Need Help?' }).click();
  await page.getByRole('menuitem', { name: 'Forgot username or password' }).click();
  await lookUp(page, 'James', 'Miller');
  await expect(
    page.getByText(
      'We need a little more info to look up your account. Enter the following as it appears on Vostrell documents.',
    ),
  ).toBeVisible();
  // This phone number is not enough, so a policy number is asked for next. After going back, the
  // other phone number leads straight to the contact options.
  await page.getByRole('textbox', { name: 'Phone Number' }).fill('2175550199');
  await next.click();
  // The space at the end is deliberate and must not spoil the lookup.
  await page.getByRole('textbox', { name: 'Enter Number' }).fill('AU-51100211 ');
  await next.click();
  await page.getByRole('radio', { name: 'Receive Email' }).waitFor();
  await page.goBack();
  await page.getByRole('textbox', { name: 'Phone Number' }).fill('2175550111');
  await next.click();
  await page.getByRole('radio', { name: 'Receive Email' }).click();
  await next.click();

  const code = page.getByLabel('Temporary access code');
  await code.fill('000000');
  await next.click();
  const wrong = page.getByText('The access code is wrong or has expired.');
  await expect(wrong).toBeVisible();
  // A click in the corner, outside the message, closes it.
  await page.mouse.click(10, 10);
  await expect(wrong).toBeHidden();
  await code.fill(passcode);
  await next.click();

  await expect(page.getByText('Reset your password')).toBeVisible();
  await page.getByRole('textbox', { name: 'Update Username' }).fill(''); // which keeps the name
  await page.getByLabel('New password').fill(newPassword);
  // The digits are swapped, 24 for 42. Afterwards the confirmation alone is filled again, so the
  // first field must have kept its value.
  await page.getByLabel('Confirm Password').fill('Meadow24!');
  await next.click();
  await expect(page.getByText('New Password and Confirm Password must match.')).toBeVisible();
  await page.getByLabel('Confirm Password').fill(newPassword);
  await next.click();
  // The reset ends with the customer signed in, hence a sign-out before the passwords are tried.
  await signOut(page);

  await enterCredentials(page, 'jamesmiller1', samplePassword);
  await expect(page.getByText("The username or password doesn't match our records.")).toBeVisible();
  await ok.click();
  await enterCredentials(page, 'jamesmiller1', newPassword);
  // Reaching the identity check is proof enough that the new password was accepted.
  await expect(page.getByRole('heading', { name: 'Verify Identity' })).toBeVisible();
});
