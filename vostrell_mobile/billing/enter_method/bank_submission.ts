import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import type { Payer } from '../../services/billing/payer';
import { signedInCustomer } from '../../services/signed_in_customer';
import { NachaHelper } from './nacha_helper';
import { SoftLockPaymentManager } from './soft_lock_payment_manager';

export interface TypedBankAccount {
  bankRoutingNumber?: string;
  bankAccountNumber?: string;
  bankAccountType?: string;
  payer: Payer;
}

/** Asked before a bank account is sent; tells a customer who is locked why not. */
export async function maySubmitBankAccount(): Promise<boolean> {
  if (await SoftLockPaymentManager.allowsBankAccount(signedInCustomer().ecn)) return true;
  await showAlert({
    message:
      'For your security, we temporarily removed the ability to add a new checking or savings account. Please use a credit/debit card or try again later.',
  });
  return false;
}

/** A decline counts towards the lock, and a success clears the count. Nobody waits for the record. */
export function countBankAnswer(ecn: string | undefined, answer: { statusCode?: number; message?: string }) {
  if (answer.statusCode === 200) void SoftLockPaymentManager.clearCount(ecn);
  else if (NachaHelper.isErrorFromNacha(answer.message)) void SoftLockPaymentManager.countDecline(ecn);
}

/** Tells why a new payment method was not taken, and what else there is to say. */
export function showRefusal(message: string, more: readonly string[] = []) {
  NachaHelper.callAnalytics(message);
  const paragraphs = [NachaHelper.parseNachaErrorMessage(message), ...more].filter(Boolean);
  return showAlert({ message: paragraphs.join('\n\n') });
}
