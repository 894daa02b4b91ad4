import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { OverlayHost, backOnOverlay, closeOverlays } from '../../base/overlay';
import { press } from '../../base/testing/press_and_type';
import { VLPrimaryButton } from '../buttons/buttons';
import { showAlert } from './platform_alert_dialog';
import { useSpinner } from './spinner';

test.each([
  ['the confirming button', () => press('Yes'), true],
  ['the other button', () => press('No'), false],
  ['Back', () => act(async () => void backOnOverlay()), undefined],
  ['a restart', () => act(async () => closeOverlays()), undefined],
])('a question ended by %s', async (_name, end, answer) => {
  render(<OverlayHost>{null}</OverlayHost>);
  let asked!: Promise<boolean | undefined>;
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
  expect(backOnOverlay()).toBe(true);
  screen.getByLabelText('Loading spinner');
  await act(async () => void fireEvent.press(screen.getByText('Answer', { includeHiddenElements: true })));
  expect(screen.queryByLabelText('Loading spinner')).toBeNull();
});
