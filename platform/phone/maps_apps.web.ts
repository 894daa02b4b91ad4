import { links } from './links';
import type { MapTarget, MapsApp } from './maps_apps';

/** A browser has the maps of the web. */
export const installedMapsApps = async ({ latitude, longitude }: MapTarget): Promise<MapsApp[]> => [
  { name: 'Maps', open: async () => links.open(await links.toPlace(`${latitude},${longitude}`)) },
];
