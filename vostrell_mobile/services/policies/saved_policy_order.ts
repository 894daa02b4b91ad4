import { Model, list, local, number, object, required, text } from '../../../base/model';
import { preferences } from '../../../platform/storage/preferences';
import type { Agreement } from './agreement';

const key = 'policyCustomizedOrderList';

/** The place of one agreement in the customer's own order, counted from 1. */
export class PolicyPosition extends Model({ reference: text, order: number, tileType: local<string>() }) {}

/** The order that one customer chose. */
export class PolicyReorderUserPreference extends Model({
  userEcn: text,
  preferredList: required(list(object(() => PolicyPosition))),
}) {}

/** The orders of all customers who signed in on this device. A text that cannot be read holds none. */
async function storedOrders(): Promise<PolicyReorderUserPreference[]> {
  const stored = await preferences.read(key);
  try {
    return JSON.parse(stored || '[]').map((order: unknown) => PolicyReorderUserPreference.fromJson(order));
  } catch {
    return [];
  }
}
const write = (orders: readonly PolicyReorderUserPreference[]) =>
  preferences.write(key, orders.length > 0 ? JSON.stringify(orders.map(order => order.toJson())) : undefined);
const ordersWithout = async (ecn: string | undefined) =>
  (await storedOrders()).filter(({ userEcn }) => userEcn !== ecn);

export const ManagePolicyReorderStorage = {
  /** Empty when the customer never chose an order. */
  async getUserPreferredList(ecn: string | undefined): Promise<readonly PolicyPosition[]> {
    return (await storedOrders()).find(({ userEcn }) => userEcn === ecn)?.preferredList ?? [];
  },

  async savePreferredList(preference: PolicyReorderUserPreference): Promise<void> {
    await write([...(await ordersWithout(preference.userEcn)), preference]);
  },

  async remove(ecn: string | undefined): Promise<void> {
    await write(await ordersWithout(ecn));
  },
};

/** What the customer has not placed yet comes first, the rest as they placed it. */
export function reorderListAsPerUsersPreference(
  policies: readonly Agreement[],
  positions: readonly PolicyPosition[],
): readonly Agreement[] {
  const orders = new Map(positions.map(({ reference, order = 0 }) => [reference, order]));
  const orderOf = ({ reference }: Agreement) => orders.get(reference) ?? -1;
  return [...policies].sort((one, other) => orderOf(one) - orderOf(other));
}
