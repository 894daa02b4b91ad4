import { useState } from 'react';
import { currency } from '../../../base/amounts';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { AppRating } from '../../common/rating/app_rating';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import type { BillingAccount } from '../../services/billing/billing_account';
import { loadAccounts } from '../billing_bloc';
import { type PaidWith, wallet } from './method_chooser';
import { PayWithSavedMethod, PayWithWallet, PaymentBloc, wasRefused } from './payment_bloc';

interface Payment {
  amount: string;
  paidWith: PaidWith;
  paymentDate: string;
}

/** Makes the payment and tells how it went; after a success the page closes. */
export function usePay(account: BillingAccount) {
  const payments = useBloc(PaymentBloc);
  const send = useSend(payments);
  const [openedAt] = useState(Date.now);

  return async ({ amount, paidWith, paymentDate }: Payment, resetDrag: ResetDrag) => {
    if (!(await meansToPay(Number(amount), account))) return;
    if (payments.mayHavePaid(account) && !(await wantsToPayAgain())) return;
    const parameters = { payment_method: paidWith === wallet ? wallet : paidWith.extractPaymentMethodType };
    const event =
      paidWith === wallet
        ? new PayWithWallet(account, amount)
        : new PayWithSavedMethod(account, { amount, method: paidWith, paymentDate });
    const outcome = await send(event, {
      showFailure: failure => showAlert(failure).then(resetDrag),
      onFailure(failure) {
        Reports.fireAnalyticsEvent('payment_failure', { parameters });
        Reports.fireUxcamEvent('payment_failure', { parameters });
        if (!wasRefused(failure)) loadAccounts();
      },
    });
    if (outcome !== 'paid') return; // the customer closed the wallet's sheet

    const lob = account.relatedPolicies?.map(({ policyLabel }) => policyLabel).join(', ');
    Reports.fireAnalyticsEvent('payment_success', { parameters });
    Reports.fireUxcamEvent('payment_success', {
      parameters: { ...parameters, premium: amount, billingSystem: account.type, lob },
    });
    if (!(await showSuccess())) return;
    armRatingIfQuick(openedAt);
    navigator.pop();
    loadAccounts();
  };
}

const ask = (message: string) => showAlert({ message, cancelText: 'No', confirmText: 'Yes' });
const wantsToPayAgain = () => ask('Your last payment on this account may have gone through. Do you want to pay again?');

/** An amount typed without its point is a hundred times as high. */
function meansToPay(amount: number, { currentBill }: BillingAccount) {
  const { remainingBalance = 0, remainingMinimumDue = 0 } = currentBill ?? {};
  const left = Math.max(remainingBalance, remainingMinimumDue);
  if (amount <= left) return true;
  return ask(`Only ${currency(left)} is left to pay on this account. Do you want to pay ${currency(amount)}?`);
}

function armRatingIfQuick(openedAt: number) {
  const seconds = Math.floor((Date.now() - openedAt) / 1000);
  const { completionTime = 0 } = AppRating.initRMAVariables('RMA_Make_Payment');
  if (seconds > 0 && seconds <= completionTime) AppRating.arm('RMA_Make_Payment');
}
