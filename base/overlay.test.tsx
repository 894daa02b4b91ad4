import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OverlayHost, ask, overlayOnTop } from './overlay';

test('a question that cannot be drawn counts as dismissed, and the page stays', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Broken = () => {
    throw new Error('no such customer');
  };
  render(
    <OverlayHost>
      <Text>Page</Text>
    </OverlayHost>,
  );
  let answer!: Promise<unknown>;
  await act(async () => void (answer = ask(() => <Broken />)));
  expect(await answer).toBeUndefined();
  expect(overlayOnTop()).toBeUndefined();
  screen.getByText('Page');
});
