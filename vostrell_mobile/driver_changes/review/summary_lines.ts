import type { EligibleDiscount } from '../../services/vehicles/eligible_discount';
import type { ChangedDriver, DriverChange } from '../driver_change';

export interface Line {
  text: string;
  isHighlighted: boolean;
}

const plain = (text = ''): Line => ({ text, isHighlighted: false });
const highlighted = (text: string): Line => ({ text, isHighlighted: true });
const marked = ({ name, action }: ChangedDriver) => highlighted(`${name} (${action})`);

/** The policy's drivers with the changed ones marked, then those who join, the latest first. */
export function driverLines({ policyDrivers, changedDrivers }: DriverChange): Line[] {
  const added = changedDrivers.filter(({ action }) => action === 'Added').reverse();
  const known = changedDrivers.filter(({ action }) => action !== 'Added');
  // A new driver who brought about the change of a known one stands right before that partner.
  const joinsPartner = changedDrivers[0]?.action === 'Added' && known.length > 0;
  const lines = policyDrivers.flatMap(({ driverId, driverDisplayName }) => {
    const changed = known.find(driver => driver.driverId === driverId);
    return changed ? [...(joinsPartner ? added : []), changed].map(marked) : [plain(driverDisplayName)];
  });
  return joinsPartner ? lines : [...lines, ...added.map(marked)];
}

const isSelected = ({ selectedOptionValue, eligibleDiscountId }: EligibleDiscount) =>
  selectedOptionValue === 'true' || eligibleDiscountId === 'GroupOccupation';

/** The discounts selected in this change; under their drivers' names where two drivers have some. */
export function discountLines({ changedDrivers }: DriverChange): Line[] {
  const drivers = changedDrivers
    .map(({ name, discounts = [] }) => ({ name, discounts: discounts.filter(isSelected) }))
    .filter(({ discounts }) => discounts.length > 0)
    .reverse();
  return drivers.flatMap(({ name, discounts }) => [
    ...(drivers.length > 1 ? [highlighted(name)] : []),
    ...discounts.map(discount => plain(discount.name)),
  ]);
}
