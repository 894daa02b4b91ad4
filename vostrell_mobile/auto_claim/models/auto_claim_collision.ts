import { Model, flag, local, number, object, text } from '../../../base/model';
import { ClaimContact } from '../../claims/models/claim_contact';
import { ClaimLocation } from '../../claims/models/claim_location';
import { AutoClaimVehicle } from './auto_claim_vehicle';

/** One other party of the loss: another vehicle, or damaged property. */
export class AutoClaimCollision extends Model({
  /** Tells the entries of a claim apart, whatever is added or removed around them. */
  entryId: local<string>(),
  /** "VEHICLE" or "FIXED_OBJECT". */
  type: text,
  vehicle: object(() => AutoClaimVehicle),
  owner: object(() => ClaimContact),
  driver: object(() => ClaimContact),
  damaged: flag,
  airbagDeployment: flag,
  parked: flag,
  occupied: flag,
  passengers: number,
  vehicleInsuranceCompany: text,
  vehicleInsuranceInformation: text,
  otherVehicleOwnerNameKnown: flag,
  /** "sameAsAbove", "someoneElse", "dontKnow" or "noOneDriving". */
  otherVehicleDriverKnown: text,
  location: object(() => ClaimLocation),
  damageDescription: text,
}) {
  get ownerName(): string | undefined {
    return this.owner?.type === 'PERSON' ? this.owner.fullName : this.owner?.organizationName;
  }
}
