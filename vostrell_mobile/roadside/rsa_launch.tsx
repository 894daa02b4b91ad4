import { navigator, page } from '../../base/navigator';
import { Argument } from '../../base/routes';
import { ActionBarItem } from '../../vostrell_ui/frame/base_scroll_action_bar';

/** The shortcut to roadside assistance, above the policies and above the claims. */
export const RsaLaunch = () => (
  <ActionBarItem
    icon="roadside"
    label={'Roadside\nassistance'}
    onPressed={() => navigator.push(page('claims', new Argument('/rsaGettingStarted', 'Roadside Assistance')))}
  />
);
