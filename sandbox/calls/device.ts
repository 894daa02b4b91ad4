/*
 * Serves the configuration, takes log entries as a note on the request, and looks up places by
 * text or by position.
 */
import { remoteConfiguration } from '../data/remote_configuration';
import { nearestPlace, placesLike } from './places';
import { family, Refusal } from './service';

/** What a browser has in place of a phone's own services. */
export const device = family()
  .get('/remote-config', c => c.json(remoteConfiguration))
  .post('/log', c => {
    const { facility, ...entry } = c.var.body ?? {};
    c.set('note', `${facility} ${JSON.stringify(entry)}`);
    return c.body(null, 204);
  })
  .get('/places', c => {
    // Text wins over a position, and even an empty text counts, since only undefined is passed
    // over.
    const { text, latitude, longitude } = c.req.query();
    if (text !== undefined) return c.json(placesLike(text));
    if (latitude && longitude) return c.json([nearestPlace(Number(latitude), Number(longitude))]);
    throw new Refusal(400, 'Places are looked up by text, or by latitude and longitude.');
  });
