import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';

interface AccountLineProps {
  leading: ReactNode;
  title?: string;
  number?: string;
  amount?: { text: string; note: string; fontSize?: number };
}

/** An account and what it costs. The amount moves below the title where the two don't fit side by side. */
export const AccountLine = ({ leading, title = '', number = '', amount }: AccountLineProps) => (
  <View style={styles.line}>
    <View style={styles.leading}>{leading}</View>
    <View style={styles.texts}>
      <View style={styles.account}>
        <Copy text={title} fontSize={18} fontWeight="600" color={VLColors.green} />
        <Copy text={number} color={VLColors.accessibleGray} />
      </View>
      {amount && (
        <View style={styles.amount}>
          <Copy text={amount.text} fontSize={amount.fontSize ?? 18} fontWeight="600" />
          <Copy text={amount.note} fontSize={14} color={VLColors.accessibleGray} />
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 15, marginBottom: 25 },
  leading: { width: 50, alignItems: 'center' },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  account: { flexShrink: 1 },
  amount: { marginLeft: 'auto', alignItems: 'flex-end' },
});
