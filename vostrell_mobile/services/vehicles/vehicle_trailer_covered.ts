import { Model, at, flag, list, number, object, or, text } from '../../../base/model';
import { UIDisplayAddress } from '../accounts/ui_display_address';
import { EligibleDiscount } from './eligible_discount';

/** A party with an interest in a vehicle, such as the bank that lent the money for it. */
export class AdditionalInterest extends Model({
  additionalInterestId: number,
  additionalInterestType: text,
  companyName: text,
  address: object(() => UIDisplayAddress),
}) {}

class ProgramEnrollment extends Model({
  programSubType: text,
  enrollmentStatus: text,
  enrollmentDate: text,
  annualMileage: number,
  estimatedMileage: number,
  deviceStatus: text,
}) {}

/** How much a vehicle in a usage-based program was driven. */
export class Telematics extends Model({
  milesDriven: number,
  /** "good", "warned" or "breach". */
  mileageStatus: text,
  trendDirection: text,
  underEstimated: at('belowEstimated', flag),
  trendDelta: number,
  currentPeriod: text,
  programEnrollments: or(list(object(() => ProgramEnrollment)), []),
}) {}

/** One vehicle or trailer on a policy. */
export class VehicleTrailerCovered extends Model({
  eligibleDiscounts: list(object(() => EligibleDiscount)),
  garageLocation: object(() => UIDisplayAddress),
  displayName: text,
  vehicleId: number,
  vehicleType: text,
  vin: text,
  additionalInterests: list(object(() => AdditionalInterest)),
  telematics: object(() => Telematics),
  year: number,
  make: text,
  fullMake: text,
  model: text,
}) {}
