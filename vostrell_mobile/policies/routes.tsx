import type { Provided } from '../../base/bloc_react';
import type { RouteTables } from '../../base/navigator';
import { PoliciesBloc } from '../services/policies/policies_bloc';
import { AgentDetail } from './agents/agent_detail';
import { PolicyReorderableDisplay } from './reorder/policy_reorderable_display';

export const policiesRoutes: RouteTables = {
  policies: {
    '/agentDetail': agent => <AgentDetail agent={agent} />,
    '/reorderPolicyDisplayPage': () => <PolicyReorderableDisplay />,
  },
};
export const policiesHolders: Provided = [[PoliciesBloc, () => new PoliciesBloc()]];
