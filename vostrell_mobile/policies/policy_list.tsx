import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { RefreshButton, useRefreshControl } from '../../vostrell_ui/frame/refresh';
import type { PoliciesState } from '../services/policies/policies_bloc';
import type { PoliciesResponse } from '../services/policies/policies_response';
import { ActionBar } from './action_bar';
import { AgentTile } from './agents/agent_tile';
import { isChangeable, withoutTrailers } from './changeable_policies';
import { type Entry, entriesOf, canBeReordered, inGroups, isPetGroup } from './policy_groups';
import { PolicyHelper } from './policy_helper';
import { ReorderButtonTile } from './reorder/reorder_button_tile';
import type { ReorderPoliciesButtonConfigData } from './reorder/reorder_config';
import { PetPoliciesList } from './tiles/pet_policies_list';
import { PolicyTile } from './tiles/policy_tile';

interface PolicyListProps {
  data: PoliciesResponse;
  displayList: PoliciesState['displayList'];
  hasCustomOrder: PoliciesState['hasCustomOrder'];
  reorderConfig?: ReorderPoliciesButtonConfigData;
  footer: ReactElement;
  onRefresh(): void;
}

/** The tiles in the customer's own order, else in groups. Only those near the screen are drawn. */
export function PolicyList({
  data,
  displayList = [],
  hasCustomOrder,
  reorderConfig,
  footer,
  onRefresh,
}: PolicyListProps) {
  const refreshControl = useRefreshControl({ onRefresh });
  const canReorder = reorderConfig?.isEnabled === true && canBeReordered(displayList);
  return (
    <FlatList
      data={entriesOf(canReorder && hasCustomOrder ? displayList : inGroups(data))}
      keyExtractor={keyOf}
      renderItem={renderTile}
      initialNumToRender={4}
      refreshControl={refreshControl}
      ListHeaderComponent={
        <>
          <RefreshButton onRefresh={onRefresh} />
          {!data.isRetirementPlanOnly && (
            <ActionBar
              idCards={data.idCards}
              agreements={data.agreements?.filter(isChangeable).map(withoutTrailers) ?? []}
            />
          )}
          {canReorder && <ReorderButtonTile config={reorderConfig} />}
        </>
      }
      ListFooterComponent={footer}
    />
  );
}

/** Two policies can have the same number, in two systems. */
const keyOf = (entry: Entry, index: number) => (isPetGroup(entry) ? 'pets' : `${entry.reference} ${index}`);

function renderTile({ item }: { item: Entry }) {
  if (isPetGroup(item)) return <PetPoliciesList pets={item} />;
  return PolicyHelper.isAgentTileType(item) ? <AgentTile agent={item} /> : <PolicyTile agreement={item} />;
}
