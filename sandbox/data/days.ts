/** Days are counted from today, so that the samples never grow old. */
export function inDays(days: number): Date {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days);
}

export const inMonths = (months: number): Date => {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth() + months, 1);
};

const two = (value: number) => String(value).padStart(2, '0');

/** MM/DD/YYYY. */
export const slashed = (day: Date) => [two(day.getMonth() + 1), two(day.getDate()), day.getFullYear()].join('/');

/** YYYY-MM-DD. */
export const iso = (day: Date) => [day.getFullYear(), two(day.getMonth() + 1), two(day.getDate())].join('-');

/** March 5, 2027. */
export const long = (day: Date) => day.toLocaleDateString('en-US', { dateStyle: 'long' });

/** The day written in a text, as MM/DD/YYYY or as YYYY-MM-DD. */
export function dayOf(text: string): Date {
  const [first, second, third] = text.split(/[-/T]/).map(Number);
  return text.includes('/') ? new Date(third, first - 1, second) : new Date(first, second - 1, third);
}
