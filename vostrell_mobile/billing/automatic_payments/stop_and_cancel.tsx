/*
 * Two confirmation pages for automatic payments: one skips the payment of the current bill, the
 * other ends the payments of the account. Each wraps its account in an event and hands it to
 * useConfirm, whose callback runs when the drag bar is confirmed. usePlanChange then sends the
 * event and deals with the success, so what is decided here is only where a failure leads.
 */
import { currency } from '../../../base/amounts';
import { navigator } from '../../../base/navigator';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { DragBar } from '../../../vostrell_ui/frame/drag_bar';
import type { BillingAccount } from '../../services/billing/billing_account';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import { goBackTo } from '../../services/session';
import { Paragraphs } from '../billing_page';
import { dateText } from '../billing_texts';
import { type AutomaticPaymentEvent, CancelAutomaticPayment, StopAutomaticPayment } from './automatic_payment_bloc';
import { PlanPage } from './page_parts';
import { usePlanChange } from './use_plan_change';

/** Skips the automatic payment of the current bill. */
export function SuspendAutomaticPayment({ account }: { account: BillingAccount }) {
  const confirm = useConfirm(new StopAutomaticPayment(account));
  // An account without a current bill counts as owing 0, which hides the paragraph about the
  // outstanding payment.
  const { remainingMinimumDue = 0, dueDate } = account.currentBill ?? {};
  // Brings its own leading blank, so that without a due date the sentence closes right after the
  // account number.
  const when = dueDate ? ` on ${dateText(dueDate, 'M/d/y')}` : '';
  return (
    <PlanPage pageTitle="Stop" bottomBar={<DragBar icon="check" onConfirm={confirm} />}>
      <Paragraphs
        heading="Stop this month's Automatic Payments"
        texts={[
          'By confirming, you are requesting that we stop the withdrawal of automatic payments (Sorvel) for your current bill.',
          'We will resume automatic payments on your next bill.',
        ]}
      />
      {remainingMinimumDue > 0 && (
        <Paragraphs
          heading="Outstanding payment due"
          texts={[
            `A payment of ${currency(remainingMinimumDue)} is due for this account ${account.accountNumber ?? ''}${when}. This amount will not be deducted automatically from your account. Please make a payment to prevent lapse in coverage.`,
          ]}
        />
      )}
    </PlanPage>
  );
}

/** Ends the automatic payments of an account. */
export function RemoveAutomaticPayment({ account }: { account: BillingAccount }) {
  const confirm = useConfirm(new CancelAutomaticPayment(account));
  return (
    <PlanPage pageTitle="Cancel" bottomBar={<DragBar onConfirm={confirm} />}>
      <Paragraphs
        heading="Cancel automatic payments"
        texts={[
          `Are you sure you want to cancel automatic payments (Sorvel) for billing account ${account.accountNumber ?? ''}?`,
          "By canceling automatic payments, we'll no longer take money out of your chosen account.",
        ]}
      />
    </PlanPage>
  );
}

/** There is nothing to correct on these pages, so a failure closes them. What became of a lost answer shows on the bill. */
function useConfirm(event: AutomaticPaymentEvent) {
  const change = usePlanChange();
  return () =>
    change(event, failure => {
      // The cause tells whether the answer was lost. If it was, the change may have been made, so
      // goBackTo leaves the whole flow; a plain failure closes just this page.
      if (isOutcomeUnknown(failure.cause)) goBackTo();
      else navigator.pop();
      // Shown after the page is left and not awaited, so the callback ends without waiting for the
      // customer to close the alert.
      void showAlert(failure);
    });
}
