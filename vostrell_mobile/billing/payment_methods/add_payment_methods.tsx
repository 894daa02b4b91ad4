import { type ComponentProps, useState } from 'react';
import { useBloc } from '../../../base/bloc_react';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { logAnalyticsEvent } from '../../common/reports';
import { useSignedInCustomer } from '../../services/signed_in_customer';
import { maySubmitBankAccount, showRefusal } from '../enter_method/bank_submission';
import { fullTypes } from '../enter_method/method_limit';
import { type BankAccountKind, MethodTabs } from '../enter_method/method_tabs';
import {
  type BankAccountEntries,
  BankAccountInput,
  CardNumberField,
  type CardNumberEntry,
  ExpirationField,
  bankNumbersOf,
} from '../enter_method/number_fields';
import {
  type AddressEntries,
  BillingAddress,
  type NameEntries,
  Names,
  ZipField,
  bankPayerOf,
  payerOf,
} from '../enter_method/payer_fields';
import { AddBankAccount, AddCard, PaymentMethodBloc } from './payment_method_bloc';
import { type DefaultEntry, SetAsDefaultPaymentMethod, useSaveMethod } from './save_method';

type CardEntries = NameEntries & DefaultEntry & CardNumberEntry & { expiration_date: string; zip_code: string };
type BankEntries = NameEntries & DefaultEntry & AddressEntries & BankAccountEntries;

/** Saves a new card or bank account, and hands it back. */
export function AddPaymentMethods() {
  const { user } = useSignedInCustomer();
  const list = useBloc(PaymentMethodBloc);
  const [savedBefore] = useState(() => list.state.data ?? []);
  const save = useSaveMethod(showRefusal);

  function addCard(entries: CardEntries, resetDrag: ResetDrag) {
    logAnalyticsEvent('Added a new card');
    const { card_number: cardNumber, expiration_date: expirationDate, preferred } = entries;
    return save(
      new AddCard({ cardNumber, expirationDate, cvv: '', payer: payerOf(entries) }, preferred, savedBefore),
      resetDrag,
    );
  }

  async function addBankAccount(entries: BankEntries, kind: BankAccountKind, resetDrag: ResetDrag) {
    logAnalyticsEvent(`Added ${kind} account`);
    if (!(await maySubmitBankAccount())) return;
    const account = { ...bankNumbersOf(entries), bankAccountType: kind, payer: bankPayerOf(entries) };
    await save(new AddBankAccount(account, entries.preferred, savedBefore), resetDrag);
  }

  return (
    <MethodTabs
      blockedType={fullTypes(savedBefore).at(0)}
      onCard={addCard}
      onBank={addBankAccount}
      cardFields={<CardFields payer={user} />}
      bankFields={
        <>
          <Names payer={user} />
          <BillingAddress />
          <BankAccountInput />
          <SetAsDefaultPaymentMethod />
        </>
      }
    />
  );
}

function CardFields({ payer }: ComponentProps<typeof Names>) {
  const form = useEnclosingForm<CardEntries>();
  return (
    <>
      <Names payer={payer} />
      <CardNumberField />
      <ExpirationField {...form.field('expiration_date')} />
      <ZipField {...form.field('zip_code')} />
      <SetAsDefaultPaymentMethod />
    </>
  );
}
