import { useBloc } from '../../../base/bloc_react';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { useSend } from '../../common/use_send';
import type { BillingAccount } from '../../services/billing/billing_account';
import { goBackTo } from '../../services/session';
import { loadAccounts } from '../billing_bloc';
import { showRefusal } from '../enter_method/bank_submission';
import {
  AutomaticPaymentBloc,
  AutomaticPaymentChangedUnsuccessfulState,
  type AutomaticPaymentEvent,
  EditAutomaticPaymentEvent,
  type TypedMethod,
} from './automatic_payment_bloc';

/** Sends a change of automatic payments. A success ends at home; a failure is handed back. */
export function usePlanChange() {
  const send = useSend(useBloc(AutomaticPaymentBloc));
  return async (event: AutomaticPaymentEvent) => {
    const outcome = await send(event);
    loadAccounts(); // a failure may be one of some accounts only, or of the answer alone
    if (outcome instanceof AutomaticPaymentChangedUnsuccessfulState) return outcome;
    if (await showSuccess()) goBackTo();
  };
}

/** Puts a method in place of the one that pays the account. */
export function useMethodChange(account: BillingAccount) {
  const change = usePlanChange();
  return async (method: TypedMethod) => {
    const failure = await change(new EditAutomaticPaymentEvent(account, method));
    if (failure) await showRefusal(failure.message);
  };
}
