import { Model, number, object, text } from '../../../base/model';

/** A driver's personal data. Marital status and suffix are the service's codes. */
export class Person extends Model({
  firstName: text,
  middleName: text,
  lastName: text,
  gender: text,
  maritalStatus: text,
  dateOfBirth: text,
  prefix: text,
  suffix: text,
  ssn: text,
  age: number,
}) {}

export class EmploymentAddress extends Model({
  publicId: text,
  displayName: text,
  addressLine1: text,
  addressLine2: text,
  city: text,
  state: text,
  postalCode: text,
  territoryCode: text,
  country: text,
  county: text,
}) {}

/** Where and since when a driver works; only California asks. */
export class EmploymentInfo extends Model({
  currentEmployment: text,
  fullTimeEmployment: text,
  employmentAddress: object(() => EmploymentAddress),
}) {
  toJson() {
    const { employmentAddress, ...codes } = super.toJson();
    return employmentAddress ? { ...codes, employmentAddress } : codes;
  }
}
