import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';

export interface CalendarEvent {
  title: string;
  startDate: Date;
  endDate: Date;
}

/** Elsewhere the calendar's own page saves the event, and the app needs no access. */
const needsPermission = Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17;

/** Offers the event to the customer's calendar, where they save it themselves. */
export async function addToCalendar(event: CalendarEvent): Promise<void> {
  if (needsPermission && !(await requestCalendarPermissionsAsync()).granted) return;
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  await createEventInCalendarAsync({ ...event, timeZone, notes: '', location: '', allDay: false });
}
