import { Model, flag, list, object, or, required, text } from '../../../base/model';
import { ClaimFraudLanguage } from '../../claims/models/claim';
import { ClaimContact } from '../../claims/models/claim_contact';
import { InsuredHomeAddress } from '../../services/accounts/insured_home_address';
import { AutoClaimVehicle } from './auto_claim_vehicle';

class CollisionReference extends Model({ id: text }) {}

/** The answer to the first notice of loss: the new claim, and what the wizard offers of the policy. */
export class AutoClaimFnolResponse extends Model({
  id: text,
  claimNumber: required(text),
  type: text,
  status: text,
  incidentDate: text,
  reportDate: text,
  insuredHomeAddress: object(() => InsuredHomeAddress),
  policyContacts: or(list(object(() => ClaimContact)), []),
  fraudLanguage: object(() => ClaimFraudLanguage),
  policyVehicles: or(list(object(() => AutoClaimVehicle)), []),
  pushedIntoOtherVehicle: flag,
  collisions: or(list(object(() => CollisionReference)), []),
}) {
  /** 2021 Ford Escape; where two on the policy read alike, with the end of the VIN. */
  nameOf(vehicle: AutoClaimVehicle): string {
    const { id, vin, description } = vehicle;
    const alike = this.policyVehicles.filter(other => other.description === description);
    const knownVin = vin ?? alike.find(other => other.id === id)?.vin;
    return alike.length > 1 && knownVin ? `${description}, VIN ending in ${knownVin.slice(-6)}` : description;
  }
}
