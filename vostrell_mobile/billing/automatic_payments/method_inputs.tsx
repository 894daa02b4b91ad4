/*
 * Puts together the fields for a card or a bank account that is to pay automatically, and converts
 * what was entered into the typed method that the requests are built from. Both field groups share
 * the names, the address and the closing agreement. They need a form around them, which holds the
 * entries, and that form's page calls the matching converter on submit.
 */
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import type { Payer } from '../../services/billing/payer';
import type { TypedBankAccount } from '../enter_method/bank_submission';
import type { TypedCard } from '../enter_method/card_request';
import {
  type BankAccountEntries,
  BankAccountInput,
  type CardNumberEntry,
  CardNumberField,
  DigitsField,
  ExpirationField,
  bankNumbersOf,
} from '../enter_method/number_fields';
import {
  type AddressEntries,
  BillingAddress,
  type NameEntries,
  Names,
  bankPayerOf,
  payerOf,
} from '../enter_method/payer_fields';
import { AutomaticPaymentDisclaimer } from './authorization_agreement';

/**
 * The keys are the names under which the fields register with the form, so renaming one means
 * changing its field and its converter too.
 */
export type CardEntries = NameEntries & AddressEntries & CardNumberEntry & { exp_date: string; cvv: string };
export type BankEntries = NameEntries & AddressEntries & BankAccountEntries;

interface InputProps {
  /** What the names and the address begin with. */
  payer?: Partial<Payer>;
  /**
   * Passed through to the agreement, where true adds the note that payments start with the next
   * billing cycle.
   */
  beginsNextCycle: boolean;
}

/**
 * Takes the form from its surroundings, so it has to be rendered inside one whose entries are
 * `CardEntries`.
 */
export function CardPaymentMethodInput({ payer, beginsNextCycle }: InputProps) {
  const form = useEnclosingForm<CardEntries>();
  return (
    <>
      <Names payer={payer} />
      <BillingAddress payer={payer} />
      <CardNumberField />
      <ExpirationField {...form.field('exp_date')} />
      <DigitsField caption="CVV" {...form.field('cvv')} maxLength={4} />
      <AutomaticPaymentDisclaimer type="CARD" beginsNextCycle={beginsNextCycle} />
    </>
  );
}

/**
 * Only renames and groups the entries; the form has to have validated them before.
 */
export const cardOf = (entries: CardEntries): TypedCard => ({
  cardNumber: entries.card_number,
  expirationDate: entries.exp_date,
  cvv: entries.cvv,
  payer: payerOf(entries),
});

export const BankPaymentMethodInput = ({ payer, beginsNextCycle }: InputProps) => (
  <>
    <Names payer={payer} />
    <BillingAddress payer={payer} />
    <BankAccountInput />
    <AutomaticPaymentDisclaimer type="EFT" beginsNextCycle={beginsNextCycle} />
  </>
);

/** The kind may come in any of the spellings that the service has stored: "Savings", "SAVINGS", "SAVING". */
export const bankAccountOf = (entries: BankEntries, kind: string | undefined, stored?: Payer): TypedBankAccount => ({
  ...bankNumbersOf(entries),
  bankAccountType: kind?.toUpperCase().startsWith('SAVING') ? 'SAVINGS' : 'CHECKING',
  payer: bankPayerOf(entries, stored),
});
