import type { Provided } from '../../base/bloc_react';
import type { RouteTables } from '../../base/navigator';
import { GenerateDevicePrint, LoginBloc } from './login_bloc';

export const signInRoutes: RouteTables = { authentication: {} };

export const signInHolders: Provided = [[LoginBloc, newLoginBloc]];

function newLoginBloc() {
  const login = new LoginBloc();
  login.add(new GenerateDevicePrint());
  return login;
}
