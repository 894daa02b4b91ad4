/*
 * Declares the customers for repairs, one to a state, and which services the claims on each policy
 * offer. A five-digit number ties it together: it begins the customer's policy numbers and sits
 * inside the ecn, so 81301 belongs to ecn 48130100 and to policies AU-8130101 to AU-8130105. Both
 * the policies of a customer and the owner of a policy are found through this prefix, and a policy
 * number that no customer here owns makes ownerOf throw.
 */
import type { Services } from '../auto_claim/samples';
import { neighbor } from '../claims/samples';
import { type Car, auto, policyList } from '../data/policies';
import type { Shown } from '../data/sample';
import type { Customer } from '../state/records';

/**
 * The search for shops compares this with the city of the request and then answers an empty list.
 */
export const townWithoutShops = 'Emporium';
/** The search for shops answers 500 here. */
export const failingTown = 'Centralia';

const shops = ['bastrynAuto', 'driveIn'];
/**
 * The four types that a booking can be checked for.
 */
const everything = ['secondaryTow', 'rentalCar', ...shops];
/**
 * Amounts are text. AU-8130103 names only a daily limit, and AU-8130105 offers a rental without
 * limits.
 */
const bothLimits = { daily: '30', incident: '900' };

/** By policy number. */
export const repairServicesFor: Record<string, Services> = {
  'AU-8130101': { offerings: [...shops, 'secondaryTow'] },
  'AU-8130102': { offerings: everything, rental: bothLimits },
  'AU-8130103': { offerings: ['rentalCar'], rental: { daily: '45' } },
  'AU-8130104': { offerings: ['secondaryTow'] },
  'AU-8130105': { offerings: everything },
  'AU-8130201': { offerings: shops },
  'AU-8130301': { offerings: shops },
  'AU-8130401': { offerings: shops },
  'AU-8130501': { offerings: ['bastrynAuto', 'rentalCar'], rental: bothLimits },
};

/**
 * Given out by position among a customer's policies, so there must be at least as many cars as one
 * customer has policies. Penny Marsh uses all five; the others, with one policy each, get the
 * Civic.
 */
const cars: Car[] = [
  { year: 2021, make: 'Honda', model: 'Civic', vin: '2HGFC2F69MH513208' },
  { year: 2020, make: 'Ford', model: 'Escape', vin: '1FMCU9G62LUB40719' },
  { year: 2017, make: 'Toyota', model: 'Camry', vin: '4T1BF1FK6HU382054' },
  { year: 2016, make: 'Jeep', model: 'Compass', vin: '1C4NJDEB5GD671930' },
  { year: 2023, make: 'Hyundai', model: 'Tucson', vin: '5NMJFCAE4PH207461' },
];

type Home = [houseNumber: string, street: string, city: string, state: string, zipCode: string];

/** Holds the policies whose numbers begin with the customer's. */
function driver(number: string, name: string, home: Home, shows: string): Shown {
  // Expects two words; a third would be dropped.
  const [firstName, lastName] = name.split(' ');
  const [houseNumber, street, city, state, zipCode] = home;
  const address: Customer['address'] = { houseNumber, street, city, state, zipCode };
  // No customer's number may begin another's, or both would hold the same policies. The order is
  // that of the table above, which decides who gets which car.
  const held = Object.keys(repairServicesFor).filter(policy => policy.startsWith(`AU-${number}`));
  return {
    ...neighbor(`4${number}00`, firstName, lastName, houseNumber),
    address,
    shows,
    // Runs when the holder is known, while the numbers held are settled beforehand.
    policies: holder => policyList(held.map((policy, index) => auto(holder, policy, [cars[index]]))),
  };
}

export const repairSamples: Shown[] = [
  driver(
    '81301',
    'Penny Marsh',
    ['300', 'Locust Street', 'Harrisburg', 'PA', '17101'],
    'five auto policies, whose claims offer shops with a tow, everything, a rental car, a tow, and a rental car that is not covered',
  ),
  driver('81302', 'Nyla York', ['28', 'Orchard Road', 'Albany', 'NY', '12207'], 'repairs in New York'),
  driver('81303', 'Cal Rivera', ['915', 'Sutter Way', 'Sacramento', 'CA', '95814'], 'repairs in California'),
  driver('81304', 'Minna Berg', ['75', 'Wabasha Street', 'Saint Paul', 'MN', '55102'], 'repairs in Minnesota'),
  driver('81305', 'Rhoda Lane', ['25', 'Dorrance Street', 'Providence', 'RI', '02903'], 'repairs in Rhode Island'),
];

/** Whom to sign in as to file a claim on this policy. */
export const ownerOf = (policyNumber: string) =>
  repairSamples.find(({ ecn }) => policyNumber.startsWith(`AU-${ecn.slice(1, -2)}`))!.userName;
