/*
 * Finds places for an address or for the browser's position through an HTTP service. Each method
 * goes through lookUp, which sends the query, and placemarkOf, which checks each entry of the
 * answer.
 */
import { EnvConfig } from '../../vostrell_mobile/env_config';
import type { Placemark } from './places';

const patience = 20_000;

/** Browsers know their position but have no geocoder; the local service stands in for it. */
export const GeolocationProvider = {
  async getCurrentLocation(): Promise<Placemark> {
    // The position and the look-up after it have 20 seconds each, one after the other.
    const { coords } = await new Promise<GeolocationPosition>((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject, { enableHighAccuracy: true, timeout: patience }),
    );
    const [place] = await lookUp({ latitude: String(coords.latitude), longitude: String(coords.longitude) });
    if (!place) throw new Error('No address is known for the position');
    return place;
  },
  getSuggestions: (text: string): Promise<Placemark[]> => lookUp({ text }),
  positionOf: async (text: string): Promise<Placemark['position'] | undefined> => (await lookUp({ text }))[0]?.position,
};

async function lookUp(query: Record<string, string>): Promise<Placemark[]> {
  // The time limit also covers the reading of the body below.
  const response = await fetch(`${EnvConfig.apigee}/device/places?${new URLSearchParams(query)}`, {
    signal: AbortSignal.timeout(patience),
  });
  if (!response.ok) throw new Error(`The look-up of places answered ${response.status}`);
  const places: unknown[] = await response.json();
  // An entry that yields an empty list drops out here without failing the others.
  return places.flatMap(placemarkOf);
}

/** Nothing without a position; of the rest only the texts count. */
function placemarkOf(place: unknown): Placemark[] {
  // Object turns null into an empty object, which can be taken apart without an error.
  const { latitude, longitude, ...parts } = Object(place);
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return [];
  const texts = Object.entries(parts).filter(([, value]) => typeof value === 'string');
  // The position comes last, so a text of that name cannot replace it.
  return [{ ...Object.fromEntries(texts), position: { latitude, longitude } }];
}
