import { Pressable, StyleSheet } from 'react-native';
import type { MapProps } from './map';

/** A browser has no map. */
export const Map = ({ title, substitute, onPressed }: MapProps) => (
  <Pressable role="button" aria-label={`Map: ${title}`} onPress={onPressed} style={styles.map}>
    {substitute}
  </Pressable>
);

const styles = StyleSheet.create({ map: { flex: 1 } });
