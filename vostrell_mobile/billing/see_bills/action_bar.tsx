/*
 * Draws the shortcuts above the bills: payment methods, and automatic payments if at least one
 * account is eligible. A press logs an analytics event and then opens a page, which for automatic
 * payments depends on whether an eligible account has them already.
 */
import { ActionBarItem, BaseScrollActionBar } from '../../../vostrell_ui/frame/base_scroll_action_bar';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import type { BillingAccount } from '../../services/billing/billing_account';
import { billingPages } from '../pages';

/** The shortcuts above the bills. */
export function ActionBar({ accounts }: { accounts: readonly BillingAccount[] }) {
  // The pages for automatic payments receive this filtered list, so accounts that are not eligible
  // do not reach them from here.
  const eligible = accounts.filter(account => account.isEligibleForAutoPay);
  return (
    <BaseScrollActionBar>
      <ActionBarItem
        icon="card"
        label={'Manage payment\nmethods'}
        color={VLColors.greenAccent}
        onPressed={openPaymentMethods}
      />
      {eligible.length > 0 && (
        <ActionBarItem
          icon="futureBill"
          label={'Automatic\npayments'}
          color={VLColors.greenAccent}
          onPressed={() => openAutomaticPayments(eligible)}
        />
      )}
    </BaseScrollActionBar>
  );
}

/**
 * Opens the page without a list, which its route allows.
 */
function openPaymentMethods() {
  logAnalyticsEvent('Selects Manage payment methods');
  return billingPages.open('/paymentMethodsSavedList');
}

/**
 * One account with automatic payments is enough for the landing page, which then gets the eligible
 * accounts without them too. If none has them, a second event is logged and setup opens with the
 * bare array.
 */
function openAutomaticPayments(billingAccounts: readonly BillingAccount[]) {
  logAnalyticsEvent('Selects Automatic Payments');
  if (billingAccounts.some(({ payPlan }) => payPlan.hasAutoPay)) {
    const list = { billingAccounts, firstTimeSetup: false };
    return billingPages.open('/automaticPaymentsLanding', list);
  }
  logAnalyticsEvent('Selects Automatic Payment setup screen');
  return billingPages.open('/automaticPaymentsSetup', billingAccounts);
}
