import { Refusal } from '../calls/service';
import { dayOf, iso } from '../data/days';
import { auto, type Car, displayAddress, type Holder, vehicle } from '../data/policies';
import type { Customer, Policy } from '../state/records';

type Json = Record<string, any>;

/** Drivers and vehicles stand as the calls answer them. */
export interface Driver extends Json {
  driverId: number;
  driverDisplayName: string;
  person: Json;
  eligibleDiscounts: Json[];
}
export interface Vehicle extends Json {
  vehicleId: number;
  displayName: string;
  year: number;
}

/** What is rated on an auto policy. A change works on a copy of it. */
export interface AutoPolicy {
  address: Json;
  drivers: Driver[];
  vehicles: Vehicle[];
  trailers: Vehicle[];
  /** Who drives which vehicle, as it was sent last. */
  assignments: Json[];
  /** The chosen option of each coverage that hasn't its usual one, by code ("RSA") or code and vehicle ("COLL_1"). */
  choices: Record<string, string>;
  discounts: string[];
  /** "prod" and "beta" have the app choose effective dates around today. */
  activeEnvironment: string;
  /** The monthly premium; a change moves it by what the change is worth. */
  monthly: number;
  /** Why no change can be opened. */
  refusal?: string;
  /** The details of this policy fail. */
  fails?: boolean;
}

/** A driver as the samples describe one; anything else stands in the answer as it is given. */
export interface SampleDriver extends Json {
  firstName?: string;
  lastName?: string;
  relation?: string;
  maritalStatus?: string;
  gender?: string;
  /** MM/DD/YYYY. */
  dateOfBirth?: string;
}

interface SamplePolicy extends Partial<Omit<AutoPolicy, 'drivers' | 'vehicles' | 'trailers' | 'address'>> {
  /** Trailers among them; anything beyond a `Car` stands in the answer as it is given. */
  cars: (Car & Json)[];
  /** The holder alone unless given; the first is the primary named insured. */
  drivers?: SampleDriver[];
  /** Where the holder lives, unless given. */
  address?: Holder['address'];
  canChange?: boolean;
}

function driver(holder: Holder, sample: SampleDriver, driverId: number): Driver {
  const {
    firstName = holder.firstName,
    lastName = holder.lastName,
    relation = 'Primary Named Insured',
    maritalStatus = 'Single',
    gender = 'F',
    dateOfBirth = '05/06/1983',
    ...more
  } = sample;
  const name = `${firstName} ${lastName}`;
  const born = dayOf(dateOfBirth);
  const age = Math.floor((Date.now() - born.getTime()) / (365.25 * 86_400_000));
  return {
    driverId,
    driverDisplayName: name,
    driverFullName: name,
    driverType: 'Driver',
    displayRelationToPNI: relation,
    displayMaritalStatus: maritalStatus,
    dateOfBirth,
    person: { firstName, lastName, gender, maritalStatus: maritalStatus[0], dateOfBirth: iso(born), age },
    ageFirstLicensed: 16,
    licenseNumber: `D4417${9300 + driverId}`,
    licenseState: holder.address.state,
    licenseStatus: 'Valid',
    isInternationalLicense: false,
    isNewlyAddedDriver: false,
    isFinancialFilingRequired: false,
    isDomesticHelp: false,
    eligibleDiscounts: [],
    ...more,
  };
}

function rated(holder: Holder, units: Vehicle[], drivers: SampleDriver[] = [{}]): AutoPolicy {
  const isTrailer = ({ vehicleType }: Vehicle) => vehicleType === 'Trailer_Ext';
  return {
    address: displayAddress(holder),
    drivers: drivers.map((sample, index) => driver(holder, sample, index + 1)),
    vehicles: units.filter(unit => !isTrailer(unit)),
    trailers: units.filter(isTrailer),
    assignments: [],
    choices: {},
    discounts: ['Accident Free', 'Paperless Policy'],
    activeEnvironment: 'prod',
    monthly: 142.5,
  };
}

/** An auto policy with its details, which the customer may change unless said otherwise. */
export function autoPolicy(customer: Holder, number: string, sample: SamplePolicy): Policy {
  const { cars, drivers, address = customer.address, canChange = true, ...more } = sample;
  const holder = { ...customer, address };
  const units = cars.map(({ year, make, model, vin, type, miles, ...more }, index) => ({
    ...vehicle(holder, { year, make, model, vin, type, miles }, index),
    ...more,
  }));
  const details = structuredClone({ ...rated(holder, units, drivers), ...more });
  return { ...auto(holder, number, [], canChange), vehicleList: units, details };
}

/** A policy that was declared without details has its holder as the one driver. */
export function detailsOf(customer: Customer, policy: Policy): AutoPolicy {
  const { maritalStatus, dateOfBirth, gender } = customer;
  const holder = { maritalStatus, dateOfBirth, gender: gender?.[0] };
  policy.details ??= rated(customer, (policy.vehicleList ?? []) as Vehicle[], [holder]);
  return policy.details as AutoPolicy;
}

/** Blanks in a policy number are for the eye. */
export function policyOf({ policies }: Customer, wanted: unknown): Policy {
  const plain = (number: unknown) => String(number).replaceAll(' ', '');
  const policy = policies.agreements.find(({ number }) => plain(number) === plain(wanted));
  if (!policy) throw new Refusal(404, 'We could not find this policy.');
  return policy;
}
