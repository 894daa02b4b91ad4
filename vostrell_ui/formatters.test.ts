/*
 * Tests the input formatters by replaying what a customer does in a field. `press` feeds keys one
 * at a time through `formatEdit`, each on the result of the one before, while `paste` sends a
 * whole text as a single edit. Texts and carets are written as one string, with `edit` and `shown`
 * translating to and fro, so the tables check the place of the caret along with the text.
 */
import {
  CreditCardInputFormatter,
  type TextEdit,
  type TextInputFormatter,
  UsNumberTextInputFormatter,
  accessCodeFormatter,
  creditCardTextFormatter,
  currencyInputTextFormatter,
  dateTextFormatter,
  expirationDateTextFormatter,
  formatEdit,
  formatText,
  phoneExtensionTextFormatter,
  phoneTextFormatter,
  timeTextFormatter,
  zipCodeTextFormatter,
} from './formatters';

/** The caret is written as "|". */
const edit = (text: string): TextEdit => ({ text: text.replace('|', ''), caret: text.indexOf('|') });
/**
 * The reverse of `edit`. It works as long as no tested text contains a "|" of its own.
 */
const shown = ({ text, caret }: TextEdit) => `${text.slice(0, caret)}|${text.slice(caret)}`;

/** Types, deletes ("<") and moves the caret home ("^") and right (">") as the customer would. */
function press(formatters: readonly TextInputFormatter[], keys: string, start = '|') {
  // A deletion goes through the formatters like any other edit: for an expiry, "<" turns "12/3|"
  // into the raw "12/|", from which "12|" has to come. Moving the caret changes no text and skips
  // them.
  let value = edit(start);
  for (const key of keys) {
    const [before, after] = shown(value).split('|');
    if (key === '^') value = { ...value, caret: 0 };
    else if (key === '>') value = { ...value, caret: value.caret + 1 };
    else
      value = formatEdit(
        formatters,
        value,
        edit(key === '<' ? `${before.slice(0, -1)}|${after}` : `${before}${key}|${after}`),
      );
  }
  return shown(value);
}
/**
 * The field is empty before, and the caret ends up behind the pasted text. Only the text is
 * returned, so these cases say nothing about the caret.
 */
const paste = (formatters: readonly TextInputFormatter[], text: string) =>
  formatEdit(formatters, edit('|'), edit(`${text}|`)).text;

// Separators are worked out anew after each key. In the card case the 9 goes in behind "411",
// every later digit moves on by one, and the caret lands past the new space. In the phone case the
// first backspace takes only the separator and the second a digit, so 555012 becomes 55012. A
// third decimal is cut off, not rounded.
test.each([
  ['a card number', creditCardTextFormatter, '4111', '4111|'],
  ['a card number', creditCardTextFormatter, '41112', '4111 2|'],
  ['a full card number', creditCardTextFormatter, '41112222333344445', '4111 2222 3333 4444|'],
  [
    'a card number with a digit put in the middle',
    creditCardTextFormatter,
    '411122223333444^>>>9',
    '4119 |1222 2333 3444',
  ],
  ['a card number that starts with 3', creditCardTextFormatter, '371122222233333', '3711 222222 33333|'],
  ['an expiry', expirationDateTextFormatter, '0', '0|'],
  ['an expiry', expirationDateTextFormatter, '123', '12/3|'],
  ['an expiry', expirationDateTextFormatter, '123<', '12|'],
  ['a phone number', phoneTextFormatter, '555', '555|'],
  ['a phone number', phoneTextFormatter, '55501234567', '555-012-3456|'],
  ['one more digit at the front of a phone number', phoneTextFormatter, '3145550123^1', '|314-555-0123'],
  ['letters in a phone number', phoneTextFormatter, '5a5b5c0', '555-0|'],
  ['backspace behind a separator', phoneTextFormatter, '555012^>>>><<', '55|0-12'],
  ['a date', dateTextFormatter, '05152026', '05/15/2026|'],
  ['an amount', currencyInputTextFormatter, '5', '$5|'],
  ['an amount', currencyInputTextFormatter, '.', '$0.|'],
  ['a third decimal', currencyInputTextFormatter, '12.345', '$12.34|'],
  ['a digit before the sign of an amount', currencyInputTextFormatter, '25^1', '$1|25'],
  ['a deleted amount', currencyInputTextFormatter, '5<', '|'],
  ['a time', timeTextFormatter, '130', '1:30|'],
  ['a time', timeTextFormatter, '1030', '10:30|'],
  ['a time', timeTextFormatter, '1030<', '1:03|'],
  ['a time with its half of the day', timeTextFormatter, '1030 pmx', '10:30 pm|'],
  ['an access code', accessCodeFormatter, '12a34567', '123456|'],
  ['an expiry with its whole year', expirationDateTextFormatter, '0720301', '07/2030|'],
])('typing %s', (_, formatters, keys, result) => expect(press(formatters, keys)).toBe(result));

// The new text arrives whole, as a field reports it. Nothing of the old amount may survive the 7,
// and the six asterisks must not count towards the length of the new PIN.
test.each([
  ['an amount typed over a selected one', currencyInputTextFormatter, '$250.00|', '7|', '$7|'],
  [
    'the first digit of another PIN behind the asterisks of the one on file',
    accessCodeFormatter,
    '******|',
    '******1|',
    '1|',
  ],
])('%s replaces it', (_, formatters, before, typed, after) =>
  expect(shown(formatEdit(formatters, edit(before), edit(typed)))).toBe(after),
);

// Pasted text may bring words, spaces and other separators, which are dropped. A leading 1 before
// ten phone digits goes as well: 13145550123 gives 314-555-0123, not 131-455-5012. What is too
// long is cut, as in the ZIP code, and an unfinished half of the day, "1030p", leaves only the
// time.
test.each([
  [creditCardTextFormatter, ' 4111 2222 3333 4444', '4111 2222 3333 4444'],
  [creditCardTextFormatter, '4111-2222-3333-4444, 07/30', '4111 2222 3333 4444'],
  [expirationDateTextFormatter, 'Exp. 07 / 2030', '07/2030'],
  [accessCodeFormatter, '123 456', '123456'],
  [accessCodeFormatter, 'Your Verification code is:123456', '123456'],
  [phoneExtensionTextFormatter, 'ext. 1234567', '1234567'],
  [zipCodeTextFormatter, 'IL 62704-1234', '62704'],
  [phoneTextFormatter, 'Call 314 555 0123', '314-555-0123'],
  [phoneTextFormatter, '13145550123', '314-555-0123'],
  [dateTextFormatter, 'On 05/15/2026', '05/15/2026'],
  [phoneTextFormatter, '(314) 555-0123', '314-555-0123'],
  [phoneTextFormatter, '+13145550123', '314-555-0123'],
  [phoneTextFormatter, '1-314-555-0123', '314-555-0123'],
  [currencyInputTextFormatter, ' $ 1,245.50 ', '$1,245.50'],
  [timeTextFormatter, '1030p', '10:30'],
  [timeTextFormatter, '9:30\u202fPM', '9:30 PM'],
  [timeTextFormatter, 'at noon', ''],
])('pasting', (formatters, text, result) => expect(paste(formatters, text)).toBe(result));

// `formatText` needs no earlier value and no caret, yet must group alike: a card number starting
// with 3 is split into 4, 6 and 5 digits, as when typed.
test('a text that nobody typed takes the same form', () => {
  expect(formatText(UsNumberTextInputFormatter, '5550123456')).toBe('555-012-3456');
  expect(formatText(CreditCardInputFormatter, '371122222233333')).toBe('3711 222222 33333');
});
