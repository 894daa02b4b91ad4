/*
 * Describes one customer with six auto policies, each in another state and with a different mix of
 * cars and drivers. The cars and drivers are constants shared between the policies, and `policies`
 * assembles them anew for each record. Tests refer to the user name, policy numbers and order of
 * drivers, so changing these can break them.
 */
import { type Car, policyList } from '../data/policies';
import type { Shown } from '../data/sample';
import { autoPolicy, type SampleDriver } from '../policy_details/auto_policy';
import { employerAddress } from './addresses';
import { discount } from './drivers';

const camry: Car = { year: 2021, make: 'Toyota', model: 'Camry', vin: '4T1G11AK5MU412807' };
/**
 * Same year, make and model as `camry`, so the two can be told apart by their VIN but not by their
 * display name.
 */
const twinCamry: Car = { ...camry, vin: '4T1G11AK2MU530164' };
const escape: Car = { year: 2019, make: 'Ford', model: 'Escape', vin: '1FMCU9GD4KUB61352' };
const miata: Car = { year: 2017, make: 'Mazda', model: 'Miata', vin: 'JM1NDAD73H0118946' };

/**
 * House number and street are the same everywhere; city, state and ZIP code set the policies
 * apart.
 */
const at = (city: string, state: string, zipCode: string) => ({
  houseNumber: '52',
  street: 'Juniper Lane',
  city,
  state,
  zipCode,
});

const insured: SampleDriver = { maritalStatus: 'Married', licenseNumber: '40817263' };
const spouse: SampleDriver = { firstName: 'Victor', relation: 'Spouse', maritalStatus: 'Married', gender: 'M' };
const child: SampleDriver = { firstName: 'Nina', relation: 'Child', dateOfBirth: '09/02/2005' };

/**
 * The street line equals the one that `candidatesFor` checks for, so validating this address
 * yields a single candidate with a score of 100.
 */
const employed = {
  employmentInformation: {
    currentEmployment: 'GE12MoNotInclStudent_Ext',
    fullTimeEmployment: 'GE_12mo',
    employmentAddress: employerAddress,
  },
};

/**
 * Three forms of selection: "true" with a completion date, "false", and the code "ENG" out of a
 * list of options. All are texts, so "false" counts as true in a plain condition.
 */
const heldDiscounts = [
  discount('DriverTraining', 'Driver Training', {
    selectedOptionValue: 'true',
    qualifyingInformation: { trainingCourseCompletionDate: '2022-06-11' },
  }),
  discount('Associate', 'Associate', { selectedOptionValue: 'false' }),
  discount('GroupOccupation', 'Group Occupation', {
    selectedOptionValue: 'ENG',
    availableOptions: Object.entries({ EDU: 'Educator', ENG: 'Engineer', OTH: 'Other' }).map(
      ([optionValue, optionDescription]) => ({ optionValue, optionDescription, isMandatory: false }),
    ),
  }),
];

export const samples: Shown[] = [
  {
    userName: 'carlamendez',
    shows: 'driver changes in six states (the last name "Refused" is refused; an employer in "Nowhere" is not found)',
    ecn: '43100820',
    firstName: 'Carla',
    lastName: 'Mendez',
    dateOfBirth: '05/06/1983',
    email: 'carla.mendez@example.com',
    phone: '5125550174',
    address: at('Austin', 'TX', '78704'),
    // Delaware and Kentucky are the two states where a new driver gets discounts: two in the
    // first, one in the second. In Texas the spouse's `ageFirstLicensed` is `null` and the child's
    // is 15. For California, `map` makes copies, so the employment data doesn't leak into the
    // other policies.
    policies: holder =>
      policyList([
        autoPolicy(holder, 'AU-TX-8201', {
          cars: [camry, escape],
          drivers: [insured, { ...spouse, ageFirstLicensed: null }, { ...child, ageFirstLicensed: 15 }],
        }),
        autoPolicy(holder, 'AU-OH-8202', {
          address: at('Dayton', 'OH', '45402'),
          cars: [camry, escape],
          drivers: [insured, spouse, child],
        }),
        autoPolicy(holder, 'AU-NY-8203', { address: at('Albany', 'NY', '12203'), cars: [camry, escape, miata] }),
        autoPolicy(holder, 'AU-CA-8204', {
          address: at('Sacramento', 'CA', '95818'),
          cars: [camry, escape],
          drivers: [insured, spouse].map(driver => ({ ...driver, ...employed })),
        }),
        autoPolicy(holder, 'AU-DE-8205', {
          address: at('Dover', 'DE', '19901'),
          cars: [camry, twinCamry],
          drivers: [{ eligibleDiscounts: heldDiscounts }],
        }),
        autoPolicy(holder, 'AU-KY-8206', { address: at('Paducah', 'KY', '42001'), cars: [escape], drivers: [insured] }),
      ]),
  },
];
