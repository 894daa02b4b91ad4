import { BlocProvider, type Provided } from '../../base/bloc_react';
import { loadedLater } from '../../base/loaded_later';
import type { RouteTables } from '../../base/navigator';
import type { Agreement } from '../services/policies/agreement';
import type { Document } from '../services/policies/document';
import type { IdCard } from '../services/policies/id_card';
import { PoliciesBloc } from '../services/policies/policies_bloc';
import { AgentDetail } from './agents/agent_detail';
import { DocumentViewerPage } from './documents/document_viewer_page';
import { IdCardsBloc, LoadIdCards } from './id_cards/id_cards_bloc';
import { ViewIDCards } from './id_cards/view_id_cards';

const PolicyReorderableDisplay = loadedLater(
  async () => (await import('./reorder/policy_reorderable_display')).PolicyReorderableDisplay,
);

export const policiesRoutes: RouteTables = {
  policies: {
    '/agentDetail': (agent: Agreement) => <AgentDetail agent={agent} />,
    '/viewIDCards': (idCards?: readonly IdCard[]) => (
      <BlocProvider holders={[[IdCardsBloc, () => new IdCardsBloc().add(new LoadIdCards(idCards))]]}>
        <ViewIDCards />
      </BlocProvider>
    ),
    '/viewTemporaryIDCards': () => <ViewIDCards />,
    '/documentViewer': (document: Document) => <DocumentViewerPage document={document} />,
    '/reorderPolicyDisplayPage': () => <PolicyReorderableDisplay />,
  },
};
export const policiesHolders: Provided = [
  [PoliciesBloc, () => new PoliciesBloc()],
  [IdCardsBloc, () => new IdCardsBloc()],
];
