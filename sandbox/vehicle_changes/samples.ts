/*
 * Sample customers for trying out vehicle changes, each with a sign-in name, a line on what the
 * account shows, and personal data. Their policies come from a function of the holder, which
 * passes that holder to autoPolicy with a policy number and the options that set the account
 * apart. The cars are plain records that several accounts share; an account that needs a variant
 * spreads one into a new object.
 */
import { type Car, policyList } from '../data/policies';
import type { Shown } from '../data/sample';
import { autoPolicy } from '../policy_details/auto_policy';

/**
 * The vehicle change tests send this VIN again to provoke a refusal, so it has to be the same in
 * both places.
 */
const camry: Car = { year: 2016, make: 'Toyota', model: 'Camry', vin: '4T1BF1FK5GU204718' };
const escape: Car = { year: 2019, make: 'Ford', model: 'Escape', vin: '1FMCU9GD2KUB31605' };
const wrangler: Car = { year: 2012, make: 'Jeep', model: 'Wrangler', vin: '1C4BJWDG7CL118342' };
const jetta: Car = { year: 2018, make: 'Volkswagen', model: 'Jetta', vin: '3VW2B7AJ9JM226950' };
const leaf: Car = { year: 2021, make: 'Nissan', model: 'Leaf', vin: '1N4AZ1CV3MC552081' };
const sorento: Car = { year: 2017, make: 'Kia', model: 'Sorento', vin: '5XYPGDA37HG290463' };

/**
 * A garage away from the holder's home; one car of the account with two garages gets it.
 */
const cabin = { addressId: 2, addressLine1: '9 Shore Road', city: 'Galena', state: 'IL', postalCode: '61036' };

/**
 * Spread over a car, this adds a customization and a leasing company as its additional interest.
 */
const customized = {
  customizationAmount: 4200,
  customizationDetails: 'Lift kit and winch',
  additionalInterests: [
    {
      additionalInterestId: 1,
      additionalInterestType: 'LESSOR',
      companyName: 'Heartland Leasing',
      address: { addressLine1: '55 Market Street', city: 'Moline', state: 'IL', postalCode: '61265' },
    },
  ],
};

export const samples: Shown[] = [
  {
    userName: 'owenpark',
    shows: 'one car and one driver: a vehicle to add, replace or edit, an address to change',
    ecn: '43100710',
    firstName: 'Owen',
    lastName: 'Park',
    email: 'owen.park@example.com',
    phone: '2175550171',
    address: { houseNumber: '52', street: 'Birch Lane', city: 'Decatur', state: 'IL', zipCode: '62521-3307' },
    // The tests count on this policy number and on the single car: removing it is refused, and the
    // next two additions get the ids 2 and 3.
    policies: holder => policyList([autoPolicy(holder, 'AU-7100145', { cars: [camry] })]),
  },
  {
    userName: 'ruthcole',
    shows: 'two cars, one of them leased and customized, in a test environment: a vehicle to remove',
    ecn: '43100720',
    firstName: 'Ruth',
    lastName: 'Cole',
    email: 'ruth.cole@example.com',
    phone: '3095550172',
    address: { houseNumber: '318', street: 'Elm Street', city: 'Normal', state: 'IL', zipCode: '61761' },
    // The spread leaves wrangler itself plain, because the next account uses it with another
    // garage.
    policies: holder =>
      policyList([
        autoPolicy(holder, 'AU-7200238', { cars: [escape, { ...wrangler, ...customized }], activeEnvironment: 'test' }),
      ]),
  },
  {
    userName: 'victorhale',
    shows: 'vehicle changes with two garages and two drivers, in New York, in California, and on a policy that refuses',
    ecn: '43100730',
    firstName: 'Victor',
    lastName: 'Hale',
    email: 'victor.hale@example.com',
    phone: '8155550173',
    address: { houseNumber: '77', street: 'River Drive', city: 'Rockford', state: 'IL', zipCode: '61103' },
    // One policy for each case, told apart by the options: two cars with two drivers, an address
    // in New York, one in California, and a text with which changes are refused.
    policies: holder =>
      policyList([
        autoPolicy(holder, 'AU-7300311', {
          cars: [escape, { ...wrangler, garageLocation: cabin }],
          drivers: [
            { maritalStatus: 'Married', gender: 'M' },
            { firstName: 'Alma', relation: 'Spouse', maritalStatus: 'Married' },
          ],
        }),
        autoPolicy(holder, 'AU-7300422', {
          cars: [jetta],
          address: { houseNumber: '140', street: 'State Street', city: 'Albany', state: 'NY', zipCode: '12207' },
        }),
        autoPolicy(holder, 'AU-7300533', {
          cars: [leaf],
          address: { houseNumber: '915', street: 'Olive Avenue', city: 'Fresno', state: 'CA', zipCode: '93728' },
        }),
        autoPolicy(holder, 'AU-7300644', {
          cars: [sorento],
          refusal: 'Another change of this policy is under way. Please call your agent.',
        }),
      ]),
  },
];
