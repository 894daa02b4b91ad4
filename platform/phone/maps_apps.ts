import type { ImageSourcePropType } from 'react-native';
import { type MapId, getApps } from 'react-native-map-link';

export interface MapTarget {
  title?: string;
  latitude: number;
  longitude: number;
}

export interface MapsApp {
  name: string;
  icon?: ImageSourcePropType;
  open(): Promise<unknown>;
}

/** Without this list ride services are offered too. */
const mapsOnly: MapId[] = ['apple-maps', 'google-maps', 'waze', 'here', 'tomtomgo', 'sygic', 'osmand', 'maps-me'];

/** The maps apps on this phone, each ready to show the target. */
export const installedMapsApps = (target: MapTarget): Promise<MapsApp[]> =>
  getApps({ ...target, appsWhiteList: mapsOnly, googleForceLatLon: true });
