import { Keyboard, StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import type { Position } from '../phone/places';

export interface MapMarker {
  id: string;
  title: string;
  position: Position;
}

export interface MapProps {
  /** Where the map opens; the customer moves it from there. */
  center: Position;
  /** At 0 the world is 256 points wide, and each step doubles it. */
  zoom: number;
  markers: readonly MapMarker[];
  color: string;
  /** Stands out: in a colour of its own, and in a browser with its title. */
  chosen?: { id: string; color?: string };
  /** Photographs from above lie under the streets. */
  isAerial?: boolean;
  onMarkerPressed?(id: string): void;
  /** The map or the sign at a marker was pressed. */
  onPressed?(): void;
}

/** An iPhone's map takes the height of the eye, in metres. */
const altitudeAt = (zoom: number) => 9000 * 2 ** (14 - zoom);

export const Map = ({ center, zoom, markers, color, chosen, isAerial, onMarkerPressed, onPressed }: MapProps) => (
  <MapView
    style={styles.map}
    mapType={isAerial ? 'hybrid' : 'standard'}
    initialCamera={{ center, zoom, altitude: altitudeAt(zoom), heading: 0, pitch: 0 }}
    showsIndoors={false}
    zoomControlEnabled
    onPress={onPressed ?? Keyboard.dismiss}
  >
    {markers.map(({ id, title, position }) => (
      <Marker
        key={id}
        coordinate={position}
        title={title}
        pinColor={(id === chosen?.id && chosen.color) || color}
        onPress={() => onMarkerPressed?.(id)}
        onCalloutPress={onPressed}
      />
    ))}
  </MapView>
);

const styles = StyleSheet.create({ map: { flex: 1 } });
