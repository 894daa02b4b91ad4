import { DateFormatter } from '../../../base/date_formatter';

/** When an incident happened, as the customer typed it: "MM/DD/YYYY" and "H:MM AM". */
export interface IncidentMoment {
  date?: string;
  time?: string;
}

/** On the 24-hour clock; nothing for a text that is no time of the 12-hour clock with its half of the day. */
function getHoursMinutes(time = ''): [hours: number, minutes: number] | undefined {
  const [, hours, minutes, half] = /^(0?[1-9]|1[0-2]):([0-5]\d) ?([ap])m$/i.exec(time) ?? [];
  if (!half) return undefined;
  return [(Number(hours) % 12) + (half.toLowerCase() === 'p' ? 12 : 0), Number(minutes)];
}

const daysFromToday = (date?: string) =>
  DateFormatter.isValidDate(date) ? DateFormatter.daysFromToday(DateFormatter.parseToDate(date)!) : undefined;

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const isAfterToday = (date: string) => (daysFromToday(date) ?? 0) > 0;

export function isLaterToday({ date, time }: IncidentMoment): boolean {
  const clock = getHoursMinutes(time);
  return clock !== undefined && daysFromToday(date) === 0 && new Date().setHours(...clock, 0, 0) > Date.now();
}

/** What is wrong with the way that a time is written. */
export function timeError(time: string): string | undefined {
  if (getHoursMinutes(time)) return undefined;
  return /[ap]m/i.test(time) && !DateFormatter.isValidTime(time) ? 'Invalid time' : 'Enter valid time with am / pm';
}

/** As the service wants it: 03/15/2021 21:05:00. The time has passed its check. */
export const timeOfLossAt = ({ date, time }: IncidentMoment) =>
  `${date} ${getHoursMinutes(time)!.map(twoDigits).join(':')}:00`;
