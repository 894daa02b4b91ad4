import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '../../../base/date_formatter';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { PolicyChangePremium } from '../../services/policies/issue_policy_change_response';
import { CostBox, CostRow, perMonth } from './cost_box';

interface NewCoverageCostProps {
  premium: PolicyChangePremium | undefined;
  effectiveDate: string | undefined;
  /** Stands in place of the service's text for the change in cost; with an arrow, where the direction is known. */
  change?: { amount: string | undefined; hasIncreased?: boolean };
}

/** What the policy will cost, shown before "Submit". */
export const NewCoverageCost = ({ effectiveDate, ...costs }: NewCoverageCostProps) => (
  <CostBox>
    <NewCostRows {...costs} />
    {!!effectiveDate && (
      <Copy text={`Effective ${DateFormatter.toUSDate(effectiveDate)}`} color={VLColors.black} style={styles.date} />
    )}
  </CostBox>
);

export function NewCostRows({ premium, change }: Omit<NewCoverageCostProps, 'effectiveDate'>) {
  const { amount, hasIncreased } = change ?? { amount: premium?.changeInCost?.shown };
  return (
    <>
      <Copy text="New coverage cost" color={VLColors.black} role="heading" />
      <CostRow label="Coverage change" amount={perMonth(amount)} hasIncreased={hasIncreased} look="strong" />
      <CostRow label="New monthly premium" amount={perMonth(premium?.newMonthlyPremium?.shown)} />
      <CostRow label="Estimated total premium" amount={premium?.newPolicyFullTermPremium?.shown} look="small" />
    </>
  );
}

export const PolicyChangeDisclaimer = () => (
  <View style={styles.disclaimer}>
    <Copy
      text="By submitting, I understand and affirm that the changes I have submitted to my policy and/or coverage(s), and declarations page(s) generated as a result, will not be effective or otherwise applicable to an existing claim or loss, nor will the changes alter Vostrell Insurance Company and its subsidiaries and affiliates' right to deny a claim or void or cancel the policy and/or coverage(s)."
      color={VLColors.black}
      fontSize={14}
    />
  </View>
);

const styles = StyleSheet.create({
  date: { marginTop: 10 },
  disclaimer: { padding: 16, borderRadius: 10, backgroundColor: VLColors.neutralCool1 },
});
