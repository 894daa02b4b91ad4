import { Model, object, text } from '../../../base/model';

class RentalTerms extends Model({ language: text, state: text }) {}

/** A service that the insurer offers after an auto claim. */
export class ServiceOffering extends Model({
  /** "bastrynAuto" (a shop of the repair network), "driveIn" (an appraisal) or "rentalCar". */
  type: text,
  publicID: text,
  termsOfService: object(() => RentalTerms),
}) {}
