import { Argument, navigator, page } from '../../base/navigator';
import { ActionBarItem, BaseScrollActionBar } from '../../vostrell_ui/frame/base_scroll_action_bar';
import { AppRating } from '../common/rating/app_rating';
import { Util } from '../common/util';
import type { Agreement } from '../services/policies/agreement';
import type { IdCard } from '../services/policies/id_card';

interface ActionBarProps {
  idCards?: readonly IdCard[];
  /** The policies whose vehicles can be changed. */
  agreements: readonly Agreement[];
}

/** What customers do most often, above their policies. */
export function ActionBar({ idCards, agreements }: ActionBarProps) {
  const vehicles = { agreements, fromActionBar: true };
  const open = (argument: Argument, feature = 'policies') => navigator.push(page(feature, argument));
  return (
    <BaseScrollActionBar>
      {agreements.length > 0 && (
        <ActionBarItem
          icon="manageVehicles"
          label={'Manage\nvehicles'}
          onPressed={async () => {
            await open(new Argument('/manageVehicles', 'manage_vehicles', vehicles));
            await AppRating.show();
          }}
        />
      )}
      <ActionBarItem
        icon="roadside"
        label={'Roadside\nassistance'}
        onPressed={() => open(new Argument('/rsaGettingStarted', 'Roadside Assistance'), 'claims')}
      />
      {agreements.length > 0 && (
        <ActionBarItem
          icon="quote"
          label={'Quick\nquote'}
          onPressed={() => {
            Util.fireAnalyticsEvent('quickQuoteButtonClicked', { parameters: { page: 'Quick Quote Vehicle' } });
            void open(new Argument('/quickQuoteVehicle', 'Quick Quote Vehicle', vehicles));
          }}
        />
      )}
      <ActionBarItem
        icon="idCard"
        label={'ID\ncards'}
        onPressed={async () => {
          await open(new Argument('/viewIDCards', 'View Id Cards', idCards));
          await AppRating.show();
        }}
      />
    </BaseScrollActionBar>
  );
}
