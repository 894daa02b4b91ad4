/*
 * Draws a bordered box with an icon beside a message, marked as a note. One colour serves both
 * border and icon.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons';
import { Copy } from '../text/text';

interface AlertBoxProps {
  icon: IconName;
  /** Of the border and the icon. */
  color: string;
  message: string;
}

/** A notice within a page. */
export const AlertBox = ({ icon, color, message }: AlertBoxProps) => (
  <View role="note" style={[styles.box, { borderColor: color }]}>
    <Icon name={icon} size={40} color={color} />
    <Copy text={message} style={styles.message} />
  </View>
);

/**
 * The message takes the width that the icon leaves, so long text wraps inside the box.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'flex-start', gap: 15, padding: 15, borderWidth: 1, borderRadius: 3 },
  message: { flex: 1 },
});
