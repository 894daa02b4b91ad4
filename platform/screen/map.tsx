import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

export interface MapProps {
  position: { latitude: number; longitude: number };
  /** What stands there. */
  title: string;
  /** Drawn where there is no map. */
  substitute: ReactNode;
  /** The map or the sign at its marker was pressed. */
  onPressed(): void;
}

const street = 14;

/** A view from above, with one marker. */
export const Map = ({ position, title, onPressed }: MapProps) => (
  <MapView
    style={styles.map}
    mapType="hybrid"
    initialCamera={{ center: position, zoom: street, altitude: 9000, heading: 0, pitch: 0 }}
    onPress={onPressed}
  >
    <Marker coordinate={position} title={title} pinColor="blue" onCalloutPress={onPressed} />
  </MapView>
);

const styles = StyleSheet.create({ map: { flex: 1 } });
