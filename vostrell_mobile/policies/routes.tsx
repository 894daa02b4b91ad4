import type { Provided } from '../../base/bloc_react';
import type { RouteTables } from '../../base/navigator';
import { PoliciesBloc } from '../services/policies/policies_bloc';

export const policiesRoutes: RouteTables = { policies: {} };
export const policiesHolders: Provided = [[PoliciesBloc, () => new PoliciesBloc()]];
