/*
 * Checks the line that describes an appointment and the calendar entry made from it, with the
 * phone's calendar replaced by a mock.
 */
import { addToCalendar } from '../../../platform/phone/calendar';
import { addAppointmentToCalendar, appointmentLine } from './appointment';

jest.mock('../../../platform/phone/calendar', () => ({ addToCalendar: jest.fn() }));
// Calls recorded by earlier tests would otherwise still count, and the check below that nothing
// was entered would fail.
beforeEach(() => jest.clearAllMocks());

test('the line names the weekday', () => {
  expect(appointmentLine({ appointmentDate: '03/15/2021', appointmentTime: '1:30 p.m.' })).toBe(
    '1:30 p.m. on Monday 03/15/2021',
  );
});

// Noon is the edge case: 12 % 12 is 0, and the 12 added for the afternoon makes it 12 again, not
// 24.
test.each([
  ['03/15/2021', '1:30 p.m.', 13],
  ['2021-03-15', '12:30 p.m.', 12],
  ['03/15/2021', '9:30 a.m.', 9],
])('%s at %s takes an hour of the calendar', async (appointmentDate, appointmentTime, hour) => {
  await addAppointmentToCalendar({ appointmentDate, appointmentTime }, 'Dent & Co');
  expect(addToCalendar).toHaveBeenCalledWith({
    title: 'Appointment with Dent & Co',
    startDate: new Date(2021, 2, 15, hour, 30),
    endDate: new Date(2021, 2, 15, hour + 1, 30),
  });
});

test.each([{ appointmentDate: '03/15/2021', appointmentTime: '' }, { appointmentTime: '9:30 a.m.' }])(
  'half an appointment is not entered: %j',
  async appointment => {
    await addAppointmentToCalendar(appointment, 'Dent & Co');
    expect(addToCalendar).not.toHaveBeenCalled();
  },
);
