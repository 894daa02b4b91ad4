/*
 * These tests walk through the gallery of the kit and check what its elements do under typing,
 * dragging, touch and keyboard, and whether they keep their names and their room on small screens
 * with large letters. A test opens the section it needs on a page of its own, so none depends on
 * another. The two functions that measure the layout run inside the browser and can use nothing
 * from the module around them.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openApp, openGallery } from './steps';

const textField = (page: Page, name: string) => page.getByRole('textbox', { name });

test('a form says what is missing, and nobody loses an entry by accident', async ({ page }) => {
  await openGallery(page, 'A form');
  const errors = page.getByText('Field Required');
  const firstName = textField(page, 'First name');
  // The form is scrolled down until its first field is out of view; otherwise the later check that
  // submitting brings the field back would prove nothing.
  await page.getByRole('checkbox').scrollIntoViewIfNeeded();
  await expect(firstName).not.toBeInViewport();

  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(errors).toHaveCount(6);
  await expect(firstName).toBeInViewport();
  await firstName.fill('Ann');
  // An error goes as soon as its field is filled, without another submit: six become five.
  await expect(errors).toHaveCount(5);

  await page.getByRole('button', { name: 'Cancel' }).click();
  const question = page.getByText('Are you sure you want to cancel/leave this page? Any changes will not be saved.');
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await expect(firstName).toHaveValue('Ann');
  // The browser's own way back has to ask the same question as the Cancel button, and Escape has
  // to count as "No", with the entry kept.
  await page.goBack();
  await expect(question).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  await expect(firstName).toHaveValue('Ann');

  await textField(page, 'Last name').fill('Sample');
  await textField(page, 'Incident date').fill('05152026');
  await page.getByRole('combobox', { name: 'Vehicle' }).click();
  await page.getByRole('option', { name: '2018 Pickup' }).click();
  await page.getByRole('radio', { name: 'No', exact: true }).click();
  await page.getByRole('checkbox', { name: 'What I entered is true' }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Everything is filled in.')).toBeVisible();
});

test('a number keeps its groups and its caret while it is typed', async ({ page }) => {
  await openGallery(page, 'Text fields');
  const card = textField(page, 'Card number');
  await card.pressSequentially('411122223333444');
  // Fifteen digits stand as "4111 2222 3333 444", and twelve steps left put the caret behind the
  // fifth digit. The 9 goes in there and all later groups shift by one.
  for (let step = 0; step < 12; step++) await card.press('ArrowLeft');
  await card.pressSequentially('9');
  await expect(card).toHaveValue('4111 2922 2333 3444');
  await card.press('Backspace');
  // The 8 takes the place of the deleted 9 and makes sixteen digits again. The 7 would be the
  // seventeenth and has to be turned away, without pushing out the last one.
  await card.pressSequentially('87');
  await expect(card).toHaveValue('4111 2822 2333 3444');

  const phone = textField(page, 'Phone number');
  await phone.pressSequentially('5550123456');
  // The caret now stands right behind the second hyphen, "555-012-|3456". Two presses of Backspace
  // therefore cost one digit, the 2, and the rest closes up to "555-013-456". The caret has to
  // stay behind "01", or the 2 typed next would land elsewhere.
  for (let step = 0; step < 4; step++) await phone.press('ArrowLeft');
  await phone.press('Backspace');
  await phone.press('Backspace');
  await expect(phone).toHaveValue('555-013-456');
  await phone.pressSequentially('2');
  await expect(phone).toHaveValue('555-012-3456');
});

test('a payment is dragged to the end, or confirmed by keyboard, and made once', async ({ page }) => {
  await openGallery(page, 'Confirming and switching');
  const button = page.getByRole('button', { name: 'Submit payment' });
  const { x, y, width, height } = (await button.boundingBox())!;
  // A drag starts 30 pixels inside the left edge, where the knob rests, and moves by a share of
  // the button's width. With a share of 1 it ends 30 pixels beyond the right edge, so the end is
  // surely reached.
  const drag = async (share: number) => {
    await page.mouse.move(x + 30, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + 30 + width * share, y + height / 2, { steps: 10 });
    await page.mouse.up();
  };
  const knob = button.locator(':scope > div').last();
  await drag(0.5);
  // Half the way is no payment: the knob has to slide back to the left edge. The position is
  // polled because the slide takes time.
  await expect.poll(async () => (await knob.boundingBox())!.x).toBe(x);
  await button.click();
  await expect(page.getByText('Payments: 0')).toBeVisible();
  // The second drag and the Enter after it must not pay again, so the count stays at 1 until
  // Reset. Reset readies the button but keeps the count, which is why the next payment is number
  // 2.
  await drag(1);
  await drag(1);
  await button.press('Enter');
  await expect(page.getByText('Payments: 1')).toBeVisible();
  await page.getByRole('button', { name: 'Reset' }).click();
  await button.press('Enter');
  await expect(page.getByText('Payments: 2')).toBeVisible();
});

test('a finger that drags a payment does not leave the page', async ({ page, context }) => {
  await openGallery(page, 'Confirming and switching');
  const { x, y, width } = (await page.getByRole('button', { name: 'Submit payment' }).boundingBox())!;
  // Real touches are sent through the DevTools protocol, because a mouse would not set off the
  // browser's swipe back. Such a session exists in Chromium only.
  const screen = await context.newCDPSession(page);
  for (let moved = 0; moved < width; moved += 20) {
    const touchPoints = [{ x: x + 30 + moved, y: y + 30 }];
    // The first round, with nothing moved yet, puts the finger down; the later ones move it on by
    // 20 pixels each.
    await screen.send('Input.dispatchTouchEvent', { type: moved ? 'touchMove' : 'touchStart', touchPoints });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.waitForTimeout(500); // the browser goes back when its own gesture has played out
  await expect(page.getByText('Payments: 1')).toBeVisible();
});

test('everything can be chosen by keyboard', async ({ page }) => {
  await openGallery(page, 'Lists and pickers');
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  const state = page.getByRole('combobox', { name: 'State', exact: true });
  await state.press('Enter');
  await expect(page.getByRole('dialog', { name: 'State' }).getByRole('option', { name: 'IL' })).toBeFocused();
  // The letter jumps to the states with T, and one step down from there has to be TX.
  await press('t', 'ArrowDown', 'Enter');
  await expect(state).toContainText('TX');
  await expect(state).toBeFocused();

  await page.getByRole('combobox', { name: 'Relationship' }).press(' ');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const license = page.getByRole('combobox', { name: "Driver's License state" });
  await license.press(' ');
  await textField(page, 'Search').fill('o');
  // The search goes by the beginning of the code: CO and MO merely contain the letter and must not
  // be listed. The second of the three is then taken with two steps down.
  await expect(page.getByRole('option')).toHaveText(['OH', 'OK', 'OR']);
  await press('ArrowDown', 'ArrowDown', 'Enter');
  await expect(license).toContainText('OK');

  const birth = textField(page, 'Date of birth');
  await page.getByRole('button', { name: 'Show calendar' }).first().press('Enter');
  await expect(page.getByRole('button', { name: 'Tuesday, May 15, 1990' })).toBeFocused();
  // A month on from May 15 is June 15, a week down is June 22, and a day back is June 21. The next
  // month keeps the day, so one step right gives July 22.
  await press('PageDown', 'ArrowDown', 'ArrowLeft');
  await expect(page.getByRole('button', { name: 'Thursday, June 21, 1990' })).toBeFocused();
  await page.getByRole('button', { name: 'Next month' }).press('Enter');
  await press('Tab', 'ArrowRight');
  await page.getByRole('button', { name: 'OK' }).press('Enter');
  await expect(birth).toHaveValue('07/22/1990');

  const time = textField(page, 'Incident time');
  await time.fill('11:59 PM');
  await page.getByRole('button', { name: 'Show time picker' }).press('Enter');
  // An hour up from 11 PM is 12 AM, so the half of the day changes too. The minute goes from 59 to
  // 00 without a carry; with one, the time would end at 1:00 AM.
  await page.getByRole('spinbutton', { name: 'Hour' }).press('ArrowUp');
  await page.getByRole('spinbutton', { name: 'Minute' }).press('ArrowUp');
  await page.getByRole('button', { name: 'OK' }).press('Enter');
  await expect(time).toHaveValue('12:00 AM');
});

test('the rules of a password come into view, and a long text gets the lines that it needs', async ({ page }) => {
  await openGallery(page, 'Text fields');
  const comments = textField(page, 'Comments');
  const { height } = (await comments.boundingBox())!;
  await comments.fill('One\nTwo\nThree\nFour\nFive\nSix');
  expect((await comments.boundingBox())!.height).toBeGreaterThan(height);
  await textField(page, 'New password').click();
  await expect(page.getByRole('listitem', { name: /^Don't include/ })).toBeInViewport({ ratio: 1 });
});

for (const [phone, width, letters] of [
  ['a phone', 390, 16],
  ['a small phone with large letters', 320, 24],
] as const) {
  test(`every element has a name and fits ${phone}`, async ({ page }, walk) => {
    test.slow();
    await page.goto('/?gallery');
    const sections = page.getByRole('button');
    await sections.first().waitFor();
    for (const section of await sections.allTextContents()) {
      // The round before has stretched the window for its picture, so the size is set back first.
      // The letters are enlarged after the page has loaded, since loading drops added styles.
      await page.setViewportSize({ width, height: 844 });
      await page.goto('/?gallery');
      await page.addStyleTag({ content: `html { font-size: ${letters}px }` });
      await page.getByRole('button', { name: section }).click();
      await expect(page.getByRole('heading', { name: section })).toBeVisible();
      const elements = await page.locator('body').ariaSnapshot();
      // A snapshot writes an element as its role and then its name in quotes, like `- button
      // "Save"`. A role without a quote behind it has no name.
      expect(elements).not.toMatch(/- (button|textbox|combobox|radio|checkbox|switch|tab|spinbutton)\b(?! ")/);
      expect(await page.evaluate(textsWithoutRoom), section).toEqual([]);
      await page.setViewportSize({ width, height: await page.evaluate(heightOfContent) });
      await walk.attach(section, { body: await page.screenshot(), contentType: 'image/png' });
    }
  });
}

const textsWithoutRoom = () =>
  Array.from(document.querySelectorAll<HTMLElement>('[dir=auto]'))
    .filter(text => text.checkVisibility() && !text.closest('[aria-hidden=true]'))
    .filter(text => text.offsetWidth > text.parentElement!.clientWidth + 1)
    .map(text => text.textContent);

/**
 * `scrollHeight` also counts what is scrolled out of sight inside an element, so the picture shows
 * lists whole. Content of 1000 pixels gives a window of 1160.
 */
const heightOfContent = () =>
  Math.max(844, ...Array.from(document.querySelectorAll('*'), element => element.scrollHeight + 160));

test("an iPhone's largest letters leave room for what has to be pressed", async ({ page }) => {
  // The size is set on the loaded document and is lost with it, so it has to be set again after
  // the app is opened.
  const enlarge = () => page.evaluate(() => void (document.documentElement.style.fontSize = '57px'));
  await openGallery(page, 'Lists and pickers');
  await enlarge();
  await page.getByRole('combobox', { name: 'Vehicle problem' }).click();
  // The clicks are checks in themselves: Playwright fails if the element stays covered or cannot
  // be scrolled into view.
  await page.getByRole('option', { name: 'Dead battery' }).click();

  await openApp(page);
  await enlarge();
  await page.getByRole('button', { name: 'go to page 3' }).click();
  await page.getByRole('button', { name: 'Go to the Accident Checklist' }).click();
  await expect(page.getByRole('heading', { name: 'Accident Checklist' })).toBeVisible();
});
