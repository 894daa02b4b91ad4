/*
 * Signs customers up from the login screen, starting each test at the sign-up form. A lookup by
 * name decides what follows: contact options, a request for a number, an existing account, or the
 * website. After that come the access code, the user name and password, and the contact details.
 * Most of the tests leave this path somewhere, by Back, a bad entry or a prepared answer of the
 * service, and check that the customer can go on.
 */
import { passcode } from '../sandbox/state/passcodes';
import { expect, test } from './fixtures';
import { acknowledge, confirmWithCode, lookUp, openApp, signIn, signOut } from './steps';

test.beforeEach(async ({ page }) => {
  await openApp(page);
  await page.getByRole('button', { name: 'No account yet? Sign up' }).click();
});

test('a new customer signs up, and logs in again with the new name', async ({ page, service }) => {
  const next = page.getByRole('button', { name: 'Continue' });
  await lookUp(page, 'Amelia', 'Hart');
  // A wrong code is acknowledged, and the same step then accepts the right one.
  await confirmWithCode(page, '000000');
  await acknowledge(page, 'The access code is wrong or has expired.');
  await confirmWithCode(page);

  await expect(page.getByText('Choose a username and a password')).toBeVisible();
  const userName = page.getByRole('textbox', { name: 'Username' });
  await userName.fill('margaretallen');
  await expect(page.getByText('This username is taken.')).toBeVisible();
  await userName.fill('ameliahart');
  await expect(page.getByText('This username is available!')).toBeVisible();
  // More than one field carries this label, and the sign-up's is the last in the document.
  await page.getByLabel('Password', { exact: true }).last().fill('Meadow42!');
  await next.click();
  // The box below is still unticked, which stops the sign-up although the name and password are
  // good.
  await expect(page.getByText('Field Required')).toBeVisible();
  await page.getByRole('checkbox').click();
  // The check of the name now takes a second, so "Continue" is pressed before the answer is known.
  // The taken name has to be caught all the same, this time in a dialog.
  service.answer('accounts', { method: 'GET', delay: 1000 });
  await userName.fill('margaretallen');
  await next.click();
  await expect(page.getByRole('alertdialog')).toContainText('This username is taken.');
  await page.getByRole('button', { name: 'OK' }).click();
  // A space breaks a rule of the form itself, shown as a list item marked "not met".
  await userName.fill('amelia hart');
  await next.click();
  await expect(page.getByRole('listitem', { name: 'No spaces: not met' })).toBeVisible();
  await userName.fill('ameliahart');
  await expect(page.getByText('This username is available!')).toBeVisible();
  await next.click();

  await expect(page.getByRole('heading', { name: 'Contact Information' })).toBeVisible();
  await page.getByRole('textbox', { name: 'Email Address' }).fill('amelia@example.com');
  // The connection breaks while the account is being created, so the app cannot know whether it
  // exists. It has to say so, and a second "Continue" has to end in a signed-in customer either
  // way.
  service.answer('accounts', { method: 'POST', drop: true });
  await next.click();
  await acknowledge(page, 'your sign-up may have gone through.');
  await next.click();
  await signOut(page);
  // Logging in by hand shows that the account exists with exactly this name and password.
  await signIn(page, 'ameliahart', 'Meadow42!');
});

test('an unknown mobile number has two tries, then only the contacts on record are left', async ({ page, service }) => {
  const [next, ok] = ['Continue', 'OK'].map(name => page.getByRole('button', { name }));
  await lookUp(page, 'Amelia', 'Hart');
  await page.getByRole('radio', { name: 'Update mobile number' }).click();
  await next.click();
  await page.getByRole('textbox', { name: 'Mobile Number' }).waitFor();
  // Going back and on again keeps the chosen option and uses up no try.
  await page.goBack();
  await next.click();
  await page.getByRole('textbox', { name: 'Mobile Number' }).fill('2175559999');
  await next.click();
  await expect(page.getByText('1 attempt left.')).toBeVisible();
  await ok.click();
  service.answer('otps', { status: 503 }); // which costs none
  // The tries go from 2 to 1 with the first unknown number, stay at 1 through the failure of the
  // service, and reach 0 with the next press, which brings the other message.
  await next.click();
  await ok.click();
  await next.click();
  await expect(page.getByText('Please choose another contact option.')).toBeVisible();
  await ok.click();
  // The option to enter a mobile number is withdrawn, leaving two.
  await expect(page.getByRole('radio')).toHaveCount(2);
  await expect(page.getByRole('radio', { name: 'Update mobile number' })).toBeHidden();
});

test('a confirmed mobile number is offered for the account, and can be kept out of it', async ({ page, service }) => {
  const next = page.getByRole('button', { name: 'Continue' });
  const mobileNumber = page.getByRole('textbox', { name: 'Mobile Number' });
  await lookUp(page, 'Amelia', 'Hart');
  await page.getByRole('radio', { name: 'Update mobile number' }).click();
  await next.click();
  await mobileNumber.fill('2175550101');
  await next.click();
  await page.getByLabel('Temporary access code').fill(passcode);
  await next.click();
  await page.getByRole('textbox', { name: 'Username' }).fill('ameliahart');
  await page.getByLabel('Password', { exact: true }).last().fill('Meadow42!');
  await page.getByRole('checkbox').click();
  await next.click();

  // Ten digits were typed as 2175550101; the form groups them as 217-555-0101.
  await expect(mobileNumber).toHaveValue('217-555-0101');
  await page.getByRole('button', { name: 'Clear' }).click();
  await page.getByRole('textbox', { name: 'Email Address' }).fill('amelia@example.com');
  await next.click();
  await page.getByRole('button', { name: 'Logout' }).waitFor();
  // An emptied field travels as an empty string. If no such call had been made, the value would be
  // undefined and the comparison would fail, so this covers the call as well. "Logout" was awaited
  // first because `find` looks just once.
  expect(
    service.calls.find(({ method, path }) => method === 'POST' && path.endsWith('/accounts'))?.body.phoneNumber,
  ).toBe('');
});

test('an organization that cannot be reached is sent to the website', async ({ page, service }) => {
  await page.getByRole('tab', { name: 'Trust, Estate' }).click();
  await page.getByLabel('Tax ID Number').fill('37-1884205');
  await page.getByRole('textbox', { name: 'Account / Policy / Contract Number' }).fill('CP-51100262');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText("We can't set up your access right now.")).toBeVisible();
  await expect(page.getByRole('button', { name: 'Go to vostrell.example' })).toBeVisible();
  // The hyphen of the tax number is taken out before sending, 37-1884205 becoming 371884205, and
  // the missing name goes as null. Other fields of the body are not compared.
  const asked = service.calls.find(({ path }) => path.endsWith('/inquiries'))?.body;
  expect(asked).toMatchObject({ orgName: null, taxIdentificationNumber: '371884205' });
});

test('who is unknown can give a number; who has an account can recover it', async ({ page }) => {
  await lookUp(page, 'Thea', 'Vance');
  await expect(page.getByText("We couldn't find an account with that information.")).toBeVisible();
  // The name alone finds nobody, but the number leads to the contact options.
  await page.getByRole('textbox', { name: 'Enter Number' }).fill('AU-51100251');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('radio', { name: 'Receive Email' })).toBeVisible();
  await page.goBack();

  await lookUp(page, 'Margaret', 'Allen', '62704');
  const question = page.getByText('We noticed that you already have an account. Do you want to reset your password?');
  await expect(question).toBeVisible();
  // Back closes the question and leaves the form in place, so "Continue" can raise it again.
  await page.goBack();
  await expect(question).toBeHidden();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'YES' }).click();
  await expect(page.getByRole('heading', { name: 'Login Help' })).toBeVisible();
});

test('where nothing tells the customers of one name apart a number does, and no recording shows it', async ({
  page,
  service,
}) => {
  // Stands for a conflict that names no detail to ask for, which leaves the number as the way to
  // tell the customers apart.
  service.answer('inquiries', { status: 409, body: { uniquenessCriteria: [] } });
  await lookUp(page, 'James', 'Miller');
  await page.getByRole('textbox', { name: 'Enter Number' }).waitFor();
  // Bodies without the entry are dropped by comparing with undefined. A test for truth would also
  // lose the `false` that is sent on leaving the page.
  const hidden = () => service.calls.map(({ body }) => body?.hidden).filter(entry => entry !== undefined);
  await expect.poll(hidden).toEqual([true]);
  await page.goBack();
  // Hiding begins when the number is asked for and must end when that page is left, exactly once
  // each.
  await expect.poll(hidden).toEqual([true, false]);
});

test('who has to register on the website is led there, and the app goes back to its start', async ({
  page,
  context,
}) => {
  // The website is answered here, so its address can be checked without loading it.
  await context.route(/vostrell\.example/, route => route.fulfill({ body: 'The registration' }));
  await lookUp(page, 'Priya', 'Raman');
  await expect(page.getByRole('heading', { name: 'Register on vostrell.example' })).toBeVisible();
  // Back must not take away the way to the website: its button is pressed right after.
  await page.goBack();
  const goOn = page.getByRole('button', { name: 'Go to vostrell.example' });
  const [website] = await Promise.all([context.waitForEvent('page'), goOn.click()]);
  await website.waitForURL(/\/register$/);
  // The registration continues in the other page, so the app itself shows the login again.
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
});
