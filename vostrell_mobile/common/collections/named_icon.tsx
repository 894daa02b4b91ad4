import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/** The title of a collection, with the number of things in it that need the customer's attention. */
export const NamedIcon = ({ label, count }: { label: ReactElement; count: number }) => (
  <View style={styles.title}>
    {label}
    <View style={styles.badge}>
      <Copy text={String(count)} color={VLColors.white} fontSize={12} fontWeight="600" maxFontSizeMultiplier={1.2} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { width: 87, minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 6,
    right: 4,
    minWidth: 20,
    alignItems: 'center',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 20,
    backgroundColor: VLColors.redAccent,
  },
});
