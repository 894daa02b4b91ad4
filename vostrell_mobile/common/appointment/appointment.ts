import { DateFormatter } from '../../../base/date_formatter';
import { addToCalendar } from '../../../platform/phone/calendar';

interface Appointment {
  /** As the shop writes it. */
  appointmentDate?: string;
  /** As the customer read it: "1:30 p.m.". */
  appointmentTime?: string;
}

/** "1:30 p.m. on Monday 03/15/2021" */
export const appointmentLine = ({ appointmentDate = '', appointmentTime = '' }: Appointment) => {
  const day = DateFormatter.parseToDate(appointmentDate);
  return [appointmentTime, 'on', day && DateFormatter.format(day, 'EEEE'), appointmentDate].filter(Boolean).join(' ');
};

/** Enters an hour at the shop; nothing without a day and a time. */
export async function addAppointmentToCalendar({ appointmentDate, appointmentTime }: Appointment, shopName = '') {
  const day = DateFormatter.parseToDate(appointmentDate);
  const [, hour, minute, half] = /^(\d\d?):(\d\d) ?([ap])/i.exec(appointmentTime ?? '') ?? [];
  if (!day || !half) return;
  const hours = (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0);
  const at = (hours: number) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours, Number(minute));
  await addToCalendar({ title: `Appointment with ${shopName}`, startDate: at(hours), endDate: at(hours + 1) });
}
