import { ActionBarItem, BaseScrollActionBar } from '../../vostrell_ui/frame/base_scroll_action_bar';
import { RsaLaunch } from '../roadside/entry/rsa_launch';
import type { Agreement } from '../services/policies/agreement';
import type { IdCard } from '../services/policies/id_card';
import { vehicleChangesPages } from '../vehicle_changes/pages';
import { openPolicyPage } from './open_policy_page';
import { openQuickQuote } from './open_quick_quote';
import { policiesPages } from './pages';

interface ActionBarProps {
  idCards?: readonly IdCard[];
  /** The policies whose vehicles can be changed. */
  agreements: readonly Agreement[];
}

/** What customers do most often, above their policies. */
export function ActionBar({ idCards, agreements }: ActionBarProps) {
  const vehicles = { agreements, isFromPolicyScroll: true } as const;
  return (
    <BaseScrollActionBar>
      {agreements.length > 0 && (
        <ActionBarItem
          icon="manageVehicles"
          label={'Manage\nvehicles'}
          onPressed={() => openPolicyPage(vehicleChangesPages.pageOf('/manageVehicles', vehicles))}
        />
      )}
      <RsaLaunch collection="Policy" />
      {agreements.length > 0 && (
        <ActionBarItem icon="quote" label={'Quick\nquote'} onPressed={() => openQuickQuote(vehicles)} />
      )}
      <ActionBarItem
        icon="idCard"
        label={'ID\ncards'}
        onPressed={() => openPolicyPage(policiesPages.pageOf('/viewIDCards', idCards))}
      />
    </BaseScrollActionBar>
  );
}
