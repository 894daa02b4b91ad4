/**
 * Turns a driver as sent by the app into the record that the service keeps, adding display texts
 * and blanking the social security number. It also builds discounts, both for new drivers by state
 * and for the samples.
 */
const statuses: Record<string, string> = { M: 'Married', S: 'Single', D: 'Divorced', W: 'Widowed', P: 'Separated' };

/** What the service makes of the driver in a call. */
export function driverRecord({ person, relationToPrimaryNamedInsured, ...answers }: Record<string, any>) {
  // Leaving out empty parts avoids a double space where there is no middle name.
  const name = [person.firstName, person.middleName, person.lastName].filter(Boolean).join(' ');
  // A birth date of "2005-09-02" becomes "09/02/2005", and a relation such as "DomesticPartner"
  // becomes "Domestic Partner".
  return {
    ...answers,
    person: { ...person, ssn: null },
    driverDisplayName: name,
    driverFullName: name,
    dateOfBirth: person.dateOfBirth?.replace(/^(\d+)-(\d+)-(\d+)$/, '$2/$3/$1'),
    displayMaritalStatus: statuses[person.maritalStatus],
    displayRelationToPNI: relationToPrimaryNamedInsured?.replace(/(?<=[a-z])(?=[A-Z])/g, ' '),
  };
}

export const discount = (eligibleDiscountId: string, name: string, more: object = {}) => ({
  eligibleDiscountId,
  name,
  description: name,
  availableOptions: [],
  qualifyingInformation: {},
  selectedOptionValue: null,
  ...more,
});

/** Only these two states offer any. */
export function discountsOfNewDriver(state: string) {
  const training = discount('DriverTraining', 'Driver Training');
  return { DE: [discount('GoodStudent', 'Good Student'), training], KY: [training] }[state] ?? [];
}
