/*
 * Shows an icon above the title in one button that fills its parent and hands each press to
 * onPressed.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '../vostrell_ui/icons';
import { Copy } from '../vostrell_ui/text/text';
import { VLColors } from '../vostrell_ui/theme/colors';
import type { MapProps } from './map';

/** A browser gets a plain box with the marker. */
export const Map = ({ title, onPressed }: MapProps) => (
  <Pressable role="button" aria-label={`Map: ${title}`} onPress={onPressed} style={styles.map}>
    <Icon name="place" size={44} color={VLColors.blueAccent} />
    <Copy text={title} fontSize={14} style={styles.title} />
  </Pressable>
);

/**
 * alignItems centres only the box of the title; textAlign also centres the lines of one that
 * wraps.
 */
const styles = StyleSheet.create({
  map: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, backgroundColor: VLColors.neutralCool1 },
  title: { textAlign: 'center' },
});
