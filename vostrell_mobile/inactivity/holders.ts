import type { Provided } from '../../base/bloc_react';
import { InactivityBloc } from './inactivity_bloc';

export const inactivityHolders: Provided = [[InactivityBloc, () => new InactivityBloc()]];
