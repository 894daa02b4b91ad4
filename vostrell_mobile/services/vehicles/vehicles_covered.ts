import { type Field, Model, flag, list, number, object, required, text } from '../../../base/model';
import { PolicyAddress } from '../policies/policy_address';
import { EligibleDiscount } from './eligible_discount';
import { AdditionalInterest, Telematics } from './vehicle_trailer_covered';

/** Who drives which vehicle. */
export class AssignedDriverVehicle extends Model({
  vehicleDriverId: text,
  driverId: text,
  vehicleId: text,
  isPrimaryVehicle: flag,
  isPrimaryDriver: flag,
}) {}

export class RegisteredOwners extends Model({ driverId: number }) {}

/** The service takes an amount of 0 for a wrong one, and none for none. */
const positive: Field<number | undefined> = { ...number, write: value => value || null };
const writtenAlways = <T>(field: Field<readonly T[] | undefined>): Field<readonly T[] | undefined> => ({
  ...field,
  write: value => field.write(value ?? []),
});

/** The rated vehicle of an auto policy, as policy changes read it and send it back. */
export class VehiclesCovered extends Model({
  annualMiles: positive,
  vehicleId: number,
  year: text,
  make: text,
  fullMake: text,
  model: text,
  vin: text,
  sequenceNumber: number,
  /** Whether the vehicle can take the device of the usage-based program. */
  isTrevoLumeDeviceEligible: flag,
  garageLocation: object(() => PolicyAddress),
  vehicleType: text,
  bodyStyle: text,
  bodyType: text,
  primaryUse: text,
  hasPriorDamage: flag,
  damageLocation: text,
  assignedDrivers: required(writtenAlways(list(object(() => AssignedDriverVehicle)))),
  eligibleDiscounts: writtenAlways(list(object(() => EligibleDiscount))),
  additionalInterests: required(writtenAlways(list(object(() => AdditionalInterest)))),
  isPurchasedNew: flag,
  purchasedNewDate: text,
  antiTheftDevice: text,
  customizationDetails: text,
  customizationAmount: positive,
  registeredOwners: required(writtenAlways(list(object(() => RegisteredOwners)))),
  milesOneWay: number,
  daysCommutingPerWeek: number,
  telematics: object(() => Telematics),
}) {
  toJson() {
    const { telematics: _, ...json } = super.toJson();
    return json;
  }

  /** The body of a vehicle update; the customization goes along only when the customer was asked for it. */
  toUpdateVehicleJson({ includeCustomization }: { includeCustomization: boolean }) {
    const { assignedDrivers: _, eligibleDiscounts: __, ...rest } = this.toJson();
    const { customizationDetails, customizationAmount, ...json } = rest;
    return includeCustomization ? { ...json, customizationDetails, customizationAmount } : json;
  }
}
