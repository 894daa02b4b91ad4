import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { appHolders } from '../../base/bloc_react';
import { AppNavigator, type Page, navigator, routeWith } from '../../base/navigator';
import { OverlayHost, closeOverlays } from '../../base/overlay';
import { featureRouter, loadLaterFeatures } from '../feature_router';
import '../later_features'; // a test may look its holders up while it is being read
import { provideFirstHolders } from '../first_holders';
import { AuthBloc, UserLoggedIn } from '../services/auth_bloc';
import { forgetCustomer, signedInHome } from '../services/session';
import { signIn } from '../services/test_sandbox';

routeWith(featureRouter);
provideFirstHolders();

jest.setTimeout(60_000);
beforeAll(loadLaterFeatures);
/** Answers come when they like to, as on a phone. */
beforeEach(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));
afterEach(async () => {
  closeOverlays();
  await forgetCustomer();
});

/** Signs a sample customer in, for a test of holders that needs no page. */
export async function signInAs(userName?: string) {
  const { identity } = await signIn(userName);
  const auth = appHolders.find(AuthBloc).add(new UserLoggedIn(identity));
  await waitFor(() => expect(auth.state.identity).toBeDefined());
}

/**
 * Opens a page for a signed-in sample customer, with the app's routes and holders, against the local service. Beneath
 * it lies an empty home, which loads nothing. The file needs Jest's environment "node".
 */
export async function openPage(page: Page, { userName }: { userName?: string } = {}) {
  await signInAs(userName);
  render(
    <OverlayHost>
      <AppNavigator
        first={{ ...signedInHome(), build: () => <View /> }}
        frame={({ children }) => children}
        observers={[]}
      />
    </OverlayHost>,
  );
  await act(async () => void navigator.push(page));
}

const patience = { timeout: 10_000 };

/** Waits for the text to show. */
export const see = (text: string | RegExp) => screen.findByText(text, {}, patience);

/** Presses the element as soon as it is there. */
export async function press(name: string | RegExp, role: Parameters<typeof screen.findByRole>[0] = 'button') {
  const element = await screen.findByRole(role, { name }, patience);
  await act(async () => void fireEvent.press(element));
}

/** The same for a control that is dragged, the way a switch device confirms it. */
export async function confirm(name: string) {
  const control = await screen.findByRole('button', { name: new RegExp(`${name}$`), disabled: false }, patience);
  await act(async () => void fireEvent(control, 'accessibilityAction'));
}

/** The same for typing over what stands in a field. */
export async function type(label: string | RegExp, text: string) {
  const field = await screen.findByLabelText(label, {}, patience);
  await act(async () => void fireEvent.changeText(field, text));
}
