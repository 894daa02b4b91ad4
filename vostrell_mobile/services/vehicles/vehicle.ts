import { type Field, Model, number, text } from '../../../base/model';

type Text = Field<string | undefined>;

/** What an answer leaves out is empty; what the app leaves out stays absent. */
const answered: Text = { ...text, read: (value, json) => text.read(value, json) ?? '' };
const fullMake: Text = { ...answered, read: (value, json) => answered.read(value ?? json.description, json) };
/** Comes as a text or as a number. */
const year: Text = { ...text, read: value => (value === undefined || value === null ? undefined : String(value)) };

/** The summary of a vehicle that policy changes answer with and that a temporary ID card is asked for with. */
export class Vehicle extends Model({
  fullMake,
  make: answered,
  model: answered,
  vin: answered,
  year,
  vehicleType: answered,
  vehicleId: number,
  displayName: answered,
}) {}
