/*
 * Tests the dialogs through a real `OverlayHost`: how a question can end, how the spinner follows
 * its state, and where the screen reader's focus lands. Each test renders the host first, then
 * opens a dialog inside `act` and looks at the screen.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { OverlayHost, backOnOverlay, closeOverlays } from '../../base/overlay';
import { press } from '../../base/testing/press_and_type';
import { VLPrimaryButton } from '../buttons/buttons';
import { chooseFromList } from '../selectors/list_dialog';
import { showActionSheet } from './action_sheet';
import { showAlert } from './platform_alert_dialog';
import { useSpinner } from './spinner';

// Only the two buttons give an answer; closing the question in another way must give undefined,
// which callers can tell from a "No".
test.each([
  ['the confirming button', () => press('Yes'), true],
  ['the other button', () => press('No'), false],
  ['Back', () => act(async () => void backOnOverlay()), undefined],
  ['a restart', () => act(async () => closeOverlays()), undefined],
])('a question ended by %s', async (_name, end, answer) => {
  render(<OverlayHost>{null}</OverlayHost>);
  let asked!: Promise<boolean | undefined>;
  // `void` keeps `act` from waiting for the answer, which cannot come before `end()` has run.
  await act(async () => void (asked = showAlert({ message: 'Leave?', confirmText: 'Yes', cancelText: 'No' })));
  await end();
  expect(await asked).toBe(answer);
  expect(screen.queryByText('Leave?')).toBeNull();
});

test('the spinner follows the state, and Back does not close it', async () => {
  function Page() {
    const [isBusy, setIsBusy] = useState(false);
    useSpinner(isBusy);
    return <VLPrimaryButton text={isBusy ? 'Answer' : 'Send'} onPressed={() => setIsBusy(!isBusy)} />;
  }
  render(
    <OverlayHost>
      <Page />
    </OverlayHost>,
  );
  await press('Send');
  // True means that Back was used up, although the spinner stays.
  expect(backOnOverlay()).toBe(true);
  screen.getByLabelText('Loading spinner');
  // The page lies under the spinner, so its button has to be looked for among hidden elements too.
  await act(async () => void fireEvent.press(screen.getByText('Answer', { includeHiddenElements: true })));
  expect(screen.queryByLabelText('Loading spinner')).toBeNull();
});

const entries = ['Call us', 'Write to us'].map(text => ({ text, onPressed() {} }));
const search = { text: '', fromStart: false, onChanged() {} };
test.each([
  ['a title', 'Leaving', () => showAlert({ title: 'Leaving', message: 'Are you sure?' })],
  ['a message', 'Are you sure?', () => showAlert({ message: 'Are you sure?' })],
  ['the title of a sheet', 'How can we help?', () => showActionSheet(entries, { title: 'How can we help?' })],
  ['the first entry of a sheet', 'Call us', () => showActionSheet(entries)],
  ['a list with a search', 'IL', () => chooseFromList({ options: [{ value: 'IL' }, { value: 'MO' }], search })],
])('the screen reader goes on at %s', async (_name, text, show) => {
  // A spy on a method already spied on is the same spy, so without `mockClear` the calls of
  // earlier rows would break the count of one.
  const goOn = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  render(<OverlayHost>{null}</OverlayHost>);
  await act(async () => void show());
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  const [{ props }, event] = goOn.mock.calls[0] as unknown as [{ props: object }, string];
  expect(event).toBe('focus');
  // Draws the props of the focused element alone. `screen` now means this new render, so the text
  // is found only if the focused element itself holds it.
  render(<Text {...props} />);
  screen.getByText(text);
  await act(async () => closeOverlays());
});
