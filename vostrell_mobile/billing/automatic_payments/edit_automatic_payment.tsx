/*
 * Two pages let the customer correct the method that already pays, one for a bank account and one
 * for a card. Each fills the payer fields from the stored method, turns the submitted entries into
 * a typed method and hands it to the shared change hook, along with the callback that resets the
 * drag bar.
 */
import { useVLForm } from '../../../vostrell_ui/forms/form';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { logAnalyticsEvent } from '../../common/reports';
import type { BillingAccount } from '../../services/billing/billing_account';
import { maySubmitBankAccount } from '../enter_method/bank_submission';
import { MethodForm, MethodHeading } from '../enter_method/method_form';
import {
  type BankEntries,
  BankPaymentMethodInput,
  type CardEntries,
  CardPaymentMethodInput,
  bankAccountOf,
  cardOf,
} from './method_inputs';
import { useMethodChange } from './use_plan_change';

export function EditAutomaticPaymentBank({ account }: { account: BillingAccount }) {
  const method = account.payPlan.paymentMethod;
  const form = useVLForm<BankEntries>();
  const change = useMethodChange(account);

  async function submit(entries: BankEntries, resetDrag: ResetDrag) {
    logAnalyticsEvent('Selected Edit Automatic Payment Bank account');
    // Nothing is sent unless the check for bank accounts agrees. The form does not ask for the
    // kind of account, so the stored one is kept: "saving" is sent as SAVINGS, a missing kind as
    // CHECKING.
    if (await maySubmitBankAccount())
      await change(bankAccountOf(entries, method?.bankAccountType, method?.payer), resetDrag);
  }

  return (
    <MethodForm pageTitle="Bank account" form={form} onSubmit={submit}>
      <MethodHeading method={method} />
      <BankPaymentMethodInput payer={method?.payer} beginsNextCycle={!account.isSapBillingAccount} />
    </MethodForm>
  );
}

export function EditAutomaticPaymentCard({ account }: { account: BillingAccount }) {
  const method = account.payPlan.paymentMethod;
  const form = useVLForm<CardEntries>();
  const change = useMethodChange(account);

  function submit(entries: CardEntries, resetDrag: ResetDrag) {
    logAnalyticsEvent('Selected Edit Automatic Payment Credit card');
    return change(cardOf(entries), resetDrag);
  }

  // The card form begins without the stored middle name. The note about the next cycle shows only
  // for accounts that are not SAP.
  return (
    <MethodForm pageTitle="Credit / Debit card" form={form} onSubmit={submit}>
      <MethodHeading method={method} />
      <CardPaymentMethodInput
        payer={method?.payer?.without('middleName')}
        beginsNextCycle={!account.isSapBillingAccount}
      />
    </MethodForm>
  );
}
