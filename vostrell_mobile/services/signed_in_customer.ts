import { appHolders, useBloc, useBlocState } from '../../base/bloc_react';
import { AuthBloc, type AuthState } from './auth_bloc';

const customerOf = ({ identity }: AuthState) => ({
  /** The customer number. */
  ecn: identity?.user?.ecn,
  idToken: identity?.tokens?.idToken,
  user: identity?.user,
});

/** Who is signed in at this moment; all of it is absent when nobody is. For holders, presses and effects. */
export const signedInCustomer = () => customerOf(appHolders.find(AuthBloc).state);

/** The same while drawing. */
export const useSignedInCustomer = () => useBlocState(useBloc(AuthBloc), customerOf);
