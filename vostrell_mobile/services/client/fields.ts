import { readAmount } from '../../../base/amounts';
import { DateFormatter } from '../../../base/date_formatter';
import { type Field, text } from '../../../base/model';

/** An amount to the cent, which the service sends as a number or as a text. Its sums may miss the cent by a hair. */
export const decimal: Field<number | undefined> = {
  read(value) {
    if (value === undefined || value === null) return undefined;
    return Number((typeof value === 'number' ? value : toAmount(value)).toFixed(2));
  },
  write: value => value ?? null,
};

export function toAmount(value: unknown): number {
  const amount = typeof value === 'string' ? readAmount(value) : undefined;
  if (amount === undefined) throw new TypeError('expected an amount');
  return amount;
}

/** A calendar day; none where the text is no date. */
export const day: Field<Date | undefined> = {
  read: (value, json) => DateFormatter.parseToDate(text.read(value, json)),
  write: value => (value ? DateFormatter.format(value, 'MM/dd/yyyy') : null),
};

/** One of these texts, in any letter case; none where the service has another. */
export const oneOf = <T extends string>(...known: T[]): Field<T | undefined> => ({
  read(value, json) {
    const given = text.read(value, json)?.toLowerCase();
    return known.find(one => one.toLowerCase() === given);
  },
  write: value => value ?? null,
});

/** Whatever JSON the service puts there. */
export const anything = <T>(): Field<T | undefined> => ({
  read: value => (value ?? undefined) as T | undefined,
  write: value => value ?? null,
});

/** Goes to the service; what an answer has under its name is passed over. */
export const sentOnly = <T>(field: Field<T | undefined>): Field<T | undefined> => ({ ...field, read: () => undefined });

/** A text that the service may also send as a number or a flag. */
export const textForm: Field<string | undefined> = {
  ...text,
  read: value => (value === undefined || value === null ? undefined : String(value)),
};
