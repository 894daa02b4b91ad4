/*
 * Shows what a policy costs per month and per term, the dates it is effective, and a note on fees
 * and taxes. The amounts come as display texts and are not calculated or formatted here. Without
 * premium details both amounts vanish, while the dates and the note remain.
 */
import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '../../base/date_formatter';
import { Textify } from '../common/elements/textify';
import type { PolicySummary } from '../services/policy_details/auto_policy_details';
import { Line } from './tile_elements';

export function CurrentPremiumTile({ policySummary }: { policySummary: PolicySummary }) {
  const { premiumDetail, policyStartDate, policyEndDate } = policySummary;
  return (
    <>
      <View style={styles.amounts}>
        <Amount amount={premiumDetail?.displayPerMonth} period="per month" />
        <Amount amount={premiumDetail?.displayPerTerm} period="per term" />
      </View>
      <Line label="Effective dates" value={DateFormatter.effectiveThroughDate(policyStartDate, policyEndDate)} />
      <Line value="Coverage amounts may not add up to your bill due to fees or state and local taxes. Please refer to your policy declaration for itemized amounts." />
    </>
  );
}

/**
 * An undefined amount takes its period with it, as React renders nothing for false. Being
 * accessible as a whole, the view is read out as one element.
 */
const Amount = ({ amount, period }: { amount?: string; period: string }) =>
  amount !== undefined && (
    <View accessible style={styles.amount}>
      {Textify.copyText(amount)}
      {Textify.helperText(period)}
    </View>
  );

const styles = StyleSheet.create({
  amounts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 10, paddingVertical: 10 },
  amount: { alignItems: 'center' },
});
