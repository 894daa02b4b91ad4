import type { RepairShop } from '../models/repair_shop';

/** A shop without a distance counts as near, one with an unreadable distance as far. */
function miles({ proximateDistance = '0' }: RepairShop): number {
  const distance = parseFloat(proximateDistance.replaceAll(',', ''));
  return Number.isNaN(distance) ? Number.MAX_VALUE : distance;
}

const name = ({ shopName = '' }: RepairShop) => shopName.toLowerCase();

const comparisons = {
  Distance: (a: RepairShop, b: RepairShop) => miles(a) - miles(b),
  'Name A-Z': (a: RepairShop, b: RepairShop) => Number(name(a) > name(b)) - Number(name(a) < name(b)),
};
export type ShopOrder = keyof typeof comparisons;
export const shopOrders = Object.keys(comparisons) as ShopOrder[];

/** Drive-ins that were set up for a catastrophe come first. */
export function sortRepairShops(shops: readonly RepairShop[], order: ShopOrder): RepairShop[] {
  const rank = (shop: RepairShop) => (shop.catastropheDriveIn ? 0 : 1);
  return [...shops].sort((a, b) => rank(a) - rank(b) || comparisons[order](a, b));
}
