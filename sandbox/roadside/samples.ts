/*
 * Sets up three sample customers who differ in their roadside cover: one policy with it, two
 * policies of which one lacks it, and no auto policy at all. Each entry spreads the common
 * personal data and adds a function that builds the policies for the holder it is given.
 */
import { type Car, homeowners, policyList } from '../data/policies';
import type { Shown } from '../data/sample';
import { autoPolicy } from '../policy_details/auto_policy';

const camry: Car = { year: 2019, make: 'Toyota', model: 'Camry', vin: '4T1B11HK5KU218734' };
const escape: Car = { year: 2021, make: 'Ford', model: 'Escape', vin: '1FMCU9G61MUA40518' };

/**
 * The last two digits of the customer number end the phone number, so 43101371 gets 2175550171.
 * Keep those digits different between samples, or two customers share a phone.
 */
const customer = (ecn: string, firstName: string, lastName: string) => ({
  ecn,
  firstName,
  lastName,
  userName: `${firstName}${lastName}`.toLowerCase(),
  email: `${firstName}.${lastName}@example.com`.toLowerCase(),
  phone: `21755501${ecn.slice(-2)}`,
  dateOfBirth: '09/12/1981',
  address: { houseNumber: '64', street: 'Walnut Street', city: 'Springfield', state: 'IL', zipCode: '62704' },
});

export const samples: Shown[] = [
  {
    ...customer('43101371', 'Grace', 'Holt'),
    shows: 'roadside assistance on one auto policy',
    policies: holder =>
      policyList([
        autoPolicy(holder, 'AU-1310101', {
          cars: [camry, escape],
          drivers: [{}, { firstName: 'Mary Ann', relation: 'Child', dateOfBirth: '02/17/2004' }],
          choices: { RSA: '1' },
        }),
      ]),
  },
  {
    ...customer('43101372', 'Simon', 'Drake'),
    shows: 'two auto policies, one of them without roadside assistance',
    policies: holder =>
      policyList([
        autoPolicy(holder, 'AU-1310201', { cars: [camry], choices: { RSA: 'none' } }),
        autoPolicy(holder, 'AU-1310202', { cars: [escape], choices: { RSA: '1' } }),
      ]),
  },
  {
    ...customer('43101373', 'Lena', 'Voss'),
    shows: 'no auto policy, so roadside assistance by phone only',
    policies: holder => policyList([homeowners(holder, 'HO-1310301')]),
  },
];
