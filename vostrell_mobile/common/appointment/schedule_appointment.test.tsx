/*
 * Plays one booking through on the rendered component: a day, a time, the same day again, then
 * another day. The form is created outside, so that the test can read what the component stored in
 * it.
 */
import { render, screen } from '@testing-library/react-native';
import { DateFormatter } from '../../../base/date_formatter';
import { OverlayHost } from '../../../base/overlay';
import { press } from '../../../base/testing/press_and_type';
import { VLForm } from '../../../vostrell_ui/forms/form';
import { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { ScheduleAppointment } from './schedule_appointment';

const dayIn = (days: number, pattern: string) =>
  DateFormatter.format(DateFormatter.daysLater(new Date(), days), pattern);

test('a time belongs to its day', async () => {
  const form = new VLFormState();
  const onDaySelected = jest.fn();
  // The middle day is written year first, so both spellings have to be parsed, and timesByDay
  // looked up by the text as it stands.
  const days = [dayIn(0, 'MM/dd/yyyy'), dayIn(1, 'yyyy-MM-dd'), dayIn(2, 'MM/dd/yyyy')];
  const timesByDay = { [days[0]]: ['9:00 AM'], [days[1]]: ['1:30 PM'], [days[2]]: [] };
  render(
    <OverlayHost>
      <VLForm form={form}>
        <ScheduleAppointment days={days} timesByDay={timesByDay} onDaySelected={onDaySelected} />
      </VLForm>
    </OverlayHost>,
  );
  expect(screen.getByRole('radio', { name: /Today/, checked: true })).toBeTruthy();
  await press(/Tomorrow/, 'radio');
  await press(/Online scheduling/, 'combobox');
  await press(/1:30 p\.m\./, 'option');
  // Pressing the day that is already selected must keep the time.
  await press(/Tomorrow/, 'radio');
  expect(form.getFieldValue('appointmentTime')).toBe('1:30 p.m.');
  await press(new RegExp(dayIn(2, 'EEEE')), 'radio');
  expect(form.getFieldValue('appointmentTime')).toBe('');
  // One call for each day: the first came without a press, and the repeated press added none.
  expect(onDaySelected.mock.calls).toEqual(days.map(day => [day]));
});
