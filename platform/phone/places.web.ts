import { EnvConfig } from '../../vostrell_mobile/env_config';
import type { Placemark } from './places';

/** Browsers know their position but have no geocoder; the local service stands in for it. */
export const GeolocationProvider = {
  async getCurrentLocation(): Promise<Placemark> {
    const { coords } = await new Promise<GeolocationPosition>((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject, { enableHighAccuracy: true, timeout: 20_000 }),
    );
    const [place] = await lookUp({ latitude: String(coords.latitude), longitude: String(coords.longitude) });
    if (!place) throw new Error('No address is known for the position');
    return place;
  },
  getSuggestions: (text: string): Promise<Placemark[]> => lookUp({ text }),
};

async function lookUp(query: Record<string, string>): Promise<Placemark[]> {
  const response = await fetch(`${EnvConfig.apigee}/device/places?${new URLSearchParams(query)}`);
  if (!response.ok) throw new Error(`The look-up of places answered ${response.status}`);
  const places: (Placemark & Placemark['position'])[] = await response.json();
  return places.map(({ latitude, longitude, ...place }) => ({ ...place, position: { latitude, longitude } }));
}
