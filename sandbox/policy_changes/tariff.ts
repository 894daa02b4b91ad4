/*
 * Adds up a monthly worth for an auto policy from its coverages, vehicles, drivers and postal
 * codes. Coverage costs are for twelve months and so are divided by 12. Trailers add nothing.
 */
import type { AutoPolicy, Driver, Vehicle } from '../policy_details/auto_policy';
import { allCoverages } from '../policy_details/coverages';

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * Takes the fourth and fifth digits: 61604-2210 gives 4 * 0.15 = 0.6. A missing or unreadable code
 * counts as 0, which keeps NaN out of the sum.
 */
const ofPlace = (address?: { postalCode?: string }) => Number(address?.postalCode?.slice(3, 5) ?? 0) * 0.15 || 0;

const ofVehicle = ({ year, customizationAmount, additionalInterests, garageLocation }: Vehicle) =>
  (year - 2000) * 0.85 +
  (customizationAmount ?? 0) / 400 +
  (additionalInterests?.length ?? 0) * 1.5 +
  ofPlace(garageLocation);

const ofDriver = ({ person, eligibleDiscounts }: Driver) =>
  (person.maritalStatus === 'M' ? 18.4 : 24.9) -
  eligibleDiscounts.filter(({ selectedOptionValue }) => /^(y|true)/i.test(selectedOptionValue)).length * 3.2;

/** What the things on a policy are worth a month. */
export const tariff = (policy: AutoPolicy): number =>
  sum([
    ...allCoverages(policy).map(({ coverageCost }) => coverageCost[0].actualTermAmount.amount / 12),
    ...policy.vehicles.map(ofVehicle),
    ...policy.drivers.map(ofDriver),
    ofPlace(policy.address),
  ]);
