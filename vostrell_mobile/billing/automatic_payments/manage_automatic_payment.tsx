/*
 * Shows an account that already pays automatically and leads to the pages that change, stop or
 * cancel this. Each action is a constant holding its button, its analytics text and its route, and
 * the page turns the applicable ones into a grid of buttons. The update page then offers to
 * correct the current method or to put another in its place. Nothing is sent to the billing
 * service from here; the account is handed on to the page that opens.
 */
import { StyleSheet } from 'react-native';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { VLGridButtonGroup } from '../../../vostrell_ui/choices/grid_button_group';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import type { BillingAccount } from '../../services/billing/billing_account';
import { AccountIcon } from '../account_title';
import { MethodButton, MethodRow, rowOf } from '../method_row';
import { billingPages } from '../pages';
import { AccountRow, PlanPage } from './page_parts';

const update = {
  button: { label: 'Update payment', icon: 'edit', iconColor: VLColors.green },
  reportedAs: 'Update Automatic Payment',
  route: '/updateAutomaticPayment',
} as const;
const cancel = {
  button: { label: 'Cancel payment', icon: 'cross', iconColor: VLColors.redAccent, borderColor: VLColors.neutralCool5 },
  reportedAs: 'Cancel Automatic Payment',
  route: 'Automatic Payments - Cancel',
} as const;
/**
 * Offered under the name "Stop", but reported as a suspension, which is also what the service call
 * behind it does.
 */
const stop = {
  button: {
    label: 'Stop payment',
    icon: 'remove',
    iconColor: VLColors.yellowAccent,
    borderColor: VLColors.neutralCool5,
  },
  reportedAs: 'Suspend Automatic Payment',
  route: 'Automatic Payments - Stop',
} as const;

/** What can be done about an account that pays automatically. */
export function ManageAutomaticPayment({ account }: { account: BillingAccount }) {
  // Updating and cancelling are open to each account shown here; stopping is added only where the
  // account allows a suspension.
  const actions = account.isEligibleForSuspendingAutoPay ? [update, cancel, stop] : [update, cancel];
  const options = actions.map(({ button, reportedAs, route }) => ({
    ...button,
    onTap() {
      logAnalyticsEvent(reportedAs);
      billingPages.open(route, account);
    },
  }));
  // The note about the next billing cycle needs a current bill that is paid; without a current
  // bill it is left out.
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
  // Picks the form that fits the stored method: a CARD opens the card page. With no method, or one
  // of another type, the result is undefined and the edit button is left out, so only the
  // replacement remains.
  const editRoute = ({ EFT: '/autopayEditBank', CARD: '/autopayEditCreditCard' } as const)[method?.type ?? ''];
  return (
    <PlanPage>
      <MethodRow {...rowOf(method)} note="Current autopay">
        {editRoute && (
          <IconButton
            icon="edit"
            size={28}
            semanticLabel="Edit current autopay"
            onPressed={() => billingPages.open(editRoute, account)}
          />
        )}
      </MethodRow>
      <MethodButton
        icon="add"
        title="Replace autopay method"
        onPressed={() => billingPages.open('/replaceAutomaticPayment', account)}
      />
    </PlanPage>
  );
}

const styles = StyleSheet.create({ note: { marginBottom: 25 } });
