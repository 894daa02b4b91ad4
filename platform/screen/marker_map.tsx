import { Keyboard, StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface MapMarker {
  id: string;
  title: string;
  position: Position;
}

export interface MarkerMapProps {
  /** Where the map opens; the customer moves it from there. */
  center: Position;
  /** At 0 the world is 256 points wide, and each step doubles it. */
  zoom: number;
  markers: readonly MapMarker[];
  color: string;
  chosen?: { id: string; color: string };
  onMarkerPressed?(id: string): void;
}

/** An iPhone's map takes the height of the eye, in metres. */
const altitudeAt = (zoom: number) => 9000 * 2 ** (14 - zoom);

/** A street map with many markers. */
export const MarkerMap = ({ center, zoom, markers, color, chosen, onMarkerPressed }: MarkerMapProps) => (
  <MapView
    style={styles.map}
    initialCamera={{ center, zoom, altitude: altitudeAt(zoom), heading: 0, pitch: 0 }}
    showsIndoors={false}
    zoomControlEnabled
    onPress={Keyboard.dismiss}
  >
    {markers.map(({ id, title, position }) => (
      <Marker
        key={id}
        coordinate={position}
        title={title}
        pinColor={id === chosen?.id ? chosen.color : color}
        onPress={() => onMarkerPressed?.(id)}
      />
    ))}
  </MapView>
);

const styles = StyleSheet.create({ map: { flex: 1 } });
