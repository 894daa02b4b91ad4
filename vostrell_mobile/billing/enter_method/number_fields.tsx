/*
 * Fields for the numbers of a card or a bank account. BankAccountInput and CardNumberField bind
 * themselves to the form around them, so they must be rendered inside one, while DigitsField and
 * ExpirationField take their name from the caller.
 */
import { digitsOnly, expirationDateTextFormatter } from '../../../vostrell_ui/formatters';
import { VLCreditCardScanner } from '../../../vostrell_ui/forms/card_scanner_input';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { TextField, fieldGap } from './payer_fields';

/**
 * These keys are the names under which the fields register, so a renamed key has to change in
 * form.field and bankNumbersOf as well.
 */
export interface BankAccountEntries {
  routing_number: string;
  account_number: string;
}
export interface CardNumberEntry {
  card_number: string;
}

/**
 * The number pad only chooses a keyboard and does not restrict the text; that is left to
 * digitsOnly.
 */
export const DigitsField = (field: { caption: string; name: string; maxLength: number }) => (
  <TextField keyboardType="number-pad" inputFormatters={[digitsOnly]} {...field} />
);

export function BankAccountInput() {
  const form = useEnclosingForm<BankAccountEntries>();
  return (
    <>
      <DigitsField caption="Routing number" {...form.field('routing_number')} maxLength={9} />
      <DigitsField caption="Account number" {...form.field('account_number')} maxLength={17} />
    </>
  );
}

/**
 * Renames the entries to fit TypedBankAccount. The account type is not among them, as it comes
 * from the chosen tab.
 */
export const bankNumbersOf = (entries: BankAccountEntries) => ({
  bankRoutingNumber: entries.routing_number,
  bankAccountNumber: entries.account_number,
});

/**
 * Stands in its own Label because the scanner takes the place of TextField, and so it has to set
 * isRequired itself.
 */
export function CardNumberField() {
  const form = useEnclosingForm<CardNumberEntry>();
  return (
    <Label labelText="Card number" margin={fieldGap}>
      <VLCreditCardScanner {...form.field('card_number')} isRequired />
    </Label>
  );
}

/**
 * Adds no validator here; parseExpiryMonthYear judges the date when the card request is made.
 */
export const ExpirationField = (field: { name: string; initialValue?: string }) => (
  <TextField
    caption="Expiration date"
    hintText="MM/YY"
    keyboardType="number-pad"
    inputFormatters={expirationDateTextFormatter}
    {...field}
  />
);
