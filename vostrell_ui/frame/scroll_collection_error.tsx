/*
 * Stacks an icon in a ring, a title marked as a heading and a message in a centred panel. It has
 * no state and no action; what differs between uses comes in through its props.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons';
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
    <View style={styles.circle}>
      <Icon name={icon} size={130} />
    </View>
    <Copy text={title} fontSize={20} fontWeight="600" style={styles.title} role="heading" />
    <Copy text={message} style={styles.centered} />
  </View>
);

/**
 * The radius of 105 is half the side of 210, which makes the box a circle.
 */
const styles = StyleSheet.create({
  panel: { margin: 20, alignItems: 'center' },
  circle: {
    width: 210,
    height: 210,
    borderRadius: 105,
    borderWidth: 2,
    borderColor: VLColors.blueMutedAccent,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 50,
  },
  title: { textAlign: 'center', marginBottom: 15 },
  centered: { textAlign: 'center' },
});
