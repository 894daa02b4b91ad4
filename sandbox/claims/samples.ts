/*
 * Supplies the sample customers for claims, the claims already on record and the rule for who gets
 * an adjuster. Household and records are tied to a customer by customer number, and claims to a
 * policy by its number, so these must agree across the samples. Each ClaimRecords calls
 * claimsOnRecord for a fresh object, so claims stored in one are not seen by another.
 */
import { inDays, iso } from '../data/days';
import { auto, type Car, homeowners, policyList, umbrella } from '../data/policies';
import type { Shown } from '../data/sample';
import type { Claim } from './claim_records';

const civic: Car = { year: 2015, make: 'Honda', model: 'Civic', vin: '19XFB2F59FE204118' };
const escape: Car = { year: 2021, make: 'Ford', model: 'Escape', vin: '1FMCU9G67MUA51930' };
const rebel: Car = { year: 2020, make: 'Honda', model: 'Rebel', vin: 'MLHPC5607L5300274' };

/**
 * The last two digits of the customer number end the phone number: 48120102 gives 2175550102.
 * Neighbors whose numbers end alike would share a phone.
 */
export const neighbor = (ecn: string, firstName: string, lastName: string, houseNumber: string) => ({
  userName: `${firstName}${lastName}`.toLowerCase(),
  ecn,
  firstName,
  lastName,
  email: `${firstName}.${lastName}@example.com`.toLowerCase(),
  phone: `21755501${ecn.slice(-2)}`,
  address: { houseNumber, street: 'Main Street', city: 'Springfield', state: 'IL', zipCode: '62701' },
});

const ann = neighbor('48120101', 'Ann', 'Field', '12');

export const claimsSamples: Shown[] = [
  {
    ...ann,
    shows: 'claims of every type; an auto and a property policy to file one on',
    policies: holder =>
      policyList([
        auto(holder, 'AU-8120101', [civic, escape]),
        homeowners(holder, 'HO-8120101'),
        auto(holder, 'MC-8120101', [rebel]),
      ]),
  },
  {
    ...neighbor('48120102', 'Rita', 'Moss', '26'),
    shows: 'no claims; one property policy, whose claims get no adjuster',
    policies: holder => policyList([homeowners(holder, 'HO-8120102')]),
  },
  {
    ...neighbor('48120103', 'Ulla', 'Hale', '40'),
    shows: 'no policy to file a claim on',
    policies: holder => policyList([umbrella(holder, 'UM-8120103')]),
  },
];

/** Who else is on a customer's policies, by customer number. */
export const householdOf: Record<string, string[]> = { [ann.ecn]: ['Bob'] };

const adjuster = {
  firstName: 'Cy',
  lastName: 'Dale',
  displayName: 'Cy Dale',
  email: 'cy.dale@example.com',
  phoneNumber: '800-555-0199',
};
/**
 * Claims on these policies stay without an adjuster even once submitted. HO-8120102 has to match
 * the sample above that promises this.
 */
const policiesWithoutAdjuster = ['HO-8120102', 'AU-48120114'];

/**
 * Gets the claim with its new status, so the same claim yields undefined while it is saved and the
 * adjuster when it is submitted.
 */
export const adjusterFor = ({ status, policyNumber }: Claim) =>
  status === 'SUBMIT' && !policiesWithoutAdjuster.includes(policyNumber) ? adjuster : undefined;

/**
 * These count as submitted, so a later SAVE is refused. Those of type GLASS or GENERAL are listed
 * but cannot be updated at all, as the calls have no kind for them.
 */
const filed = (claimNumber: string, type: string, policyNumber: string, daysAgo: number): Claim => ({
  id: `cc:${claimNumber}`,
  claimNumber,
  type,
  policyNumber,
  status: 'SUBMIT',
  incidentDate: `${iso(inDays(-daysAgo))} 08:30:00`,
});

/** What was filed before the service started, by customer number. */
export const claimsOnRecord = (): Record<string, Claim[]> => ({
  [ann.ecn]: [
    filed('0000042', 'PROPERTY', 'HO-8120101', 45),
    filed('0000017', 'GLASS', 'AU-8120101', 400),
    filed('0000055', 'GENERAL', 'HO-8120101', 20),
    filed('0000063', 'AUTO', 'AU-8120101', 9),
  ],
  // Margaret Allen
  40718825: [filed('A0000071', 'AUTO', 'AU-4471902', 30), filed('P0000038', 'PROPERTY', 'HO-2207153', 210)],
});
