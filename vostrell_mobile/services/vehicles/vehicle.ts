import { type Field, Model, number, text } from '../../../base/model';
import { textForm } from '../client/fields';

type Text = Field<string | undefined>;

/** What an answer leaves out is empty; what the app leaves out stays absent. */
const answered: Text = { ...text, read: (value, json) => text.read(value, json) ?? '' };
const fullMake: Text = { ...answered, read: (value, json) => answered.read(value ?? json.description, json) };

/** The summary of a vehicle that policy changes answer with and that a temporary ID card is asked for with. */
export class Vehicle extends Model({
  fullMake,
  make: answered,
  model: answered,
  vin: answered,
  year: textForm,
  vehicleType: answered,
  vehicleId: number,
  displayName: answered,
}) {}
