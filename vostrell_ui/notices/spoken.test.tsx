/*
 * Checks what is announced to a screen reader, and how often, through a spy on React Native's own
 * call. One test shows overlays in a mounted host, the other moves a failure in and out of view.
 */
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { OverlayHost } from '../../base/overlay';
import { InPager } from '../../base/place_in_stack';
import { showSuccess } from '../dialogs/confirmation_modal';
import { showSnackBar } from '../dialogs/snack_bar';
import { SystemDown } from './system_error';

const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation(() => {});
const spoken = () => speak.mock.calls.map(([text]) => text);
beforeEach(() => speak.mockClear());

test.each([
  ['Success!', () => showSuccess()],
  ['Your card was saved.', () => showSnackBar({ message: 'Your card was saved.', color: 'green' })],
])('"%s" is spoken once while it stands over the page', async (text, show) => {
  // Set before the rendering, so that timers started by the overlay are held until `runAllTimers`;
  // a repeated announcement would then show up as a second entry.
  jest.useFakeTimers();
  render(<OverlayHost>{null}</OverlayHost>);
  await act(async () => void show());
  await act(async () => void jest.runAllTimers());
  expect(spoken()).toEqual([text]);
  jest.useRealTimers();
});

test('a failure beside the page in view is spoken when the customer gets there', () => {
  const pager = (isInView: boolean) => (
    <InPager value={isInView}>
      <SystemDown text="Try again." />
    </InPager>
  );
  // Of the three later renderings the first speaks; the last finds its text already spoken.
  const { rerender } = render(pager(false));
  expect(spoken()).toEqual([]);
  for (const isInView of [true, false, true]) rerender(pager(isInView));
  expect(spoken()).toEqual(["This can't be right. Try again."]);
});
