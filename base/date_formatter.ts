/**
 * The one module that reads and writes dates. A date is a calendar day in the customer's time zone, held as its
 * local midnight; the day written in a text counts, whatever time and zone follow it.
 */
const isoDate = /^(\d{4})-?(\d\d)-?(\d\d)(?:[T ][\d:.]+ ?(?:Z0*|[+-][\d:]+)?)?$/;
const usDate = /^(\d\d?)\D(\d\d?)\D(\d+)$/;
const timeOfDay = /^([0-1]?[0-9]|2[0-3]):[0-5][0-9] ?[APap][mM]?$/;

const months = 'January February March April May June July August September October November December'.split(' ');
const weekdays = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');

const padded = (number: number, length = 2) => String(number).padStart(length, '0');

/** What a pattern is made of, the longer pieces first. */
const pieces: Record<string, (date: Date) => string> = {
  yMMMMd: date => `${pieces.MMMMd(date)}, ${date.getFullYear()}`,
  MMMMd: date => `${months[date.getMonth()]} ${date.getDate()}`,
  MMMM: date => months[date.getMonth()],
  MMM: date => months[date.getMonth()].slice(0, 3),
  MM: date => padded(date.getMonth() + 1),
  M: date => String(date.getMonth() + 1),
  yyyy: date => padded(date.getFullYear(), 4),
  y: date => String(date.getFullYear()),
  EEEE: date => weekdays[date.getDay()],
  dd: date => padded(date.getDate()),
  d: date => String(date.getDate()),
  h: date => String(date.getHours() % 12 || 12),
  mm: date => padded(date.getMinutes()),
  a: date => (date.getHours() < 12 ? 'AM' : 'PM'),
};
const anyPiece = new RegExp(Object.keys(pieces).join('|'), 'g');

const format = (date: Date, pattern: string) => pattern.replace(anyPiece, piece => pieces[piece](date));

/** No date for a day that the calendar doesn't have. */
function dayOf(year: string, month: string, day: string): Date | undefined {
  const date = new Date(2000, 0, 1);
  date.setFullYear(Number(year), Number(month) - 1, Number(day));
  return date.getMonth() === Number(month) - 1 && date.getDate() === Number(day) ? date : undefined;
}

function parseToDate(text: string | undefined): Date | undefined {
  const [, year, month, day] = text?.match(isoDate) ?? [];
  if (year) return dayOf(year, month, day);
  const [, usMonth, usDay, usYear] = text?.match(usDate) ?? [];
  return usYear ? dayOf(usYear, usMonth, usDay) : undefined;
}

/** A text that is no date comes back unchanged. */
function rewrite<T extends string | undefined>(text: T, pattern: string): T | string {
  const date = parseToDate(text);
  return date ? format(date, pattern) : text;
}

const daysLater = (date: Date, days: number) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;
/** Calendar days from today to the date, negative in the past. */
const daysFromToday = (date: Date) => dayNumber(date) - dayNumber(new Date());

const isThisYear = (date: Date) => date.getFullYear() === new Date().getFullYear();
const nearToday = new Map([
  [-1, 'Yesterday'],
  [0, 'Today'],
  [1, 'Tomorrow'],
]);
const relative = (date: Date) =>
  nearToday.get(daysFromToday(date)) ?? format(date, isThisYear(date) ? 'MMMMd' : 'yMMMMd');

export const DateFormatter = {
  format,
  parseToDate,
  daysFromToday,
  daysLater,

  /** The date itself, or the end of the range that it lies beyond. */
  nearest: (date: Date, first: Date, last: Date) => (date < first ? first : date > last ? last : date),

  /** Whether the text is a day of the calendar written as MM/DD/YYYY. */
  isValidDate: (text: string | undefined) => /^\d\d\D\d\d\D\d{4}$/.test(text ?? '') && parseToDate(text) !== undefined,
  isValidTime: (text: string | undefined) => text !== undefined && timeOfDay.test(text),

  longDate: <T extends string | undefined>(text: T) => rewrite(text, 'yMMMMd'),
  toUSDate: <T extends string | undefined>(text: T, pattern = 'MM/dd/yyyy') => rewrite(text, pattern),
  toyMdDate: <T extends string | undefined>(text: T) => rewrite(text, 'y-MM-dd'),
  toMMddDate: <T extends string | undefined>(text: T) => rewrite(text, 'MM/dd'),
  /** For requests: nothing rather than a text that is no date. */
  toYYYYMMDD(text: string | undefined): string | undefined {
    const date = parseToDate(text);
    return date && format(date, 'yyyy-MM-dd');
  },

  /** How the app shows a date: "Today", "Tomorrow" or "Yesterday", and the year only when it is another one. */
  appDate(value: Date | string | undefined): string {
    const date = typeof value === 'string' ? parseToDate(value) : value;
    if (date) return relative(date);
    return typeof value === 'string' ? value : '';
  },

  /** How the app shows the term of a policy. */
  effectiveThroughDate(startText: string | undefined, endText: string | undefined): string {
    const start = parseToDate(startText);
    const end = parseToDate(endText);
    if (!start || !end) return '';
    const pattern = isThisYear(start) && isThisYear(end) ? 'MMMMd' : 'yMMMMd';
    const days = daysFromToday(start);
    if (days < 0 && isThisYear(end)) return relative(end);
    return days > 0 ? `${format(start, pattern)} to ${format(end, pattern)}` : format(end, pattern);
  },

  getCurrentYearPrefix: () => String(new Date().getFullYear()).slice(0, 2),
  getFutureDaysDateFromToday: () => daysLater(new Date(), 30),
  getPastDaysDateFromToday: () => daysLater(new Date(), -30),
  getPastMonthsDateFromToday() {
    const today = new Date();
    return new Date(today.getFullYear(), today.getMonth() - 15, today.getDate());
  },
};
