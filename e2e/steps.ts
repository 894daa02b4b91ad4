import { type Page, expect } from '@playwright/test';
import { samplePassword } from '../sandbox/data/sample';
import { passcode } from '../sandbox/state/passcodes';

/** The app finds the insurer's service through its environment file; here that names the one at `url`. */
export const connectTo = (page: Page, url: string) =>
  page.route(/env\.prod.*yaml/, async route => {
    const file = await (await route.fetch()).text();
    await route.fulfill({ body: file.replaceAll('http://localhost:8090', url) });
  });

/** Starts the app for the first time and passes the walkthrough; the sign-in page is open then. */
export async function openApp(page: Page) {
  await page.goto('/');
  await passWalkthrough(page);
}

export async function passWalkthrough(page: Page) {
  await page.getByRole('button', { name: 'Agree' }).click();
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Log in' }).waitFor();
}

export async function enterCredentials(page: Page, userName: string, password = samplePassword) {
  await page.getByLabel('Username', { exact: true }).fill(userName);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log in' }).click();
}

/** Signs in on a device that the service doesn't know yet, through the passcode. */
export async function signIn(page: Page, userName: string, password = samplePassword) {
  await enterCredentials(page, userName, password);
  await confirmWithCode(page);
  await page.getByRole('button', { name: 'Logout' }).waitFor();
}

/** From the first start of the app to the signed-in home. */
export async function startAs(page: Page, userName: string) {
  await openApp(page);
  await signIn(page, userName);
}

/** Has the code sent to the first contact there is, and enters it or another one. */
export async function confirmWithCode(page: Page, code = passcode) {
  await page.getByRole('radio').first().click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('Temporary access code').fill(code);
  await page.getByRole('button', { name: 'Continue' }).click();
}

/** Turns the signed-in home to another of its pages. */
export async function openCollection(page: Page, name: 'Claims' | 'Policies' | 'Bills') {
  await page.getByRole('tab', { name }).click();
  // Scrolling to a control would stop the page while it still slides in.
  await expect(async () => {
    const { x, width } = (await page.getByRole('tab', { name, selected: true }).boundingBox())!;
    expect(x + width / 2).toBeCloseTo(page.viewportSize()!.width / 2, 0);
  }).toPass();
}

export async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByRole('button', { name: 'Log in' }).waitFor();
}

/** Reads the message of a dialog and closes it. */
export async function acknowledge(page: Page, message: string) {
  await page.getByText(message).waitFor();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
}

/** Enters who registers or has forgotten how to log in. The sample people share one ZIP code. */
export async function lookUp(page: Page, firstName: string, lastName: string, zipCode = '62703') {
  await page.getByRole('textbox', { name: 'First Name' }).fill(firstName);
  await page.getByRole('textbox', { name: 'Last Name' }).fill(lastName);
  await page.getByRole('textbox', { name: 'ZIP Code' }).fill(zipCode);
  await page.getByRole('button', { name: 'Continue' }).click();
}

/** Opens a section of the pages that show every element of the kit. */
export async function openGallery(page: Page, section: string) {
  await page.goto('/?gallery');
  await page.getByRole('button', { name: section }).click();
}

/** Drags the knob of a confirming control to the end of its track. */
export async function dragToEnd(page: Page, name: string) {
  const track = page.getByRole('button', { name: new RegExp(`, ${name}$`) });
  await track.hover(); // waits until nothing covers it
  const { x, y, width, height } = (await track.boundingBox())!;
  await page.mouse.move(x + 30, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width, y + height / 2, { steps: 10 });
  await page.mouse.up();
}
