import { BlocProvider, type Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Agreement } from '../services/policies/agreement';
import type { Document } from '../services/policies/document';
import type { IdCard } from '../services/policies/id_card';
import { PoliciesBloc } from '../services/policies/policies_bloc';
import { AgentDetail } from './agents/agent_detail';
import { DocumentViewerPage } from './document_viewer_page';
import { IdCardsBloc, LoadIdCards } from './id_cards/id_cards_bloc';
import { ViewIDCards } from './id_cards/view_id_cards';
import { PolicyReorderableDisplay } from './reorder/policy_reorderable_display';

interface PoliciesRoutes {
  '/agentDetail': Route<'policies', Agreement>;
  '/viewIDCards': Route<'policies', readonly IdCard[] | undefined>;
  '/viewTemporaryIDCards': Route<'policies'>;
  '/documentViewer': Route<'policies', Document>;
  '/reorderPolicyDisplayPage': Route<'policies'>;
}
declare module '../../base/routes' {
  interface Routes extends PoliciesRoutes {}
}

export const policiesRoutes: RouteTables<PoliciesRoutes> = {
  policies: {
    '/agentDetail': agent => <AgentDetail agent={agent} />,
    '/viewIDCards': idCards => (
      <BlocProvider holders={[[IdCardsBloc, () => new IdCardsBloc().add(new LoadIdCards(idCards))]]}>
        <ViewIDCards />
      </BlocProvider>
    ),
    '/viewTemporaryIDCards': () => <ViewIDCards />,
    '/documentViewer': document => <DocumentViewerPage document={document} />,
    '/reorderPolicyDisplayPage': () => <PolicyReorderableDisplay />,
  },
};
export const policiesHolders: Provided = [
  [PoliciesBloc, () => new PoliciesBloc()],
  [IdCardsBloc, () => new IdCardsBloc()],
];
