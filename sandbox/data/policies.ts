/*
 * Builds the policy records of the samples. Each kind of policy is a thin function over
 * `insurance` or `financial`, which fill in defaults and then spread the caller's values over
 * them, so a kind states just what differs. Dates are computed relative to the current day
 * whenever a record is built. `policyList` wraps the finished policies in the list that belongs to
 * one customer.
 */
import type { Address, Customer, Policies, Policy } from '../state/records';
import { inDays, inMonths, iso, long } from './days';

/**
 * Just the fields that policies read, so that a `Sample`, which has no account or finished policy
 * list yet, can be passed while its policies are being built.
 */
export type Holder = Pick<Customer, 'firstName' | 'lastName' | 'organization' | 'address'>;

/**
 * An organization's name wins over a personal one. Without an organization both names are needed,
 * as a missing one would appear as "undefined".
 */
const nameOf = ({ firstName, lastName, organization }: Holder) => organization?.name ?? `${firstName} ${lastName}`;

/**
 * House number and street become one line, such as "52 Cedar Street". Every address gets the
 * identifier 1, so it can't tell two addresses apart.
 */
export const displayAddress = ({ address }: Holder) => ({
  addressId: 1,
  addressLine1: `${address.houseNumber} ${address.street}`,
  addressLine2: null,
  city: address.city,
  state: address.state,
  postalCode: address.zipCode,
});

/**
 * `number` is required because it becomes `displayNumber`. Any further key lands in the record
 * unchecked and replaces the default of the same name, so a misspelled key adds a field and leaves
 * the default standing.
 */
type Values = { number: string; displayTitle?: string } & Record<string, unknown>;

/**
 * All policies built here refer to this one object. Altering it through one policy would alter it
 * for the others too; a policy with other permissions needs its own object among its values.
 */
const permission = {
  isFromOriginalRequest: true,
  canViewPolicyDocs: true,
  canManage: true,
  canService: true,
  canGrantMUA: false,
  isPaperlessEligible: true,
  canPay: true,
  canDisplay: true,
  canViewTrevolume: true,
  isPolicyENotificationEligible: true,
  canViewBilling: true,
  canPayNow: true,
  canSuspend: true,
  isPaymentReminderEligible: true,
};

/** An insurance policy whose term of a year began three months ago. */
const insurance = (holder: Holder, label: string, lineOfBusiness: string, values: Values): Policy => ({
  type: 'Personal',
  system: 'POLICY_CENTER',
  orgIdentifier: 'INSURANCE',
  lineOfBusiness,
  agreementLabel: label,
  displayTitle: label,
  description: label,
  displayNumber: values.number,
  status: 'In Force',
  producerNumber: '0041827',
  issuingState: holder.address.state,
  startDate: iso(inMonths(-3)),
  endDate: iso(inMonths(9)),
  policyHolderName: nameOf(holder),
  agreementRoleTypes: ['PRIMARY_NAMED_INSURED'],
  permission,
  eligibleForPolicyChange: false,
  ...values,
});

/**
 * Has no term and no issuing state, unlike `insurance`; it carries the date of its figures
 * instead, four days back. The label doubles as the line of business.
 */
const financial = (holder: Holder, label: string, values: Values): Policy => ({
  type: 'Personal',
  system: 'FINANCIAL',
  orgIdentifier: 'FINANCIAL',
  lineOfBusiness: label,
  agreementLabel: label,
  displayTitle: label,
  displayNumber: values.number,
  status: 'Active',
  policyHolderName: nameOf(holder),
  agreementRoleTypes: ['OWNER'],
  asOfDate: long(inDays(-4)),
  formattedAsOfDate: long(inDays(-4)),
  permission,
  ...values,
});

export interface Car {
  year: number;
  make: string;
  model: string;
  vin: string;
  /**
   * Counts as "auto" when left out, see `vehicle`.
   */
  type?: 'auto' | 'Trailer_Ext';
  /** Miles driven in the usage-based program. */
  miles?: number;
}

/**
 * `index` counts from 0 and the identifier from 1. The make is cut to four capitals, so "Toyota"
 * gives "TOYO" and `fullMake` keeps the whole word. Zero miles still yield telematics; only
 * `undefined` means that the car isn't in the program.
 */
export const vehicle = (holder: Holder, { year, make, model, vin, type = 'auto', miles }: Car, index: number) => ({
  vehicleId: index + 1,
  displayName: `${year} ${make} ${model}`,
  vehicleType: type,
  vin,
  year,
  make: make.slice(0, 4).toUpperCase(),
  fullMake: make,
  model,
  garageLocation: displayAddress(holder),
  additionalInterests: [],
  eligibleDiscounts: [],
  telematics: miles === undefined ? null : telematics(miles),
});

/**
 * Just the miles vary; the trend and the estimates stay the same whatever is passed. The
 * enrollment date falls on the start of the policy's term, as both go back three months.
 */
const telematics = (milesDriven: number) => ({
  milesDriven,
  mileageStatus: 'good',
  trendDirection: 'miles below',
  trendDelta: 40,
  belowEstimated: true,
  currentPeriod: 'This term',
  programEnrollments: [
    {
      programSubType: 'MILEAGE',
      enrollmentStatus: 'ENROLLED',
      enrollmentDate: iso(inMonths(-3)),
      annualMileage: 9000,
      estimatedMileage: 8200,
      deviceStatus: 'Active',
    },
  ],
});

/**
 * Numbering restarts with each list, so a `vehicleId` is unique within one policy, not across a
 * customer's policies.
 */
const vehicles = (holder: Holder, cars: Car[]) => cars.map((car, index) => vehicle(holder, car, index));

/** A policy with `canChange` is one that the customer may change in the app. */
export const auto = (holder: Holder, number: string, cars: Car[], canChange = false): Policy =>
  insurance(holder, 'Auto', 'Personal Auto', {
    number,
    vehicleList: vehicles(holder, cars),
    agreementRoleTypes: ['Owner'],
    eligibleForPolicyChange: canChange,
    policyChangeEffectiveDate: canChange ? iso(inDays(1)) : null,
  });

/**
 * Shares its line of business with `rv` and `boat`; the label is what tells the three apart.
 */
export const motorcycle = (holder: Holder, number: string, bike: Car): Policy =>
  insurance(holder, 'Motorcycle', 'POWERSPORTS', { number, vehicleList: vehicles(holder, [bike]) });

export const rv = (holder: Holder, number: string, camper: Car): Policy =>
  insurance(holder, 'RV', 'POWERSPORTS', { number, vehicleList: vehicles(holder, [camper]) });

/**
 * Carries no `vehicleList` at all, not an empty one.
 */
export const boat = (holder: Holder, number: string): Policy => insurance(holder, 'Boat', 'POWERSPORTS', { number });

/**
 * The street line replaces the description, while title and label remain "Homeowners".
 */
export const homeowners = (holder: Holder, number: string): Policy =>
  insurance(holder, 'Homeowners', 'Property', { number, description: displayAddress(holder).addressLine1 });

export const umbrella = (holder: Holder, number: string): Policy =>
  insurance(holder, 'Umbrella', 'Personal Umbrella', { number });

/**
 * The title comes from the caller, so that it can show the organization's name; the label stays
 * "Property".
 */
export const commercial = (holder: Holder, number: string, displayTitle: string): Policy =>
  insurance(holder, 'Property', 'Commercial Package', {
    number,
    type: 'Commercial',
    system: 'COMMERCIAL',
    displayTitle,
  });

/** A line of business that the app doesn't know. */
export const unknown = (holder: Holder, number: string): Policy =>
  insurance(holder, 'Travel', 'Travel', { number, system: 'TRAVEL' });

/** Pet policies come from another system, without a label. */
export const pet = (holder: Holder, number: string, name: string): Policy =>
  insurance(holder, 'Pet', 'Pet', {
    number,
    description: name,
    agreementLabel: null,
    system: 'KDQ',
    orgIdentifier: 'PET',
  });

/**
 * Amounts are texts and are passed on as they come, without parsing or formatting.
 */
export const fixedLife = (holder: Holder, number: string, specifiedAmount: string, cashValue: string): Policy =>
  financial(holder, 'Fixed Life', { number, specifiedAmount, cashValue });

/**
 * `asOfDate` is overridden in ISO form here, while `formattedAsOfDate` keeps the long form from
 * `financial`. Both mean the same day.
 */
export const variableLife = (holder: Holder, number: string, specifiedAmount: string, cashValue: string): Policy =>
  financial(holder, 'Variable Life', { number, specifiedAmount, cashValue, asOfDate: iso(inDays(-4)) });

export const savings = (
  holder: Holder,
  label: 'Annuity' | 'IRA' | 'Non-qualified',
  number: string,
  cashValue: string,
): Policy => financial(holder, label, { number, cashValue });

/**
 * The balance goes under `totalBalance`, not `cashValue` as in the other financial policies. An
 * `orgName` of "Acme" gives the plan name "Acme 401(k) Plan".
 */
export const retirementPlan = (holder: Holder, number: string, orgName: string, totalBalance: string): Policy =>
  financial(holder, 'Retirement Plan', {
    number,
    orgName,
    planName: `${orgName} 401(k) Plan`,
    planType: '401(k)',
    totalBalance,
    system: 'ZELB',
  });

/**
 * Each run of characters other than letters, digits and underscores becomes one dot in the e-mail
 * address, so "Ann O'Neil" gives "ann.o.neil". `more` comes last and can replace any field.
 */
export const agent = (fullName: string, phone: string, address: Address, more: object = {}) => ({
  fullName,
  phone,
  email: `${fullName.toLowerCase().replaceAll(/\W+/g, '.')}@agents.vostrell.example`,
  address: {
    addressLineOne: `${address.houseNumber} ${address.street}`,
    city: address.city,
    stateOrProvince: address.state,
    postalCode: address.zipCode,
    country: 'US',
  },
  ...more,
});

/** A customer's whole policy list; that of a private person unless said otherwise. */
export const policyList = (agreements: Policy[], more: Partial<Policies> = {}): Policies => ({
  userType: 'personal',
  isRetirementPlanOnly: false,
  agents: [],
  idCards: [],
  agreements,
  ...more,
});
