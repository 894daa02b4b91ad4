import { type Field, Model, list, local, object, or, text } from '../../../base/model';
import type { YesNo } from '../../../vostrell_ui/choices/yes_no';
import { RsaAddress } from '../../services/policies/policy_address';

/** With dashes, as its field shows it. */
const phone: Field<string | undefined> = { ...text, write: (number = '') => number };

const address: Field<RsaAddress | undefined> = {
  ...object(() => RsaAddress),
  // The service is given the first street line again where there is no second.
  write: held => held?.copyWith({ streetAddress2: held.streetAddress2 ?? held.streetAddress1 }).toJson() ?? null,
};

/** Decimal texts; "0.0" where the position is not known. */
export class GeographicalCoordinates extends Model({ latitude: text, longitude: text }) {}

export class DisablementLocation extends Model({
  address,
  customerAtLocation: text as Field<YesNo | undefined>,
  geographicalCoordinates: object(() => GeographicalCoordinates),
  locationType: or(text, ''),
}) {}

export class TowDestination extends Model({
  /** Absent when the customer doesn't know where to. */
  rsaAddress: address,
  destinationBusinessName: text,
  destinationType: text,
  geographicalCoordinates: object(() => GeographicalCoordinates),
}) {}

export class RsaVehicle extends Model({
  color: text,
  fuelType: text,
  licensePlate: text,
  make: text,
  mileage: text,
  model: text,
  year: text,
  vin: text,
}) {}

export class Comment extends Model({ value: { ...text, write: (value?: string) => value || ' ' } }) {}

export class ServiceDetails extends Model({
  comments: or(list(object(() => Comment)), []),
  disablementReason: text,
  /** The two answers that the reason was made from. */
  vehicleProblem: local<string>(),
  problemDescription: local<string>(),
}) {}

export class Name extends Model({ firstName: text, lastName: text, middleInitial: text }) {}

export class ContactInfo extends Model({
  address,
  addressType: or(text, 'Home'),
  phoneNumber: phone,
  phoneType: { ...text, write: (type: string = 'Mobile') => (type === 'Cell' ? 'Mobile' : type) },
}) {}

/** The holder of the policy. */
export class Profile extends Model({
  contactInfo: object(() => ContactInfo),
  insurancePolicyNumber: text,
  name: object(() => Name),
}) {}

/** Who asks for help. */
export class Requestor extends Model({ callbackNumber: phone, phoneExtension: text, name: object(() => Name) }) {}

export class NotificationPreferences extends Model({
  emailId: text,
  preferredMode: text,
  primaryPhoneNumber: phone,
  textMessageNumber: phone,
}) {}
