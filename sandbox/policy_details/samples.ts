/*
 * Declares one customer whose policies lead to different answers: full auto details, a policy held
 * only as a driver, details that fail, a home, and two retirement plans. The policies come from a
 * function of the holder, so names and address are written once. The policy change tests rely on
 * the first auto policy, its cars and their order.
 */
import { type Car, homeowners, policyList, retirementPlan } from '../data/policies';
import type { Shown } from '../data/sample';
import { autoPolicy } from './auto_policy';
import type { Asset } from './retirement';

/**
 * Has to stay the last car that isn't a trailer: the tests remove the last vehicle and expect the
 * Odyssey to remain.
 */
const forester: Car = { year: 2022, make: 'Subaru', model: 'Forester', vin: 'JF2SKAEC4NH418260', miles: 2140 };
const odyssey: Car = { year: 2020, make: 'Honda', model: 'Odyssey', vin: '5FNRL6H72LB036114' };
/**
 * Its type sets it apart from the vehicles, so it has no coverages and adds nothing to the tariff.
 */
const trailer: Car = { year: 2016, make: 'Jayco', model: 'Swift', vin: '1UJBJ0AJ5G17A0412', type: 'Trailer_Ext' };
const civic: Car = { year: 2014, make: 'Honda', model: 'Civic', vin: '19XFB2F55EE207731' };

/**
 * Goes with the Odyssey, where one additional interest adds 1.5 a month to the tariff.
 */
const lien = {
  additionalInterestId: 1,
  additionalInterestType: 'LIEN',
  companyName: 'Prairie Credit Union',
  address: { addressLine1: '200 Adams Street', city: 'Peoria', state: 'IL', postalCode: '61602' },
};

/**
 * Replaces the usual spread of funds for the second retirement plan.
 */
const oneFund: Asset[] = [['Asset allocation', 'Target Retirement 2045 Fund', 100]];

export const samples: Shown[] = [
  {
    userName: 'helenbrooks',
    shows:
      'the details of auto, home and retirement plans; coverages to change (a collision deductible of $2,500 fails)',
    ecn: '43100610',
    firstName: 'Helen',
    lastName: 'Brooks',
    dateOfBirth: '03/14/1976',
    email: 'helen.brooks@example.com',
    phone: '3095550151',
    address: { houseNumber: '740', street: 'Linden Avenue', city: 'Peoria', state: 'IL', zipCode: '61604-2210' },
    // The first driver takes the holder's name. Martin gets the default date of birth and Ivy
    // counts as single, so two of the three are married and the couples are balanced.
    policies: holder =>
      policyList([
        {
          ...autoPolicy(holder, 'AU6100418', {
            cars: [{ ...odyssey, additionalInterests: [lien] }, forester, trailer],
            drivers: [
              { maritalStatus: 'Married', dateOfBirth: '03/14/1976' },
              { firstName: 'Martin', relation: 'Spouse', maritalStatus: 'Married', gender: 'M' },
              { firstName: 'Ivy', relation: 'Child', dateOfBirth: '08/21/2006' },
            ],
            discounts: ['Multi Car', 'Home and Car', 'Early Renewal'],
            monthly: 1004.1,
          }),
          displayNumber: 'AU 6100 418',
        },
        { ...autoPolicy(holder, 'AU-6100522', { cars: [civic] }), agreementRoleTypes: ['Driver'] },
        autoPolicy(holder, 'AU-6100637', { cars: [{ ...civic, year: 2011 }], fails: true }),
        homeowners(holder, 'HO-6100745'),
        retirementPlan(holder, '610-20811', 'Riverside Clinic', '$212,480.36'),
        { ...retirementPlan(holder, '610-30954', 'Peoria Library', '$18,905.12'), details: { assets: oneFund } },
      ]),
  },
];
