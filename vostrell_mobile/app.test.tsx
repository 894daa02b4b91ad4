/** @jest-environment node */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { appHolders } from '../base/bloc_react';
import { navigator } from '../base/navigator';
import { biometrics } from '../platform/phone/biometrics';
import { passcode } from '../sandbox/state/passcodes';
import { App } from './app';
import { AppSettingsProvider } from './services/app_settings';
import { AuthBloc } from './services/auth_bloc';
import { tokenStore } from './services/client/token_store';
import { Tokens } from './services/identity/tokens';
import { settings } from './settings';
import { press, see, signInAs, type } from './testing/open_page';

jest.spyOn(console, 'log').mockImplementation();

/** As Android does with a running app when the customer changes the letter size. */
const drawAnew = () => {
  screen.unmount();
  render(<App />);
};

async function logIn() {
  await type(/^Username/, 'margaretallen');
  await type(/^Password/, 'Prairie7!');
  await press('Log in');
  const [firstContact] = await screen.findAllByRole('radio');
  act(() => void fireEvent.press(firstContact));
  await press('Continue');
  await type(/access code/, passcode);
}

test('on a phone, too, a customer gets from the first start to the policies and out again', async () => {
  render(<App />);
  await press(/^(Agree|Continue)$/);
  await press('Skip');
  await logIn();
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

describe('while biometric sign-in is being offered', () => {
  const offered = 'Use Face ID next time you log in?';
  beforeEach(async () => {
    jest.spyOn(biometrics, 'kinds').mockResolvedValue(['face']);
    await AppSettingsProvider.saveValue('onboarding_skipped', 'true');
    render(<App />);
    await logIn();
  });

  test('leaving the app ends the session', async () => {
    const leave = jest.spyOn(BackHandler, 'exitApp').mockReturnValue(undefined);
    await press('Continue');
    await see(offered);
    await navigator.back();
    await screen.findByLabelText(/^Username/);
    expect(tokenStore.tokens).toBeUndefined();
    expect(leave).toHaveBeenCalled();
  });

  test('the time-out runs', async () => {
    const time = jest.replaceProperty(settings, 'inactivitySeconds', 2 as never);
    await press('Continue');
    await see(offered);
    await see('You have been logged out due to inactivity.');
    time.restore();
  });

  test('who declines it gets to the policies', async () => {
    await press('Continue');
    await press('Not right now');
    expect((await screen.findAllByText('Subaru Outback')).length).toBeGreaterThan(0);
  });
});

test('who is signed in no longer, as far as the service knows, is told to log in again', async () => {
  await signInAs('margaretallen');
  await tokenStore.replace(new Tokens({ accessToken: 'run out' }));
  render(<App />);
  await see('Your session has ended. Please log in again.');
  await press('OK');
  await screen.findByLabelText(/^Username/);
}, 60_000);
