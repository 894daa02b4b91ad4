import type { Provided } from '../../base/bloc_react';
import { PolicyDetailsBloc } from '../services/policy_details/policy_details_bloc';

export const policyDetailsHolders: Provided = [[PolicyDetailsBloc, () => new PolicyDetailsBloc()]];
