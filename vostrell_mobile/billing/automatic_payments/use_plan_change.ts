import type { Failure } from '../../../base/bloc';
import { useBloc } from '../../../base/bloc_react';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { useSend } from '../../common/use_send';
import type { BillingAccount } from '../../services/billing/billing_account';
import { goBackTo } from '../../services/session';
import { loadAccounts } from '../billing_bloc';
import { showRefusal } from '../enter_method/bank_submission';
import {
  AutomaticPaymentBloc,
  type AutomaticPaymentEvent,
  EditAutomaticPayment,
  type TypedMethod,
} from './automatic_payment_bloc';

/** Sends a change of automatic payments. A success ends at home. */
export function usePlanChange() {
  const send = useSend(useBloc(AutomaticPaymentBloc));
  return async (event: AutomaticPaymentEvent, showFailure: (failure: Failure) => unknown) => {
    await send(event, {
      showFailure,
      onFailure: loadAccounts, // it may be one of some accounts only, or of the answer alone
    });
    loadAccounts();
    if (await showSuccess()) goBackTo();
  };
}

/** Puts a method in place of the one that pays the account. */
export function useMethodChange(account: BillingAccount) {
  const change = usePlanChange();
  return (method: TypedMethod, resetDrag: ResetDrag) =>
    change(new EditAutomaticPayment(account, method), ({ message }) => showRefusal(message).then(resetDrag));
}
