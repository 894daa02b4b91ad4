/** A text as the field shows it, and the place of its caret. */
export interface TextEdit {
  readonly text: string;
  readonly caret: number;
}
/** Reshapes what the customer types; a refused edit gives the old value back. */
export interface TextInputFormatter {
  formatEditUpdate(oldValue: TextEdit, newValue: TextEdit): TextEdit;
}

/** What a field with these formatters shows after an edit. */
export const formatEdit = (formatters: readonly TextInputFormatter[], oldValue: TextEdit, newValue: TextEdit) =>
  formatters.reduce((edit, formatter) => formatter.formatEditUpdate(oldValue, edit), newValue);

/** A stored or scanned text in the form that typing would have given it. */
export const formatText = (formatter: TextInputFormatter, text: string): string =>
  formatter.formatEditUpdate({ text: '', caret: 0 }, { text, caret: text.length }).text;

export const lengthLimit = (length: number): TextInputFormatter => ({
  formatEditUpdate(oldValue, { text, caret }) {
    if (text.length <= length) return { text, caret };
    if (oldValue.text.length === length) return oldValue;
    return { text: text.slice(0, length), caret: Math.min(caret, length) };
  },
});

/** Phones put curly quotes into what is typed; the insurer's service and the checks of names know the straight ones. */
export const straightQuotes: TextInputFormatter = {
  formatEditUpdate: (_, { text, caret }) => ({ text: text.replace(/[‘’]/g, "'").replace(/[“”]/g, '"'), caret }),
};

const digitsOf = (text: string) => text.replace(/\D/g, '');

const without = (unwanted: RegExp): TextInputFormatter => ({
  formatEditUpdate: (_, { text, caret }) => ({
    text: text.replace(unwanted, ''),
    caret: text.slice(0, caret).replace(unwanted, '').length,
  }),
});
export const digitsOnly = without(/\D/g);
/** Amounts are pasted with their sign and with blanks around them. */
export const bareAmount = without(/\s*\$\s*|^\s+|\s+$/g);

/** What stands before the character with this index. */
type Separators = Readonly<Partial<Record<number, string>>>;

/** A separator comes with the character that follows it; the caret stays behind the same character. */
const grouped = (separatorsOf: (text: string) => Separators): TextInputFormatter => ({
  formatEditUpdate(oldValue, typed) {
    const separators = separatorsOf(typed.text);
    let text = '';
    let { caret } = typed;
    [...typed.text].forEach((character, index) => {
      const separator = separators[index] ?? '';
      text += separator + character;
      if (index <= typed.caret) caret += separator.length;
    });
    // Deleting a separator changes nothing, so the caret has to step over it or would never get past.
    const isStuck = text === oldValue.text && caret === oldValue.caret && /\D/.test(text.charAt(caret - 1));
    return { text, caret: isStuck ? caret - 1 : caret };
  },
});

export const CreditCardInputFormatter = grouped(text =>
  text.startsWith('3') ? { 4: ' ', 10: ' ' } : { 4: ' ', 8: ' ', 12: ' ' },
);
const ExpirationDateTextInputFormatter = grouped(() => ({ 2: '/' }));
export const UsNumberTextInputFormatter = grouped(() => ({ 3: '-', 6: '-', 10: ' ' }));
const DateTextInputFormatter = grouped(() => ({ 2: '/', 4: '/' }));

/** A number that is pasted or filled in by the phone may begin with a bracket or the country code. */
const wholeUsNumber: TextInputFormatter = {
  formatEditUpdate(_, edit) {
    if (!/^\s*(\(|\+|1[\s.-]|1\d{10}$)/.test(edit.text)) return edit;
    const text = digitsOf(edit.text).replace(/^1(?=\d{10}$)/, '');
    return { text, caret: text.length };
  },
};

const CurrencyTextInputFormatter: TextInputFormatter = {
  formatEditUpdate(oldValue, typed) {
    if (/\..{3}/.test(typed.text)) return oldValue;
    const amount = typed.text === '.' ? '0.' : typed.text;
    const text = amount && `$${amount}`;
    return { text, caret: typed.caret + text.length - typed.text.length };
  },
};

const TimeTextInputFormatter: TextInputFormatter = {
  formatEditUpdate(oldValue, newValue) {
    let { text } = newValue;
    if (text.length < 6 && !/\d\d?:\d\d[ap\s]/i.test(text)) text = digitsOf(text).replace(/(?<=\d)(?=\d\d$)/, ':');
    if (text.length >= 5) {
      const time = /(\d\d?:\d\d)(\s)?([ap]m?)?/i.exec(text);
      if (!time) return oldValue;
      text = time[1] + (time[2] ? ' ' : '') + (time[3] ?? '');
    }
    return { text, caret: text.length };
  },
};

// The limit counts what the field shows. What is pasted around the digits must not use it up, so it comes last.
export const creditCardTextFormatter = [digitsOnly, CreditCardInputFormatter, lengthLimit(19)];
export const currencyInputTextFormatter = [bareAmount, CurrencyTextInputFormatter];
/** Cards print the year with two digits or with four. */
export const expirationDateTextFormatter = [digitsOnly, ExpirationDateTextInputFormatter, lengthLimit(7)];
export const accessCodeFormatter = [digitsOnly, lengthLimit(6)];
export const pinFormatter = [digitsOnly, lengthLimit(6)];
export const phoneExtensionTextFormatter = [digitsOnly, lengthLimit(7)];
export const zipCodeTextFormatter = [digitsOnly, lengthLimit(5)];
export const phoneTextFormatter = [wholeUsNumber, digitsOnly, UsNumberTextInputFormatter, lengthLimit(12)];
export const dateTextFormatter = [digitsOnly, DateTextInputFormatter, lengthLimit(10)];
export const timeTextFormatter = [TimeTextInputFormatter];
