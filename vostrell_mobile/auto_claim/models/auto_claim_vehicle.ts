import { Model, text } from '../../../base/model';

/** The customer's vehicle, or that of another party. */
export class AutoClaimVehicle extends Model({
  id: text,
  vin: text,
  make: text,
  model: text,
  year: text,
  mileage: text,
  rentalCompany: text,
  rentalContractNumber: text,
  /** "LISTED" on the policy, "RECENTLY_ACQUIRED", "RENTAL" or "BORROWED". */
  ownershipType: text,
}) {
  /** 2021 Ford Escape */
  get description(): string {
    return [this.year, this.make, this.model].filter(Boolean).join(' ').trim();
  }
}
