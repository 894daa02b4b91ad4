/*
 * Writes a calendar file with a single event by hand and passes its bytes to shareFile.
 */
import { shareFile } from '../documents/share_file';
import type { CalendarEvent } from './calendar';

/**
 * Takes out dashes, colons and milliseconds but keeps the final Z, which marks the time as UTC; an
 * invalid date throws.
 */
const moment = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');
/**
 * One pass handles the backslash with the other signs, so no added backslash is escaped again.
 */
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/[\r\n]+/g, '\\n');

/** A browser saves the event as a file that calendars open. */
export async function addToCalendar({ title, startDate, endDate }: CalendarEvent): Promise<void> {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Vostrell//Mobile//EN',
    'BEGIN:VEVENT',
    `UID:${moment(startDate)}-${encodeURIComponent(title)}`,
    `DTSTAMP:${moment(new Date())}`,
    `DTSTART:${moment(startDate)}`,
    `DTEND:${moment(endDate)}`,
    `SUMMARY:${escaped(title)}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  const bytes = new TextEncoder().encode(`${lines.join('\r\n')}\r\n`);
  await shareFile({ name: 'appointment.ics', mimeType: 'text/calendar', bytes, title });
}
