/*
 * Puts the known limits of a policy's rental cover on the page twice, as large figures and inside
 * a sentence. Both are built from the same filtered list, so they name the same limits in the same
 * order, the day before the accident. When no limit is known, only the advice to ask the associate
 * remains.
 */
import { StyleSheet, View } from 'react-native';
import { Copy, VLText } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import type { RentalChoice } from '../models/choices';

const askAssociate = 'Your claims associate can explain how policy limits are applied.';

/** What the policy pays, as far as that is known, in large figures and in a sentence. */
export function RentalLimits({ rental }: { rental?: RentalChoice }) {
  const both = [
    { amount: rental?.rentalDailyLimit, per: 'day' },
    { amount: rental?.rentalIncidentLimit, per: 'accident' },
  ];
  // An undefined or empty amount drops out here. With a daily limit of 40 and no other, the
  // sentence says "up to $40 per day" and the figure has no slash after it.
  const limits = both.filter(({ amount }) => amount);
  if (limits.length === 0) return <Copy text={askAssociate} />;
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
      <Copy text={`Your policy provides a rental car up to ${inWords}. ${askAssociate}`} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 5 },
  limit: { color: VLColors.teal },
  amount: { fontSize: 34, fontWeight: '500' },
});
