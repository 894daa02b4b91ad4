import type { Provided } from '../../base/bloc_react';
import { AppStarted, AuthBloc } from './auth_bloc';

function startedAuth() {
  const auth = new AuthBloc();
  auth.add(new AppStarted());
  return auth;
}

export const serviceHolders: Provided = [[AuthBloc, startedAuth]];
