import { StyleSheet } from 'react-native';
import { Argument } from '../../../base/routes';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { VLGridButtonGroup } from '../../../vostrell_ui/choices/grid_button_group';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import type { BillingAccount } from '../../services/billing/billing_account';
import { AccountIcon } from '../account_title';
import { MethodButton, MethodRow, rowOf } from '../method_row';
import { openBillingPage } from '../open_billing_page';
import { AccountRow, PlanPage } from './page_parts';

const update = {
  button: { label: 'Update payment', icon: 'edit', iconColor: VLColors.green },
  reportedAs: 'Update Automatic Payment',
  route: '/updateAutomaticPayment',
  screen: 'Update Automatic Payment Method',
} as const;
const cancel = {
  button: { label: 'Cancel payment', icon: 'cross', iconColor: VLColors.redAccent, borderColor: VLColors.neutralCool5 },
  reportedAs: 'Cancel Automatic Payment',
  route: 'Automatic Payments - Cancel',
  screen: 'Automatic Payments - Cancel',
} as const;
const stop = {
  button: {
    label: 'Stop payment',
    icon: 'remove',
    iconColor: VLColors.yellowAccent,
    borderColor: VLColors.neutralCool5,
  },
  reportedAs: 'Suspend Automatic Payment',
  route: 'Automatic Payments - Stop',
  screen: 'Automatic Payments - Stop',
} as const;

/** What can be done about an account that pays automatically. */
export function ManageAutomaticPayment({ account }: { account: BillingAccount }) {
  const actions = account.isEligibleForSuspendingAutoPay ? [update, cancel, stop] : [update, cancel];
  const options = actions.map(({ button, reportedAs, route, screen }) => ({
    ...button,
    onTap() {
      logAnalyticsEvent(reportedAs);
      void openBillingPage(new Argument(route, screen, account));
    },
  }));
  return (
    <PlanPage>
      <AccountRow account={account} leading={<AccountIcon account={account} />} showsAmount />
      {account.currentBill?.paid && (
        <Copy text="Your automatic payment will be active on your next billing cycle" style={styles.note} />
      )}
      <VLGridButtonGroup options={options} />
    </PlanPage>
  );
}

/** The method that pays: to correct it, or to put another in its place. */
export function UpdateAutomaticPayment({ account }: { account: BillingAccount }) {
  const method = account.payPlan.paymentMethod;
  const editPage = {
    EFT: new Argument('/autopayEditBank', 'Automatic Payments - Edit Bank Account', account),
    CARD: new Argument('/autopayEditCreditCard', 'Automatic Payments -  Edit Credit Card', account),
  }[method?.type ?? ''];
  const replacePage = new Argument('/replaceAutomaticPayment', 'Replace Automatic Payment Method', account);
  return (
    <PlanPage>
      <MethodRow {...rowOf(method)} note="Current autopay">
        {editPage && (
          <IconButton
            icon="edit"
            size={28}
            semanticLabel="Edit current autopay"
            onPressed={() => openBillingPage(editPage)}
          />
        )}
      </MethodRow>
      <MethodButton icon="add" title="Replace autopay method" onPressed={() => openBillingPage(replacePage)} />
    </PlanPage>
  );
}

const styles = StyleSheet.create({ note: { marginBottom: 25 } });
