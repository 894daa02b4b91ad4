/** @jest-environment node */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { appHolders } from '../base/bloc_react';
import { navigator } from '../base/navigator';
import { passcode } from '../sandbox/state/passcodes';
import { App } from './app';
import { AuthBloc } from './services/auth_bloc';
import { tokenStore } from './services/client/token_store';
import { Tokens } from './services/identity/tokens';
import { press, see, signInAs, type } from './testing/open_page';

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

test('who leaves the app with Back is signed out first', async () => {
  const customersLeftBehind: unknown[] = [];
  jest
    .spyOn(BackHandler, 'exitApp')
    .mockImplementation(() => customersLeftBehind.push(appHolders.find(AuthBloc).state.identity));
  await signInAs('margaretallen');
  render(<App />);
  await screen.findAllByText('Subaru Outback');

  void navigator.back();
  await press('YES');
  await screen.findByLabelText(/^Username/);
  await waitFor(() => expect(customersLeftBehind).toEqual([undefined]));
}, 60_000);

test('who is signed in no longer, as far as the service knows, is told to log in again', async () => {
  await signInAs('margaretallen');
  await tokenStore.replace(new Tokens({ accessToken: 'run out' }));
  render(<App />);
  await see('Your session has ended. Please log in again.');
  await press('OK');
  await screen.findByLabelText(/^Username/);
}, 60_000);
