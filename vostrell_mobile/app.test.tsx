/** @jest-environment node */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { passcode } from '../sandbox/state/passcodes';
import { App } from './app';
import { press, type } from './testing/open_page';

jest.spyOn(console, 'log').mockImplementation();

/** As Android does with a running app when the customer changes the letter size. */
const drawAnew = () => {
  screen.unmount();
  render(<App />);
};

test('on a phone, too, a customer gets from the first start to the policies and out again', async () => {
  render(<App />);
  await press(/^(Agree|Continue)$/);
  await press('Skip');

  await type(/^Username/, 'margaretallen');
  await type(/^Password/, 'Prairie7!');
  await press('Log in');
  const [firstContact] = await screen.findAllByRole('radio');
  act(() => void fireEvent.press(firstContact));
  await press('Continue');
  await type(/access code/, passcode);
  await press('Continue');
  expect((await screen.findAllByText('Subaru Outback')).length).toBeGreaterThan(0);

  drawAnew();
  expect((await screen.findAllByText('Subaru Outback')).length).toBeGreaterThan(0);
  await press('Logout');
  await press('Log Out');
  await screen.findByLabelText(/^Username/);
  expect(screen.queryByText('Subaru Outback')).toBeNull();
  drawAnew();
  await screen.findByLabelText(/^Username/);
}, 60_000);
