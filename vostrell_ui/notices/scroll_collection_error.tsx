/*
 * Stacks a ringed icon, a heading and a message in a centred panel, and leaves the drawing of the
 * ring to `GlyphCircle`. It has no state and no button, so any way onward has to come from around
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { GlyphCircle } from '../choices/glyph_circle';
import type { IconName } from '../icons';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';

interface ScrollCollectionErrorProps {
  title: string;
  message: string;
  icon: IconName;
}

/** Stands in a collection that holds nothing. */
export const ScrollCollectionError = ({ title, message, icon }: ScrollCollectionErrorProps) => (
  <View style={styles.panel}>
    <View style={styles.mark}>
      <GlyphCircle icon={icon} borderColor={VLColors.blueMutedAccent} size={210} />
    </View>
    <Copy text={title} fontSize={20} fontWeight="600" style={styles.title} role="heading" />
    <Copy text={message} style={styles.centered} />
  </View>
);

/**
 * The wrapper around the ring exists for its margin, the 50 units above the title.
 */
const styles = StyleSheet.create({
  panel: { margin: 20, alignItems: 'center' },
  mark: { marginBottom: 50 },
  title: { textAlign: 'center', marginBottom: 15 },
  centered: { textAlign: 'center' },
});
