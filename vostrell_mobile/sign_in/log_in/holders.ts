import type { Provided } from '../../../base/bloc_react';
import { LoginBloc } from './login_bloc';

export const logInHolders: Provided = [[LoginBloc, () => new LoginBloc()]];
