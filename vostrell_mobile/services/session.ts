import { appHolders } from '../../base/bloc_react';
import { navigator, page } from '../../base/navigator';
import { Argument, type RouteName } from '../../base/routes';
import { tokenStore } from './client/token_store';

/** Opens the signed-out home, which begins with the sign-in page, and removes all other pages. */
export const goToSignIn = () => navigator.restart(page('authentication', new Argument('/homepage', 'Login')));

export const signedInHome = () => page('misc', new Argument('/baseScrollCollection', 'Base Scroll Collection'));

export const goToSignedInHome = () => navigator.restart(signedInHome());

/** Closes the pages above the one of this name, the signed-in home unless said otherwise. */
export const goBackTo = (routeName: RouteName = '/baseScrollCollection') => navigator.backTo(signedInHome(), routeName);

/**
 * Signed out means signed out: the customer's pages close, every holder is reset and the tokens are deleted. What the
 * device keeps for the next visit outlasts this on purpose, such as saved ID cards, the remembered name and biometric
 * sign-in.
 */
export async function endSession(): Promise<void> {
  goToSignIn();
  await forgetCustomer();
}

export async function forgetCustomer(): Promise<void> {
  appHolders.logout();
  await tokenStore.clear();
}
