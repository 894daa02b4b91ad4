/*
 * Builds a fixed list of businesses from the known towns and answers three look-ups on it:
 * suggestions while typing, a search for ids, and the details of one id. The id is the position in
 * that list, so it holds as long as towns and shops keep their order. A request without a key is
 * turned away first, with a status in the body and not an HTTP error.
 */
import { beginsWordsOf } from '../calls/places';
import { family } from '../calls/service';
import { places } from '../data/places';
import { sites } from './shops';

const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'].map(day => `${day}: 8:00 AM – 5:30 PM`);
/**
 * Seven lines, Monday first.
 */
const hours = { weekday_text: [...weekdays, 'Saturday: 9:00 AM – 1:00 PM', 'Sunday: Closed'] };

/** In every town: a shop outside the network, a diner, and the network's shops, of which the last has no hours. */
const businesses = places.flatMap(({ name: townStreet, locality, administrativeArea, postalCode }) =>
  [
    { name: 'Corner Garage', street: undefined, type: 'car_repair' },
    { name: 'Corner Diner', street: undefined, type: 'restaurant' },
    ...sites.bastrynAuto.map(({ name, street }) => ({ name, street, type: 'car_repair' })),
  ].map(({ name, street = townStreet, type }, index, all) => ({
    terms: [name, street, locality, administrativeArea, 'USA'],
    types: [type, 'establishment'],
    postalCode,
    isAtKnownAddress: street === townStreet,
    opening_hours: index < all.length - 1 ? hours : undefined,
  })),
);

/**
 * The places know short postal codes, so the last four digits are cut from the input: 61604-2210
 * is searched as 61604. Name, street, town, state, country and postal code can all match.
 */
const like = (input = '') =>
  businesses.filter(({ terms, postalCode }) => beginsWordsOf(input.replace(/-\d{4}$/, ''), [...terms, postalCode]));

const statusOf = (found: unknown[]) => (found.length > 0 ? 'OK' : 'ZERO_RESULTS');

/** Stands in for the web service that knows businesses by name. */
export const placeSearch = family()
  .use(async (c, next) => (c.req.query('key') ? next() : c.json({ status: 'REQUEST_DENIED' })))

  .get('/autocomplete/json', c => {
    const predictions = like(c.req.query('input'))
      .filter(({ isAtKnownAddress }) => isAtKnownAddress) // what is suggested, the look-up of places has to find
      .slice(0, 5)
      .map(({ terms, types }) => ({ description: terms.join(', '), types, terms: terms.map(value => ({ value })) }));
    return c.json({ status: statusOf(predictions), predictions });
  })

  .get('/findplacefromtext/json', c => {
    // Filtering hands on the same objects, so indexOf finds each by identity. Shops at other
    // streets are found here though they are never suggested.
    const candidates = like(c.req.query('input')).map(found => ({ place_id: String(businesses.indexOf(found)) }));
    return c.json({ status: statusOf(candidates), candidates });
  })

  .get('/details/json', c => {
    // A missing id becomes NaN and one past the end finds nothing; both give NOT_FOUND.
    const business = businesses[Number(c.req.query('place_id'))];
    if (!business) return c.json({ status: 'NOT_FOUND' });
    const [, street, city, state] = business.terms;
    // The components carry no types, so their order counts: street, city, state, country. The last
    // shop of a town has undefined hours, which JSON leaves out.
    const result = {
      address_components: [street, city, state, 'US'].map(short_name => ({ short_name })),
      formatted_address: `${street}, ${city}, ${state} ${business.postalCode}, USA`,
      opening_hours: business.opening_hours,
    };
    return c.json({ status: 'OK', result });
  });
