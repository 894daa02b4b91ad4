/*
 * Joins two ways into one form field: typed text goes through the formatters of the text box,
 * while a scanned number is grouped here and written with the field's own `didChange`.
 */
import { scanCard } from '../../platform/phone/card_scanner';
import { CreditCardInputFormatter, creditCardTextFormatter, formatText } from '../formatters';
import { type VLFormFieldProps, useVLFormField } from './field';
import { TextBox } from './text_input';

const scanOptions = {
  keepApplicationTheme: false,
  hideCardIOLogo: true,
  suppressConfirmation: true,
  suppressManualEntry: true,
};

/** The number of a payment card, typed or read by the camera. */
export function VLCreditCardScanner(props: VLFormFieldProps<string>) {
  const field = useVLFormField(props);
  const scan = async () => {
    // A failed scan ends as undefined, just like one without a card, so the entry stays as it was.
    const card = await scanCard(scanOptions).catch(() => console.debug('PlatformException'));
    // The ref is empty once the field has left the screen, which can happen while the scan is
    // awaited.
    if (card?.cardNumber && field.view.current) {
      field.didChange(formatText(CreditCardInputFormatter, card.cardNumber));
    }
  };
  return (
    <TextBox
      field={field}
      inputFormatters={creditCardTextFormatter}
      keyboardType="number-pad"
      autocorrect={false}
      enableSuggestions={false}
      buttonIcon="camera"
      buttonIconSemanticLabel="Scan credit card"
      iconOnTap={scan}
    />
  );
}
