import { BlocProvider, type Provided } from '../../base/bloc_react';
import { loadedLater } from '../../base/loaded_later';
import type { RouteTables } from '../../base/navigator';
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
