/*
 * Defines the vehicle that the flow fills in step by step and how it is written for the rating. An
 * unanswered field is generally sent as null, but the type defaults to 'auto' and the owners to an
 * empty list. Garage and holders have rules of their own for writing.
 */
import { type Field, Model, flag, list, number, object, only, or, text } from '../../../base/model';
import { UIDisplayAddress } from '../../services/accounts/ui_display_address';
import { AdditionalInterest } from '../../services/vehicles/vehicle_trailer_covered';
import { RegisteredOwners, VehiclesCovered } from '../../services/vehicles/vehicles_covered';

const addressWithoutId: Field<UIDisplayAddress | undefined> = {
  ...object(() => UIDisplayAddress),
  // Sends just the parts of the address itself, so an id from the policy's stored address does not
  // go along.
  write: address =>
    address ? only(address.toJson(), 'addressLine1', 'addressLine2', 'city', 'state', 'postalCode') : null,
};

/** A vehicle that is to join a policy, as the customer describes it. */
export class NewVehicle extends Model({
  vin: text,
  vehicleType: or(text, 'auto'),
  year: text,
  make: text,
  model: text,
  primaryUse: text,
  isPurchasedNew: flag,
  purchasedNewDate: text,
  /** The state of the policy. */
  state: text,
  customizationDetails: text,
  customizationAmount: number,
  hasPriorDamage: flag,
  damageLocation: text,
  milesOneWay: number,
  daysCommutingPerWeek: number,
  annualMiles: number,
  odometerReading: number,
  registeredOwners: or(list(object(() => RegisteredOwners)), []),
  garageLocation: addressWithoutId,
  additionalInterests: list(object(() => AdditionalInterest)),
}) {
  toJson() {
    // Holders that were never given, or were taken back, are left out as a key instead of being
    // sent as null.
    const { additionalInterests, ...json } = super.toJson();
    return additionalInterests ? { ...json, additionalInterests } : json;
  }
}

/** As the policy would name it. */
export const asCovered = ({ vin, year, make, model }: NewVehicle) =>
  new VehiclesCovered({ vin, year, make, fullMake: make, model });
