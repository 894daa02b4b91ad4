/*
 * Holds the catalogue of coverages with their prices, and works out what a policy has of each. A
 * policy stores only choices that differ from the usual ones; chosen fills in the rest, coverage
 * dresses one offer up for the answer, and coveragesOf groups them by vehicle, policy and feature.
 * The tariff and the answer to a coverage change read the same coverages as one flat list, so
 * prices and answers cannot drift apart.
 */
import { money } from '../policy_changes/money';
import type { AutoPolicy, Vehicle } from './auto_policy';

/**
 * The value of an option is what a policy stores as its choice and what a client sends back. The
 * description is shown to the customer, and the last number is the price in dollars a month.
 */
interface Offer {
  code: string;
  name: string;
  type: 'Deductible' | 'Limits' | 'Option';
  /** The first is the usual one. */
  options: [value: string, description: string, monthly: number][];
  /** Only an agent can add it. */
  unavailable?: boolean;
}

const comprehensive: Offer = {
  code: 'COMP',
  name: 'Comprehensive',
  type: 'Deductible',
  options: [
    ['250', '$250 deductible', 11.4],
    ['500', '$500 deductible', 9.1],
    ['1000', '$1,000 deductible', 6.85],
  ],
};
/**
 * The usual deductible of 500 stands first, out of numeric order; the answer sorts the options
 * again. The value 2500 is the one that failing names.
 */
const collision: Offer = {
  code: 'COLL',
  name: 'Collision',
  type: 'Deductible',
  options: [
    ['500', '$500 deductible', 32.6],
    ['250', '$250 deductible', 39.85],
    ['1000', '$1,000 deductible', 26.35],
    ['2500', '$2,500 deductible', 18.2],
  ],
};
/**
 * The descriptions need their slash: coveragesOf splits them there into the limits per person and
 * per occurrence.
 */
const bodilyInjury: Offer = {
  code: 'BI',
  name: 'Bodily Injury Liability',
  type: 'Limits',
  options: [
    ['100/300', '$100,000/$300,000', 28.75],
    ['250/500', '$250,000/$500,000', 36.2],
  ],
};
const propertyDamage: Offer = {
  code: 'PD',
  name: 'Property Damage Liability',
  type: 'Limits',
  options: [
    ['100', '$100,000', 14.3],
    ['250', '$250,000', 16.05],
  ],
};

/**
 * A yes-or-no coverage. Not selected stands first, so a policy without a choice doesn't have it
 * and pays nothing for it.
 */
const optional = (code: string, name: string, monthly: number): Offer => ({
  code,
  name,
  type: 'Option',
  options: [
    ['false', 'Not selected', 0],
    ['true', 'Selected', monthly],
  ],
});

/**
 * Offered once for each vehicle, with a choice of its own under the key of that vehicle.
 */
const ofVehicle: Offer[] = [
  comprehensive,
  collision,
  optional('RENTRE', 'Rental Reimbursement', 3.5),
  { ...optional('GAPCOLL', 'Loan/Lease Gap', 4.15), unavailable: true },
];
const ofPolicy: Offer[] = [
  bodilyInjury,
  propertyDamage,
  {
    code: 'RSA',
    name: 'Roadside Assistance',
    type: 'Option',
    options: [
      ['0', 'Basic', 1.85],
      ['1', 'Plus', 3.6],
      ['none', 'Not selected', 0],
    ],
  },
];
const features = [optional('AF', 'Accident Forgiveness', 5.25), optional('VD', 'Ebbwell Deductible', 0)];

/** The one option that cannot be rated. */
export const failing = { coverageId: 'COLL', value: '2500' };

/**
 * COLL with vehicle 1 gives COLL_1; RSA with null or no vehicle stays RSA. Reading and storing a
 * choice both go through here, so the keys match whether the id is a number or a string.
 */
export const choiceKey = (code: string, vehicleId?: number | string) => (vehicleId ? `${code}_${vehicleId}` : code);

function chosen({ choices }: AutoPolicy, { code, options }: Offer, vehicle?: Vehicle) {
  const wanted = choices[choiceKey(code, vehicle?.vehicleId)];
  // Without a choice, or with a value the offer doesn't have, the first option holds.
  const [value, description, monthly] = options.find(([value]) => value === wanted) ?? options[0];
  return { value, description, monthly };
}

function coverage(policy: AutoPolicy, offer: Offer, vehicle?: Vehicle) {
  const { code, name, type, unavailable } = offer;
  const { value, description, monthly } = chosen(policy, offer, vehicle);
  // The priority is the place in the offer, taken before sorting, so 0 still marks the usual
  // option. Collision comes out as 250, 500, 1000, 2500 with the priorities 1, 0, 2, 3. Sorting
  // works on the mapped copy and leaves the order of the offer alone, on which the default
  // depends.
  const options = offer.options
    .map(([value, description], priority) => ({ value, description, priority }))
    .sort((a, b) => a.value.localeCompare(b.value, 'en', { numeric: true }));
  // The cost is for twelve months, the displayed amount for one: the usual collision coverage
  // shows 32.60 and costs 391.20. The tariff divides by 12 again.
  return {
    coverageId: code,
    coverableId: vehicle ? String(vehicle.vehicleId) : null,
    coverageLevel: vehicle ? 'Vehicle' : 'Policy',
    name,
    description: name,
    category: type,
    available: !unavailable,
    editable: !unavailable,
    mandatory: type === 'Limits',
    coverageDetail: description,
    monthlyCoverageAmount: money(monthly).displayAmount,
    coverageCost: [{ actualTermAmount: { amount: money(monthly * 12).amount, currency: 'usd' } }],
    selectedValue: [{ code: `${code}_${type}`, value, description }],
    terms: [{ code: `${code}_${type}`, description: type, type, editable: true, spreadable: false, options }],
  };
}

/** The coverages as the details of a policy group them. */
export function coveragesOf(policy: AutoPolicy) {
  // $100,000/$300,000 becomes $100,000 per person and $300,000 per occurrence, the same for each
  // vehicle.
  const [perPerson, perOccurrence] = chosen(policy, bodilyInjury).description.split('/');
  return {
    coverageDetails: policy.vehicles.map(vehicle => ({
      displayVehicleName: vehicle.displayName,
      comprehensiveDeductible: chosen(policy, comprehensive, vehicle).description,
      collisionDeductible: chosen(policy, collision, vehicle).description,
      bodilyInjuryLiabilityPerPerson: `${perPerson} per person`,
      bodilyInjuryLiabilityPerOccurrence: `${perOccurrence} per occurrence`,
      propertyDamageLiabilityPerOccurrence: `${chosen(policy, propertyDamage).description} per occurrence`,
      vehicleCoverages: ofVehicle.map(offer => coverage(policy, offer, vehicle)),
    })),
    driverCoverageDetails: [],
    policyCoverages: ofPolicy.map(offer => coverage(policy, offer)),
    featureCoverages: features.map(offer => coverage(policy, offer)),
  };
}

/**
 * Two vehicles give 2 * 4 + 3 + 2 = 13 coverages. Unavailable ones are among them, at the price of
 * their chosen option.
 */
export function allCoverages(policy: AutoPolicy) {
  const { coverageDetails, policyCoverages, featureCoverages } = coveragesOf(policy);
  return [...coverageDetails.flatMap(one => one.vehicleCoverages), ...policyCoverages, ...featureCoverages];
}
