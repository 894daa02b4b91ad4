/*
 * Pairs AuthBloc with a function that makes a new one.
 */
import type { Provided } from '../../base/bloc_react';
import { AuthBloc } from './auth_bloc';

export const serviceHolders: Provided = [[AuthBloc, () => new AuthBloc()]];
