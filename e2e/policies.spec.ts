/*
 * Plays a customer on the screens around the policy list: ordering it, switching to the business
 * side, keeping ID cards offline, getting over a failed load and reaching the agent. The tests get
 * in through the shared steps and find things by role and visible name. Where the service or the
 * network has to misbehave, that is arranged just before the action that should meet it. Locators
 * are looked up afresh at each use, so one made at the top of a test still works after a sign-out.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { enterCredentials, openApp, signIn, signOut, startAs } from './steps';

/** The titles of the tiles on the screen, or of the cards that can be moved. */
const titles = (page: Page) => page.getByRole('heading');
/**
 * Returns once "Save" is there, so that callers do not reach for cards before the page for moving
 * them is open.
 */
async function reorder(page: Page) {
  await page.getByRole('button', { name: 'Reorder your policies' }).click();
  await page.getByRole('button', { name: 'Save' }).waitFor();
}

/** A card is pressed and held before it moves; a busy machine can miss that. */
async function dragToTop(page: Page, text: string) {
  // A card that is not on the screen has no box. Reading `card.x` then throws, and the caller's
  // retry starts the drag again.
  const card = (await page.getByText(text).last().boundingBox())!;
  await page.mouse.move(card.x, card.y);
  await page.mouse.down();
  await page.waitForTimeout(400);
  // Twenty small moves let the page follow the pointer, where a single one would be a jump of 120
  // pixels.
  await page.mouse.move(card.x, card.y - 120, { steps: 20 });
  await page.mouse.up();
}

// The order is checked after a save, after a reload, after a cancel that is confirmed and after
// one that is taken back. `toHaveText` with a list wants exactly these headings in this sequence,
// so a missing or extra tile fails too. The last save restores the order the test began with.
test('customers put their policies in their own order, which lasts', async ({ page }) => {
  await startAs(page, 'danielreyes');
  await expect(titles(page)).toHaveText(['Auto', 'Reyes Bicycle Repair']);

  await reorder(page);
  // Repeats the whole drag until the business policy is first. The inner wait is cut to one
  // second, because with the usual ten a missed drag would use up much of the test's minute.
  await expect(async () => {
    await dragToTop(page, 'CP-8810027');
    await expect(page.getByRole('button', { name: /^Move/ }).first()).toHaveAccessibleName(/Reyes/, { timeout: 1000 });
  }).toPass();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Success!')).toBeVisible();
  await expect(titles(page)).toHaveText(['Reyes Bicycle Repair', 'Auto']);

  await signOut(page);
  // Drops what the page holds in memory, so the order seen after the next sign-in must come from
  // something that outlasts the page.
  await page.reload();
  await enterCredentials(page, 'danielreyes');
  await expect(titles(page)).toHaveText(['Reyes Bicycle Repair', 'Auto']);

  await reorder(page);
  // The keyboard can move a card as well: from Reyes, Auto one step up gives Auto, Reyes.
  // Confirming the cancel has to throw that away.
  await page.getByRole('button', { name: 'Move Auto, Ford Ranger' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Cancel' }).click();
  const question = 'Are you sure you want to cancel/leave this page? Any changes will not be saved.';
  await expect(page.getByText(question)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(titles(page)).toHaveText(['Reyes Bicycle Repair', 'Auto']);

  await reorder(page);
  await page.getByRole('button', { name: 'Move Auto, Ford Ranger' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Cancel' }).click();
  // Declining to leave keeps the pending move, so "Save" stores Auto, Reyes without another key
  // press.
  await page.getByRole('button', { name: 'GO BACK' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Success!')).toBeVisible();
  await expect(titles(page)).toHaveText(['Auto', 'Reyes Bicycle Repair']);

  await signOut(page);
  // Another customer on the same page must get their own list, with nothing left over from the one
  // before.
  await signIn(page, 'margaretallen');
  await expect(titles(page).first()).toHaveText('Agent information');
});

test('the switch shows whose business is open, and each sign-in begins with the personal one', async ({ page }) => {
  const business = page.getByRole('switch', { name: 'Commercial' });
  await startAs(page, 'danielreyes');
  await expect(business).not.toBeChecked();
  await business.click();
  await expect(business).toBeChecked();
  await expect(page.getByRole('heading', { name: 'Working on it!' })).toBeVisible();

  // The switch is still on at this point. Finding it off after the sign-in shows that the choice
  // does not carry over.
  await signOut(page);
  await enterCredentials(page, 'danielreyes');
  await expect(business).not.toBeChecked();
  await expect(titles(page)).toHaveText(['Auto', 'Reyes Bicycle Repair']);
});

test('a saved ID card is there without a network and without signing in', async ({ page, context }) => {
  const card = page.getByRole('button', { name: '2021 Subaru Outback' });
  const savedCards = page.getByRole('button', { name: 'go to page 3' });
  await startAs(page, 'margaretallen');
  await page.getByRole('button', { name: 'ID cards' }).click();
  await page.getByRole('button', { name: 'Save for offline viewing' }).first().click();
  // Playwright folds white space when it matches text, so the line break counts as a single space.
  await expect(page.getByText('2021 Subaru Outback \n Auto ID card has been saved for offline viewing.')).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await signOut(page);

  // From here requests fail and nobody is signed in, so the card can come only from what the
  // device has kept. Removing it has to work in the same state.
  await context.setOffline(true);
  await savedCards.click();
  await expect(page.getByRole('heading', { name: 'Insurance ID cards' })).toBeVisible();
  await card.click();
  await expect(page.getByRole('img', { name: 'ID card 2021 Subaru Outback' })).toBeInViewport();
  await page.getByRole('button', { name: 'Remove from offline viewing' }).click();
  await expect(card).toHaveCount(0);
  // The sign-in below needs the service again.
  await context.setOffline(false);

  await page.getByRole('button', { name: 'go to page 2' }).click();
  await enterCredentials(page, 'margaretallen');
  await page.getByRole('button', { name: 'ID cards' }).click();
  await expect(page.getByRole('button', { name: 'Save for offline viewing' })).toHaveCount(3);
});

test('a policy list that cannot be loaded says so, and a refresh brings it back', async ({ page, service }) => {
  await openApp(page);
  // Set after the app has opened and before the sign-in, so that the failure falls on the loading
  // of the list. The test does not take it back: the refresh succeeds because a prepared answer is
  // used up.
  service.answer('policies', { status: 500 });
  await signIn(page, 'margaretallen');
  await expect(page.getByText("This can't be right.")).toBeVisible();
  await expect(page.getByText('Our system must be down temporarily. Please try again later.')).toBeVisible();
  // Roadside assistance must stay within reach while the list is missing.
  await page.getByRole('button', { name: 'Roadside assistance' }).click();
  await expect(page.getByRole('button', { name: 'Call' })).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(titles(page).first()).toHaveText('Agent information');
});

test('ID cards open one at a time and go back to their places', async ({ page }) => {
  const [corolla, biscuit] = ['2019 Toyota Corolla', 'Biscuit'].map(name => page.getByRole('button', { name }));
  const placeOf = async (card: Locator) => (await card.boundingBox())!.y;
  await startAs(page, 'margaretallen');
  await page.getByRole('button', { name: 'ID cards' }).click();
  // Measured while both cards are closed, as the positions to compare with at the end.
  const places = [await placeOf(corolla), await placeOf(biscuit)];
  await biscuit.click();
  await expect(page.getByRole('img', { name: 'ID card Biscuit' })).toBeInViewport();
  // With one card open, pressing another closes the open one and opens none, hence no image at
  // all.
  await corolla.click();
  await expect(page.getByRole('img')).toHaveCount(0);
  // The cards may still be on their way back, so they are measured again until both heights are
  // exactly the old ones.
  await expect.poll(async () => [await placeOf(corolla), await placeOf(biscuit)]).toEqual(places);
});

test('an agent can be found, called, written to and visited', async ({ page, context }) => {
  // Answers for the map and the website in their place, so the test does not depend on outside
  // hosts.
  await context.route(/(maps|www)\..*\.example/, route => route.fulfill({ body: 'Another place' }));
  await startAs(page, 'margaretallen');
  await page.getByRole('button', { name: 'Agent information' }).first().click();
  await expect(page.getByRole('heading', { name: 'Harold Whitcomb' })).toBeVisible();
  for (const [way, address] of [
    ['Map: 410 Capitol Avenue, Springfield, IL 62701', /^https:\/\/maps\..*query=\d/],
    ['Visit Website', 'http://www.whitcomb-insurance.example/'],
  ] as const) {
    // The wait starts together with the click. Begun afterwards, it could miss a page that opens
    // at once.
    const [other] = await Promise.all([context.waitForEvent('page'), page.getByRole('button', { name: way }).click()]);
    await other.waitForURL(address);
    await other.close();
  }
  // Mail and phone links open no page to look at, so the test watches for a request with exactly
  // that address.
  for (const [way, link] of [
    ['Email harold', 'mailto:harold.whitcomb@agents.vostrell.example'],
    ['Phone (217) 555-0163', 'tel:+12175550163'],
  ]) {
    await Promise.all([
      context.waitForEvent('request', request => request.url() === link),
      page.getByRole('button', { name: way }).click(),
    ]);
  }
});
