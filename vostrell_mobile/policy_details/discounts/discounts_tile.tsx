/*
 * Turns each discount into a row that opens its details by name; rows are keyed by position, so
 * equal names cannot clash.
 */
import type { Discount } from '../../services/policy_details/auto_policy_details';
import { policyDetailsPages } from '../pages';
import { LinkRow } from '../tile_elements';

export const DiscountsTile = ({ discounts }: { discounts: readonly Discount[] }) =>
  discounts.map(({ description: name = '' }, index) => (
    <LinkRow key={index} title={name} onPressed={() => policyDetailsPages.open('/discountDetails', { name })} />
  ));
