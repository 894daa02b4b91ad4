/*
 * Shows texts as a bulleted list, with list roles for assistive technology and the dots hidden
 * from it.
 */
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';

/**
 * Each text serves as its own key, so the items must differ.
 */
export const Bullets = ({ items }: { items: readonly string[] }) => (
  <View role="list" style={styles.list}>
    {items.map(item => (
      <View key={item} role="listitem" style={styles.item}>
        <Copy text="•" aria-hidden />
        <Copy text={item} style={styles.text} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { flexShrink: 1, gap: 6 },
  item: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
});
