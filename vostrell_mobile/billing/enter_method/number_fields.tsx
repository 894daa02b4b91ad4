import { digitsOnly, expirationDateTextFormatter } from '../../../vostrell_ui/formatters';
import { VLCreditCardScanner } from '../../../vostrell_ui/forms/card_scanner_input';
import { Label } from '../../../vostrell_ui/forms/label';
import { TextField, fieldGap } from './payer_fields';

export interface BankAccountEntries {
  routing_number: string;
  account_number: string;
}

export const DigitsField = (field: { caption: string; name: string; maxLength: number }) => (
  <TextField keyboardType="number-pad" inputFormatters={[digitsOnly]} {...field} />
);

export const BankAccountInput = () => (
  <>
    <DigitsField caption="Routing number" name="routing_number" maxLength={9} />
    <DigitsField caption="Account number" name="account_number" maxLength={17} />
  </>
);

export const bankNumbersOf = (entries: BankAccountEntries) => ({
  bankRoutingNumber: entries.routing_number,
  bankAccountNumber: entries.account_number,
});

export const CardNumberField = () => (
  <Label labelText="Card number" margin={fieldGap}>
    <VLCreditCardScanner name="card_number" isRequired />
  </Label>
);

export const ExpirationField = (field: { name: string; initialValue?: string }) => (
  <TextField
    caption="Expiration date"
    hintText="MM/YY"
    keyboardType="number-pad"
    inputFormatters={expirationDateTextFormatter}
    {...field}
  />
);
