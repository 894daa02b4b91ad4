/*
 * Stacks short texts as rows in one card, each row a check icon beside its text. The text itself
 * is the React key of its row, so the items passed in have to differ from one another.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/** A grey card of things to know, each with a tick. */
export const Expectations = ({ items }: { items: readonly string[] }) => (
  <View style={styles.card}>
    {items.map(text => (
      <View key={text} style={styles.expectation}>
        <Icon name="check" size={20} />
        <Copy text={text} fontSize={14} style={styles.fill} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, marginTop: 8, borderRadius: 4, backgroundColor: VLColors.neutralCool1 },
  expectation: { flexDirection: 'row', gap: 10 },
  fill: { flex: 1 },
});
