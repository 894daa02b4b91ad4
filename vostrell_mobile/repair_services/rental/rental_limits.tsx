/*
 * Shows the rental limits of a policy twice, as large figures and within a sentence. Both are
 * drawn from the same `limits`, so they name the same amounts in the same order.
 */
import { StyleSheet, View } from 'react-native';
import { Copy, VLText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { RentalCarOfferingData } from '../models/choices';

/** What the policy pays, in large figures and in a sentence. */
export function RentalLimits({ rental }: { rental?: RentalCarOfferingData }) {
  const both = [
    { amount: rental?.rentalDailyLimit, per: 'day' },
    { amount: rental?.rentalIncidentLimit, per: 'accident' },
  ];
  // Drops a limit that is missing or empty, so one known limit stands alone.
  const known = both.filter(({ amount }) => amount);
  // With neither known, both appear as zero: "$0 per day / $0 per accident".
  const limits = known.length > 0 ? known : both.map(({ per }) => ({ amount: '0', per }));
  // Limits of 30 and 900 read "$30 per day / $900 per accident"; with the daily one alone it is
  // "$30 per day", without a slash.
  const inWords = limits.map(({ amount, per }) => `$${amount} per ${per}`).join(' / ');
  return (
    <>
      <View style={styles.line}>
        {limits.map(({ amount, per }, index) => (
          <VLText key={per} style={styles.limit}>
            $<VLText style={styles.amount}>{amount}</VLText> per {per}
            {index < limits.length - 1 && ' /'}
          </VLText>
        ))}
      </View>
      <Copy
        text={`Your policy provides a rental car up to ${inWords}. Your claims associate can explain how policy limits are applied.`}
      />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 5 },
  limit: { color: VLColors.teal },
  amount: { fontSize: 34, fontWeight: '500' },
});
