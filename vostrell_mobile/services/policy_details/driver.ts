import { Model, flag, list, number, object, text } from '../../../base/model';
import { textForm } from '../client/fields';
import { EmploymentInfo, Person } from '../policies/person';
import { EligibleDiscount } from '../vehicles/eligible_discount';

/** Somebody who is rated on an auto policy. "PNI" is the primary named insured. */
export class Driver extends Model({
  ageFirstLicensed: number,
  dateOfBirth: textForm,
  displayMaritalStatus: text,
  displayRelationToPNI: text,
  driverDisplayName: text,
  driverFullName: text,
  driverId: number,
  driverType: text,
  eligibleDiscounts: list(object(() => EligibleDiscount)),
  isInternationalLicense: flag,
  isNewlyAddedDriver: flag,
  licenseNumber: text,
  licenseState: text,
  licenseStatus: text,
  person: object(() => Person),
  isFinancialFilingRequired: flag,
  isDomesticHelp: flag,
  hasLicenseInSameStateForThreeYears: flag,
  employmentInformation: object(() => EmploymentInfo),
}) {
  /** Others of the household are on the policy without driving. */
  get drives(): boolean {
    return this.driverType?.toUpperCase() === 'DRIVER';
  }

  /** Shows the last four characters only. */
  get maskedLicenseNumber(): string | undefined {
    return this.licenseNumber?.replace(/.(?=.{4})/g, '*');
  }

  get isPrimaryNamedInsured(): boolean {
    return this.displayRelationToPNI === 'Primary Named Insured';
  }
}
