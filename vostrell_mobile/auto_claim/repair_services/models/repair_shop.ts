import { type Json, Model, flag, list, number, object, text } from '../../../../base/model';

/** Of a shop, or of the place where a rental car is wanted. */
export class RepairShopAddress extends Model({
  displayName: text,
  addressLine1: text,
  state: text,
  city: text,
  postalCode: text,
  country: text,
  addressType: text,
  county: text,
  latitude: number,
  longitude: number,
  publicID: text,
  hexID: text,
}) {
  toJson(): Json {
    const { hexID: _, ...sent } = super.toJson();
    return sent;
  }
}

/** One day on which a drive-in can be booked. */
class RepairShopAppointment extends Model({ appointmentDate: text, appointmentTimes: list(text) }) {}

/** A shop of the repair network, or a drive-in. */
export class RepairShop extends Model({
  shopID: text,
  shopName: text,
  displayName: text,
  contactName: text,
  /** From the searched place: "2.4 miles". */
  proximateDistance: text,
  catastropheDriveIn: flag,
  workNumber: text,
  primaryAddress: object(() => RepairShopAddress),
  subtype: text,
  driveInID: text,
  contactType: text,
  isQuillMereFacility: flag,
  appointments: list(object(() => RepairShopAppointment)),
}) {}
