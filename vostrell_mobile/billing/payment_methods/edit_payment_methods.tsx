import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { logAnalyticsEvent } from '../../common/reports';
import type { PaymentMethod } from '../../services/billing/payment_method';
import { MethodForm, MethodHeading } from '../enter_method/method_form';
import { ExpirationField } from '../enter_method/number_fields';
import {
  type AddressEntries,
  BillingAddress,
  type NameEntries,
  Names,
  ZipField,
  bankPayerOf,
  payerOf,
} from '../enter_method/payer_fields';
import { EditBankAccount, EditCard } from './payment_method_bloc';
import { type DefaultEntry, SetAsDefaultPaymentMethod, useSaveMethod } from './save_method';

type CardEntries = NameEntries & DefaultEntry & { exp_date: string; zip: string };
type BankEntries = NameEntries & DefaultEntry & AddressEntries;

const tell = (message: string) => showAlert({ message });

export function EditCardPaymentMethod({ method }: { method: PaymentMethod }) {
  const form = useVLForm<CardEntries>();
  const save = useSaveMethod(tell);

  function submit({ exp_date: expirationDate, zip, preferred, ...names }: CardEntries, resetDrag: ResetDrag) {
    logAnalyticsEvent('Edit card payment');
    return save(
      new EditCard(method, { payer: payerOf({ ...names, zip_code: zip }), expirationDate, preferred }),
      resetDrag,
    );
  }

  return (
    <MethodForm pageTitle="Credit / Debit card" form={form} onSubmit={submit}>
      <MethodHeading method={method} />
      <Names payer={method.payer?.without('middleName')} />
      <ExpirationField
        {...form.field('exp_date')}
        initialValue={method.expirationDate?.replace(/\/\d\d(\d\d)$/, '/$1')}
      />
      <ZipField {...form.field('zip')} initialValue={method.payer?.postalCode} />
      <Label helperText="To update the card number, remove the payment method then add it again." />
      <SetAsDefaultPaymentMethod preferred={method.preferred} />
    </MethodForm>
  );
}

export function EditBankPaymentMethod({ method }: { method: PaymentMethod }) {
  const form = useVLForm<BankEntries>();
  const save = useSaveMethod(tell);

  function submit(entries: BankEntries, resetDrag: ResetDrag) {
    logAnalyticsEvent('Edited Bank account');
    return save(
      new EditBankAccount(method, { payer: bankPayerOf(entries, method.payer), preferred: entries.preferred }),
      resetDrag,
    );
  }

  return (
    <MethodForm pageTitle="Edit bank account" form={form} onSubmit={submit}>
      <MethodHeading method={method} />
      <Names payer={method.payer} />
      <BillingAddress payer={method.payer} />
      <Label helperText="To edit your routing number or account number, please remove this payment method and add a new account" />
      <SetAsDefaultPaymentMethod preferred={method.preferred} />
    </MethodForm>
  );
}
