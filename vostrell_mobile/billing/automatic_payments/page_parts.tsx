import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { currency } from '../../../base/amounts';
import { navigator } from '../../../base/navigator';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { BillingAccount } from '../../services/billing/billing_account';
import { BillingPage } from '../billing_page';
import { lastFour } from '../billing_texts';

interface PlanPageProps {
  pageTitle?: string;
  bottomBar?: ReactNode;
  children: ReactNode;
}

export const PlanPage = ({ pageTitle = 'Automatic payments', ...page }: PlanPageProps) => (
  <BillingPage pageTitle={pageTitle} leading={<TextButton text="Back" onPressed={() => navigator.pop()} />} {...page} />
);

interface AccountRowProps {
  account: BillingAccount;
  leading: ReactNode;
  showsAmount: boolean;
}

/** An account, and what it costs each month while its bill is open. */
export const AccountRow = ({ account: { accountNumber, currentBill }, leading, showsAmount }: AccountRowProps) => (
  <View style={styles.row}>
    <View style={styles.leading}>{leading}</View>
    <View style={styles.rest}>
      <Copy text="Billing account" fontSize={18} fontWeight="600" color={VLColors.green} />
      <Copy text={lastFour(accountNumber)} color={VLColors.accessibleGray} />
    </View>
    {showsAmount && currentBill && !currentBill.paid && (
      <View style={styles.amount}>
        <Copy text={currency(currentBill.minimumDue)} fontSize={18} fontWeight="600" />
        <Copy text="per month" fontSize={14} color={VLColors.accessibleGray} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, marginBottom: 25 },
  leading: { width: 50, alignItems: 'center' },
  rest: { flex: 1 },
  amount: { alignItems: 'flex-end' },
});
