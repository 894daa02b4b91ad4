/*
 * Gathers the sample customers written here and those that the features bring into one list, and
 * derives two views from it: the names and password to sign in with, and the records made by
 * recordOf. A sample gives its policies as a function of the holder, so the person's details need
 * not be repeated on each policy. The text in shows goes with the sign-in names and is kept out of
 * the records.
 */
import { features } from '../features';
import { busyCustomer } from './busy_week';
import { idCard } from './id_cards';
import {
  agent,
  auto,
  boat,
  type Car,
  commercial,
  fixedLife,
  type Holder,
  homeowners,
  motorcycle,
  policyList,
  pet,
  retirementPlan,
  rv,
  savings,
  umbrella,
  unknown,
  variableLife,
} from './policies';
import { recordOf, samplePassword, type Shown } from './sample';

/**
 * The two differ in form: one phone number has parentheses and the other only dashes, one ZIP code
 * has five digits and the other nine, and only the first agent has a website and social media.
 * Code that reads agents has to cope with both.
 */
const agents = [
  agent(
    'Harold Whitcomb',
    '(217) 555-0163',
    { houseNumber: '410', street: 'Capitol Avenue', city: 'Springfield', state: 'IL', zipCode: '62701' },
    {
      website: 'www.Whitcomb-Insurance.example',
      socialMedia: ['Neighbors', 'Snapshots'].map(domainType => ({
        accountName: 'Whitcomb Insurance',
        domainType,
        url: `https://${domainType.toLowerCase()}.example/whitcomb`,
        usageType: 'BUSINESS',
      })),
    },
  ),
  agent('Luisa Ferreira', '573-555-0119', {
    houseNumber: '18',
    street: 'Broadway',
    city: 'Columbia',
    state: 'MO',
    zipCode: '65201-4410',
  }),
];

/**
 * These cars are shared objects: the same outback is passed to a policy of the first sample and to
 * every auto policy that many makes. Changing one in place could show up on other policies.
 */
const outback: Car = { year: 2021, make: 'Subaru', model: 'Outback', vin: '4S4BTAFC3M3118205', miles: 2140 };
const ranger: Car = { year: 2019, make: 'Ford', model: 'Ranger', vin: '1FTER4EH7KLA40271' };
const trailer: Car = { year: 2015, make: 'Jayco', model: 'Hummingbird', vin: '1UJBJ0BJ8F1470633', type: 'Trailer_Ext' };
const corolla: Car = { year: 2019, make: 'Toyota', model: 'Corolla', vin: '2T1BURHE4KC190358' };
const scout: Car = { year: 2018, make: 'Indian', model: 'Scout', vin: '56KMSB007J3131924' };
const camper: Car = { year: 2017, make: 'Coachmen', model: 'Freelander', vin: '1FDXE4FS2HDC31874' };

/** As many policies as wanted, of four kinds in turn. */
const many = (count: number) => (holder: Holder) =>
  policyList(
    Array.from({ length: count }, (_, index) => {
      // The number runs on across the kinds, so none repeats within a customer: five policies are
      // AU-1000, HO-1001, MC-1002, UM-1003 and AU-1004. Each customer made with many starts at
      // 1000 again, so such a number identifies a policy only together with its customer.
      const number = String(1000 + index);
      // Functions, so that a policy is built only for the kind that is picked.
      const kinds = [
        () => auto(holder, `AU-${number}`, [outback, corolla]),
        () => homeowners(holder, `HO-${number}`),
        () => motorcycle(holder, `MC-${number}`, scout),
        () => umbrella(holder, `UM-${number}`),
      ];
      // Index 6 leaves a remainder of 2 and gives MC-1006. A kind added to the list joins the
      // rotation and shifts which numbers go with which kind.
      return kinds[index % kinds.length]();
    }),
  );

/**
 * Customer numbers must not repeat, here or in the samples of a feature, because claims and
 * households are looked up by them. A feature without samples adds nothing to the list.
 */
const samples: Shown[] = [
  {
    userName: 'margaretallen',
    shows: 'every line of business, ID cards, agents, every kind of bill',
    ecn: '40718825',
    firstName: 'Margaret',
    lastName: 'Allen',
    gender: 'Female',
    maritalStatus: 'Married',
    dateOfBirth: '04/12/1978',
    email: 'margaret.allen@example.com',
    phone: '2175550142',
    address: { houseNumber: '1824', street: 'Larch Street', city: 'Springfield', state: 'IL', zipCode: '62704' },
    // Other samples refer to these numbers. Billing accounts pick their policies by them, and
    // claims on record name AU-4471902 and HO-2207153. If one is changed only here, the billing
    // account loses that related policy without an error, and an update of the claim is refused
    // because its policy is not found.
    policies: holder =>
      policyList(
        [
          auto(holder, 'AU-4471902', [outback, ranger, trailer], true),
          auto(holder, 'AU-5120386', [corolla]),
          homeowners(holder, 'HO-2207153'),
          umbrella(holder, 'UM-0083471'),
          motorcycle(holder, 'MC-3316028', scout),
          rv(holder, 'RV-2904415', camper),
          boat(holder, 'BT-1475260'),
          retirementPlan(holder, '348-10227', 'Prairie Lumber Company', '$184,320.55'),
          fixedLife(holder, 'LF-7750914', '$250,000.00', '$18,442.10'),
          variableLife(holder, 'VL-6038127', '$100,000.00', '$9,715.40'),
          savings(holder, 'Annuity', 'AN-5582046', '$61,208.33'),
          savings(holder, 'IRA', 'IR-9127350', '$47,930.18'),
          savings(holder, 'Non-qualified', 'NQ-3840672', '$12,664.90'),
          pet(holder, 'PT-1190342', 'Biscuit'),
          pet(holder, 'PT-1190343', 'Captain'),
          unknown(holder, 'TR-6620018'),
        ],
        { agents, idCards: [idCard('outback'), idCard('corolla'), idCard('biscuit')] },
      ),
  },
  busyCustomer,
  {
    userName: 'danielreyes',
    shows: 'personal and commercial policies',
    ecn: '40933107',
    firstName: 'Daniel',
    lastName: 'Reyes',
    gender: 'Male',
    maritalStatus: 'Single',
    dateOfBirth: '09/03/1985',
    email: 'daniel.reyes@example.com',
    phone: '5735550128',
    address: { houseNumber: '77', street: 'Quarry Road', city: 'Columbia', state: 'MO', zipCode: '65201' },
    // The combo type goes with a mix of personal and commercial policies and is stated by hand, so
    // it has to be changed along with the list.
    policies: holder =>
      policyList([auto(holder, 'AU-6034418', [ranger]), commercial(holder, 'CP-8810027', 'Reyes Bicycle Repair')], {
        userType: 'combo',
      }),
  },
  {
    userName: 'gracegrant',
    shows: 'commercial policies only',
    ecn: '41120954',
    firstName: 'Grace',
    lastName: 'Grant',
    dateOfBirth: '11/08/1969',
    email: 'grace.grant@example.com',
    phone: '3365550177',
    address: { houseNumber: '305', street: 'Mill Street', city: 'Winston-Salem', state: 'NC', zipCode: '27101' },
    // With no personal policy in the list the type is commercial, not combo.
    policies: holder => policyList([commercial(holder, 'CP-8814390', 'Grant Bakery')], { userType: 'commercial' }),
  },
  {
    userName: 'robertpark',
    shows: 'retirement plans only',
    ecn: '41506632',
    firstName: 'Robert',
    lastName: 'Park',
    dateOfBirth: '02/05/1961',
    email: 'robert.park@example.com',
    phone: '2085550103',
    address: { houseNumber: '9', street: 'Ridge Court', city: "Coeur d'Alene", state: 'ID', zipCode: '83814' },
    // The flag holds only while every entry is a retirement plan; a policy of another kind added
    // here would make it untrue.
    policies: holder =>
      policyList(
        [
          retirementPlan(holder, '771-20418', 'Lakeside Hospital', '$402,918.07'),
          retirementPlan(holder, '502-11930', 'Kootenai Schools', '$96,054.72'),
        ],
        { isRetirementPlanOnly: true },
      ),
  },
  {
    userName: 'tessanovak',
    shows: 'has to change the password first',
    status: 'CSRRESET',
    ecn: '41733280',
    firstName: 'Tessa',
    lastName: 'Novak',
    dateOfBirth: '06/10/1990',
    email: 'tessa.novak@example.com',
    phone: '3145550186',
    address: { houseNumber: '2204', street: 'Russell Avenue', city: 'St. Louis', state: 'MO', zipCode: '63104' },
  },
  {
    userName: 'simonbauer',
    shows: 'the policies cannot be loaded',
    policiesFail: true,
    ecn: '41890471',
    firstName: 'Simon',
    lastName: 'Bauer',
    dateOfBirth: '01/07/1974',
    email: 'simon.bauer@example.com',
    phone: '5125550169',
    address: { houseNumber: '613', street: 'Pecan Lane', city: 'Austin', state: 'TX', zipCode: '78704' },
  },
  {
    userName: 'TEMPID48213',
    shows: 'an account opened by somebody else, to be taken over',
    status: 'PROXY',
    ecn: '42015538',
    firstName: 'Oscar',
    lastName: 'Delgado',
    dateOfBirth: '03/11/1955',
    email: 'oscar.delgado@example.com',
    phone: '3035550115',
    address: { houseNumber: '48', street: 'Willow Way', city: 'Denver', state: 'CO', zipCode: '80203' },
  },
  {
    userName: 'kateforster',
    shows: '5 policies',
    ecn: '42260719',
    firstName: 'Kate',
    lastName: 'Forster',
    dateOfBirth: '08/02/1982',
    email: 'kate.forster@example.com',
    phone: '5185550134',
    address: { houseNumber: '31', street: 'Orchard Road', city: 'Albany', state: 'NY', zipCode: '12207' },
    policies: many(5),
  },
  {
    userName: 'walterhartman',
    shows: '200 policies',
    ecn: '42377046',
    firstName: 'Walter',
    lastName: 'Hartman',
    dateOfBirth: '12/09/1958',
    email: 'walter.hartman@example.com',
    phone: '4045550158',
    address: { houseNumber: '1200', street: 'Juniper Street', city: 'Atlanta', state: 'GA', zipCode: '30308' },
    policies: many(200),
  },
  ...features.flatMap(({ samples = [] }) => samples),
];

/** Whom to sign in as. */
export const sampleCustomers = samples.map(({ userName, shows }) => ({
  userName,
  password: samplePassword,
  shows,
}));

/**
 * A function, so each call runs the samples through recordOf again instead of handing out one list
 * made at load. Taking shows out by name leaves all other fields, such as status and policiesFail,
 * in what recordOf receives.
 */
export const customers = () => samples.map(({ shows: _, ...sample }) => recordOf(sample));
