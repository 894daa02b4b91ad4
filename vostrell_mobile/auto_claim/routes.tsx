import type { Provided } from '../../base/bloc_react';
import { AutoClaimBloc } from './auto_claim_bloc';

export const autoClaimHolders: Provided = [[AutoClaimBloc, () => new AutoClaimBloc()]];
