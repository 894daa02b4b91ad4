import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/** The frame around what a policy costs. */
export const CostBox = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

interface CostRowProps {
  label: string;
  amount: string | undefined;
  look?: keyof typeof looks;
  /** Which way the arrow points; without it there is none. */
  hasIncreased?: boolean;
}

export const CostRow = ({ label, amount = '', look = 'plain', hasIncreased }: CostRowProps) => (
  <View accessible style={styles.row}>
    <Copy text={label} style={[looks[look], styles.label]} />
    <View style={styles.amount}>
      <Copy text={amount} style={looks[look]} />
      <Trend hasIncreased={hasIncreased} />
    </View>
  </View>
);

export const Trend = ({ hasIncreased }: Pick<CostRowProps, 'hasIncreased'>) =>
  hasIncreased !== undefined && (
    <View role="img" accessible aria-label={hasIncreased ? 'Increased' : 'Decreased'}>
      <Icon name={hasIncreased ? 'up' : 'down'} color={VLColors.blue} />
    </View>
  );

export const perMonth = (amount: string | undefined) => amount && `${amount}/mo`;

const looks = {
  strong: { fontSize: 18, fontWeight: '700', color: VLColors.blue },
  plain: { fontSize: 16, color: VLColors.black },
  small: { fontSize: 14, color: VLColors.black },
  faint: { fontSize: 13, color: VLColors.accessibleGray },
} satisfies Record<string, TextStyle>;

const styles = StyleSheet.create({
  box: { padding: 16, gap: 10, borderWidth: 1, borderRadius: 10, borderColor: VLColors.neutralCool3 },
  // In large type the amount moves under its label.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', columnGap: 6 },
  label: { flexGrow: 1, flexBasis: 130 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
