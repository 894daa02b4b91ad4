import type { DriverChange } from '../driver_change';
import { ann, bob, changeOf, cy, driverOf } from '../test_changes';
import { offeredChoices, possiblePartners, requestFor } from './partner_options';

const family = [ann, bob, cy];
const single = driverOf(1, 'Ann', 'Primary Named Insured', 'Single');
const dee = driverOf(4, 'Dee', 'Co Owner', 'Married');
const eve = driverOf(5, 'Eve', 'Other', 'Separated');

const becomes = (unevenMaritalStatus: string, driver = ann, policyDrivers = family) =>
  changeOf('EDIT_DRIVER', { unevenMaritalStatus, driver, policyDrivers });
const leaves = (driver = bob, policyDrivers = family) => changeOf('REMOVE_DRIVER', { driver, policyDrivers });

/** Each choice with the drivers whom it offers. */
const options = (change: DriverChange) =>
  offeredChoices(change).map(choice =>
    choice === 'ADD_ANOTHER'
      ? 'add'
      : `${choice.split('_')[0].toLowerCase()} ${possiblePartners(choice, change).map(driver => driver.driverDisplayName)}`,
  );

test.each<[string, DriverChange, string[]]>([
  ['a sole driver marries', becomes('Married', single, [single]), ['add']],
  ['a sole driver is widowed', becomes('Widowed', ann, [ann]), []],
  ['the insured divorces', becomes('Divorced'), ['edit Bob', 'remove Bob']],
  ['the insured separates', becomes('Separated'), ['edit Bob']],
  ['the spouse divorces, and cannot remove the insured', becomes('Divorced', bob), ['edit Ann']],
  ['another driver is widowed', becomes('Widowed', dee, [ann, bob, dee]), ['remove Bob']],
  ['a separated driver returns', becomes('Married', eve, [single, eve, eve.copyWith({ driverId: 6 })]), ['edit Eve']],
  ['the spouse leaves', leaves(), ['add', 'edit Ann']],
  ['another married driver leaves', leaves(dee, [ann, bob, dee]), ['add', 'edit Ann,Bob', 'remove Bob']],
  [
    'a married driver joins',
    changeOf('ADD_DRIVER', { unevenMaritalStatus: 'Married', policyDrivers: family }),
    ['add', 'edit Ann,Bob'],
  ],
])('when %s', (_, change, expected) => expect(options(change)).toEqual(expected));

test('the partner goes out as on file, with the new status', () => {
  const onFile = { licenseNumber: 'X100', ageFirstLicensed: 15, driverType: 'NonDriver', isInternationalLicense: true };
  const partner = dee.copyWith(onFile);
  expect(requestFor(partner, { marital_status: 'Separated' }).toJson()).toMatchObject({
    person: { firstName: 'Dee', maritalStatus: 'P', age: null },
    relationToPrimaryNamedInsured: 'CoOwner',
    ...onFile,
  });
  const divorced = requestFor(bob, { marital_status: 'Divorced', relationshipType: 'Other' });
  expect(divorced.relationToPrimaryNamedInsured).toBe('Other');
});
