import { create } from 'axios';
import { type Field, type Json, Model, at, list, object, or, text } from '../../../base/model';
import { EnvConfig } from '../../env_config';
import { settings } from '../../settings';

/** One entry of each object in a list. */
const each = (key: string): Field<readonly string[]> =>
  or(list({ ...text, read: (item, json) => text.read((item as Json | null)?.[key], json) }), []);

class Prediction extends Model({ description: or(text, ''), types: or(list(text), []), terms: each('value') }) {}

class OpeningHours extends Model({ weekdayText: at('weekday_text', list(text)) }) {}

class PlaceDetails extends Model({
  addressComponents: at('address_components', each('short_name')),
  formattedAddress: at('formatted_address', text),
  openingHours: at(
    'opening_hours',
    object(() => OpeningHours),
  ),
}) {}

const client = create({ timeout: 1500, validateStatus: status => status === 200, withCredentials: false });

/** Nothing for an answer that is not "OK"; throws when there is none, or none that can be read. */
async function ask<T>(operation: string, query: Record<string, string>, answer: string, field: Field<T>) {
  try {
    const params = { ...query, key: settings.keys.placeSearch };
    const { data } = await client.get<Json>(`${EnvConfig.placeSearch}/maps/api/place/${operation}/json`, { params });
    if (!data.status) throw new Error('Not an answer');
    return data.status === 'OK' ? field.read(data[answer], data) : undefined;
  } catch {
    throw new Error('The place search did not answer'); // the error itself has the key in its address
  }
}

/** The web service that knows businesses by name. */
export const PlaceSearch = {
  autocomplete: (input: string) =>
    ask('autocomplete', { input: input.trim() }, 'predictions', list(object(() => Prediction))).catch(() => undefined),

  /** Of the place that fits the text best. */
  async details(input: string): Promise<PlaceDetails | undefined> {
    const query = { input: input.trim(), inputtype: 'textquery' };
    const [id] = (await ask('findplacefromtext', query, 'candidates', each('place_id'))) ?? [];
    if (id === undefined) return undefined;
    return ask(
      'details',
      { place_id: id },
      'result',
      object(() => PlaceDetails),
    );
  },
};
