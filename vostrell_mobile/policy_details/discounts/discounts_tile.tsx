import { navigator, page } from '../../../base/navigator';
import { Argument } from '../../../base/routes';
import type { Discount } from '../../services/policy_details/auto_policy_details';
import { LinkRow } from '../tile_elements';

export const DiscountsTile = ({ discounts }: { discounts: readonly Discount[] }) =>
  discounts.map(({ description: name = '' }, index) => (
    <LinkRow
      key={index}
      title={name}
      onPressed={() => navigator.push(page('policies', new Argument('/discountDetails', name, { name })))}
    />
  ));
