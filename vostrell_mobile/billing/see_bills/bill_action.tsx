/*
 * Draws the foot of a bill's tile, as decided by actionOf: nothing, a notice to wait, or one
 * button. A press logs its event and then acts. Paying and managing open a page, while cancelling
 * asks first, sends CancelPayment through BillingBloc and loads the accounts again.
 */
import { useBloc } from '../../../base/bloc_react';
import { VLPrimaryButton } from '../../../vostrell_ui/buttons/buttons';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import type { Payment } from '../../services/billing/payment';
import { BillingBloc, CancelPayment, loadAccounts } from '../billing_bloc';
import { agentOrCall, amountText, monthDay } from '../billing_texts';
import { billingPages } from '../pages';
import type { Billed } from './bill_lines';
import { actionOf } from './bill_status';

const processing = `Your payment is currently processing, changes cannot be made at this time. Please check back after your payment due date. If you need immediate assistance, ${agentOrCall}`;

/** The foot of a tile. */
export function BillAction({ account, bill }: Billed) {
  // The hooks run before the early returns below, so their order stays the same when a bill's
  // action changes between renders.
  const send = useSend(useBloc(BillingBloc));

  const pay = () => billingPages.open('/makePayment', account);
  const manage = () => billingPages.open('/manageAutomaticPayment', account);
  // This runs for the action 'cancel', which actionOf gives when the list of scheduled payments is
  // not empty, so the first entry exists.
  async function cancel() {
    // An amount of 1 on December 30 gives "payment of $1.00 on December 30". A missing amount or
    // date drops its phrase.
    const message = `Are you sure you want to cancel the ${nameOf(bill.scheduledPayments[0])}?`;
    // Declining ends here, before anything is sent.
    if (!(await showAlert({ message, cancelText: 'No', confirmText: 'Yes' }))) return;
    await send(new CancelPayment(account), { onFailure: loadAccounts });
    loadAccounts();
  }

  const action = actionOf(account, bill);
  if (!action) return null;
  if (action === 'wait') return <Copy text={processing} fontSize={14} />;

  // A missing action and 'wait' have returned by now, so four keys are enough. 'pay' and
  // 'payAhead' open the same page and differ in label and event.
  const { text, reportedAs, act } = {
    pay: { text: 'Make a payment', reportedAs: 'Selects make a payment button', act: pay },
    payAhead: { text: 'Pay ahead', reportedAs: 'Selects pay ahead button', act: pay },
    cancel: { text: 'Cancel payment', reportedAs: 'Selects cancel button', act: cancel },
    manage: { text: 'Manage auto pay', reportedAs: 'Selects Manage autopay button', act: manage },
  }[action];
  // The event is logged before the act, so a cancellation that is then declined has still been
  // reported as a press.
  const onPressed = () => {
    logAnalyticsEvent(reportedAs);
    void act();
  };
  return <VLPrimaryButton text={text} color={VLColors.green} fontWeight="400" onPressed={onPressed} />;
}

/** More than one payment can be scheduled. */
const nameOf = ({ amount, paymentDate }: Payment) =>
  ['payment', amount && `of ${amountText(amount)}`, paymentDate && `on ${monthDay(paymentDate)}`]
    .filter(Boolean)
    .join(' ');
