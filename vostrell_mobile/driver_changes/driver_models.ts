import { Model, flag, list, number, object, or, required, text } from '../../base/model';
import { driversAndVehicles } from '../policy_changes/drivers_and_vehicles';
import { EmploymentInfo, Person } from '../services/policies/person';
import { EligibleDiscount } from '../services/vehicles/eligible_discount';
import { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';

/** A driver as the service takes one. */
export class DriverRequest extends Model({
  person: object(() => Person),
  driverType: or(text, 'Driver'),
  relationToPrimaryNamedInsured: text,
  licenseNumber: text,
  isInternationalLicense: or(flag, false),
  licenseState: text,
  ageFirstLicensed: number,
  isFinancialFilingRequired: flag,
  employmentInformation: object(() => EmploymentInfo),
  isDomesticHelp: flag,
}) {
  toJson() {
    const { person, employmentInformation, ...answers } = super.toJson();
    return {
      ...(person ? { person } : {}),
      hasLicenseInSameStateForThreeYears: null,
      ...answers,
      ...(employmentInformation ? { employmentInformation } : {}),
    };
  }
}

/** The added or edited driver as the change now holds them. */
export class DriverResponse extends Model({
  driverId: number,
  person: object(() => Person),
  eligibleDiscounts: or(list(object(() => EligibleDiscount)), []),
}) {}

export class AddEditDriverResponse extends Model({
  driverResponse: or(
    object(() => DriverResponse),
    new DriverResponse({}),
  ),
  ...driversAndVehicles,
}) {}

export class RemoveDriverResponse extends Model({ driverId: text, ...driversAndVehicles }) {}

/** The service confirms assignments with the list that it now holds. */
export class AssignmentsResponse extends Model({ data: required(list(object(() => AssignedDriverVehicle))) }) {}

class AddressParts extends Model({ streetAddress: text, city: text, state: text, zipCode: text }) {}

/** An address that the service knows, and how well it fits the entered one, up to 100. */
export class AddressCandidate extends Model({
  score: number,
  address: text,
  attributes: or(
    object(() => AddressParts),
    new AddressParts({}),
  ),
}) {}

export class AddressCandidatesResponse extends Model({ candidates: or(list(object(() => AddressCandidate)), []) }) {}
