import { type Field, Model, number, text } from '../../../base/model';

/** What an answer leaves out is empty; what the app leaves out stays absent. */
const answered: Field<string | undefined> = { ...text, read: (value, json) => text.read(value, json) ?? '' };

/** The summary of a vehicle that policy changes answer with and that a temporary ID card is asked for with. */
export class Vehicle extends Model({
  fullMake: { ...answered, read: (value, json) => answered.read(value ?? json.description, json) } as typeof text,
  make: answered,
  model: answered,
  vin: answered,
  /** Comes as a text or as a number. */
  year: { ...text, read: value => (value === undefined || value === null ? undefined : String(value)) } as typeof text,
  vehicleType: answered,
  vehicleId: number,
  displayName: answered,
}) {}
