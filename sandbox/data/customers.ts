import {
  agent,
  auto,
  fixedLife,
  homeowners,
  motorcycle,
  personal,
  pet,
  retirementPlan,
  umbrella,
  unknown,
} from './policies';
import { recordOf, type Sample, samplePassword } from './sample';

const springfieldOffice = {
  houseNumber: '410',
  street: 'Capitol Avenue',
  city: 'Springfield',
  state: 'IL',
  zipCode: '62701',
};
const columbiaOffice = { houseNumber: '18', street: 'Broadway', city: 'Columbia', state: 'MO', zipCode: '65201-4410' };

const agents = [
  agent('Harold Whitcomb', '(217) 555-0163', springfieldOffice, {
    website: 'www.whitcomb-insurance.example',
    socialMedia: [
      {
        accountName: 'Whitcomb Insurance',
        domainType: 'Neighbors',
        url: 'https://neighbors.example/whitcomb',
        usageType: 'BUSINESS',
      },
      {
        accountName: 'hwhitcomb',
        domainType: 'Snapshots',
        url: 'https://snapshots.example/hwhitcomb',
        usageType: 'BUSINESS',
      },
    ],
  }),
  agent('Luisa Ferreira', '573-555-0119', columbiaOffice),
];

const outback = { year: 2021, make: 'Subaru', model: 'Outback', vin: '4S4BTAFC3M3118205', miles: 2140 };
const ranger = { year: 2017, make: 'Ford', model: 'Ranger', vin: '1FTYR14U87PA40271' };
const camper = {
  year: 2015,
  make: 'Jayco',
  model: 'Hummingbird',
  vin: '1UJBJ0BJ8F1470633',
  type: 'Trailer_Ext' as const,
};
const corolla = { year: 2019, make: 'Toyota', model: 'Corolla', vin: '2T1BURHE4KC190358' };
const indianScout = { year: 2018, make: 'Indian', model: 'Scout', vin: '56KMSB007J3131924' };

const samples: Sample[] = [
  {
    userName: 'margaretallen',
    shows: 'every line of business, ID cards, agents and all kinds of bills',
    ecn: '40718825',
    firstName: 'Margaret',
    lastName: 'Allen',
    gender: 'Female',
    maritalStatus: 'Married',
    dateOfBirth: '04/12/1978',
    email: 'margaret.allen@example.com',
    phone: '2175550142',
    address: { houseNumber: '1824', street: 'Larch Street', city: 'Springfield', state: 'IL', zipCode: '62704' },
    policies: holder =>
      personal(
        [
          auto(holder, 'AU-4471902', [outback, ranger, camper], true),
          auto(holder, 'AU-5120386', [corolla]),
          homeowners(holder, 'HO-2207153'),
          umbrella(holder, 'UM-0083471'),
          motorcycle(holder, 'MC-3316028', indianScout),
          retirementPlan(holder, '348-10227', 'Prairie Lumber Company', '$184,320.55'),
          fixedLife(holder, 'LF-7750914', '$250,000.00', '$18,442.10'),
          pet(holder, 'PT-1190342', 'Biscuit'),
          pet(holder, 'PT-1190343', 'Captain'),
          unknown(holder, 'TR-6620018'),
        ],
        { agents },
      ),
  },
];

/** Whom to sign in as. The access code for a new device is 123456. */
export const sampleCustomers = samples.map(({ userName = '', shows }) => ({
  userName,
  password: samplePassword,
  shows,
}));

export const customers = () => samples.map(recordOf);
