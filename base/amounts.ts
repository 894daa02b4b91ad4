const amount = /^-?\$?(?:(?:\d{1,3}(?:,\d{3})+|\d+)(?:\.\d*)?|\.\d+)$/;

/** The one strict reader of amounts: digits, thousands separators in their places, decimals; else nothing. */
export function readAmount(text: string | undefined): number | undefined {
  const trimmed = text?.trim() ?? '';
  return amount.test(trimmed) ? Number(trimmed.replace(/[$,]/g, '')) : undefined;
}

/** The first amount with cents in a display text, such as "$1,234.56 a month". */
export const amountIn = (text: string | undefined): number | undefined =>
  readAmount(text?.match(/[\d,.]*\.\d\d(?!\d)/)?.[0]);

/** $1,234.50 */
export const currency = (value: number): string =>
  value.toLocaleString('en-US', { style: 'currency', currency: 'USD' });

export const isNumeric = (text: string | undefined) => /^\s*[+-]?(\d+\.?\d*|\.\d+)\s*$/.test(text ?? '');
