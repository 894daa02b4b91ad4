/*
 * Draws markers over a plain grid, as far apart as a map of the same zoom would have them. Only
 * the zoom is state; the offset of each marker is worked out from it at every render. With
 * onPressed a transparent button covers the map and its markers, and only the zoom buttons, drawn
 * after it, stay within reach.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Position } from '../phone/places';
import { inTypeface } from './fonts';
import type { MapProps } from './map';

const pinSize = 36;
/**
 * Each step is added to the zoom, so one press doubles or halves the distances between markers.
 */
const zoomSteps = [
  { label: 'Zoom in', icon: 'add', step: 1 },
  { label: 'Zoom out', icon: 'remove', step: -1 },
] as const;

/** A browser has no streets to show. The markers stand to scale around the centre, on a grid. */
export function Map({ center, zoom: firstZoom, markers, color, chosen, onMarkerPressed, onPressed }: MapProps) {
  // The prop counts only at the first render; a later change of it leaves the zoom as it is, while
  // a new centre takes effect at once.
  const [zoom, setZoom] = useState(firstZoom);
  return (
    <View role="group" aria-label="Map" style={[styles.map, grid]}>
      <View style={styles.center}>
        {markers.map(({ id, title, position }) => (
          <View
            key={id}
            style={[styles.place, offset(position, { center, zoom }), id === chosen?.id && styles.inFront]}
          >
            {id === chosen?.id && <Text style={[styles.title, inTypeface({ fontWeight: '500' })]}>{title}</Text>}
            <Pressable
              role={onMarkerPressed ? 'button' : 'img'}
              aria-label={`On the map: ${title}`}
              focusable={onMarkerPressed !== undefined}
              onPress={() => onMarkerPressed?.(id)}
            >
              <MaterialIcons
                name="place"
                size={pinSize}
                color={(id === chosen?.id && chosen.color) || color}
                aria-hidden
              />
            </Pressable>
          </View>
        ))}
      </View>
      {onPressed && (
        <Pressable
          role="button"
          aria-label={`Map: ${markers.map(({ title }) => title).join(', ')}`}
          onPress={onPressed}
          style={StyleSheet.absoluteFill}
        />
      )}
      {markers.length > 1 && (
        <View style={styles.zoom}>
          {zoomSteps.map(({ label, icon, step }) => (
            <Pressable key={label} role="button" aria-label={label} onPress={() => setZoom(zoom + step)}>
              <MaterialIcons name={icon} size={24} color={color} style={styles.zoomStep} aria-hidden />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/** Near the centre the earth is flat enough. */
function offset({ latitude, longitude }: Position, { center, zoom }: { center: Position; zoom: number }) {
  // The whole world, 360 degrees, is 256 points wide at zoom 0. At zoom 14 a degree takes about
  // 11,651 points, so a place 0.01 degrees east of the centre stands about 117 points to the
  // right.
  const perDegree = (256 * 2 ** zoom) / 360;
  // Away from the equator a degree of longitude covers less ground but is drawn just as wide, so
  // latitudes are stretched to match. At 60 degrees the factor is 2, and 0.01 degrees north become
  // about 233 points.
  const stretch = 1 / Math.cos((center.latitude * Math.PI) / 180);
  // Both count from the middle of the map, since the box around the markers has no size of its
  // own. West and south give negative values. With a width of 0 and centred content, the bottom
  // middle of the pin marks the place, however long the title above it is.
  return {
    left: (longitude - center.longitude) * perDegree,
    bottom: (latitude - center.latitude) * perDegree * stretch,
  };
}

/**
 * White for the first 2 pixels and clear after that: a line at the left edge or the top of each
 * tile.
 */
const line = (towards: string) => `linear-gradient(to ${towards}, #FFFFFF 2px, transparent 2px)`;
/**
 * The tile repeats every 48 pixels whatever the zoom, so the grid gives no scale.
 */
const grid = { backgroundImage: `${line('right')}, ${line('bottom')}`, backgroundSize: '48px 48px' } as ViewStyle;

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'clip' as 'hidden', backgroundColor: '#E8EDE9' }, // a hidden overflow scrolls to the focus
  center: { position: 'absolute', left: '50%', top: '50%' },
  place: { position: 'absolute', width: 0, alignItems: 'center' },
  inFront: { zIndex: 1 },
  title: {
    width: 'max-content' as 'auto',
    maxWidth: 280,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 4,
    fontSize: 12,
    textAlign: 'center',
    backgroundColor: '#FFFFFF',
    pointerEvents: 'none',
  },
  zoom: { position: 'absolute', right: 10, bottom: 10, gap: 2 },
  zoomStep: { padding: 6, borderRadius: 4, backgroundColor: '#FFFFFF' },
});
