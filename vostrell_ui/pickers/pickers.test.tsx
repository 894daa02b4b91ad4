/*
 * Checks which moment the date and time fields hand to pickMoment and what they write into the
 * form afterwards. The picker is mocked, so the tests set its answer and no dialog opens. Expected
 * values rest on the faked present, 14:30 on May 15, 2026.
 */
import { render } from '@testing-library/react-native';
import { press } from '../../base/testing/press_and_type';
import { VLForm } from '../forms/form';
import { VLFormState } from '../forms/form_state';
import { VLDatePicker } from './date_picker';
import { pickMoment } from './pick_moment';
import { VLTimePicker } from './time_picker';

jest.mock('./pick_moment', () => ({ pickMoment: jest.fn() }));
const pick = jest.mocked(pickMoment);
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 15, 14, 30) });
  pick.mockReset().mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

/**
 * Shared by the tests below, so their fields need different names.
 */
const form = new VLFormState();

// February 30 counts on to March 2. Month 13, day 45 becomes February 14, 2027, which is past
// lastDate, so May 15 is expected.
test.each([
  ['05/02/2026', new Date(2026, 4, 2)],
  ['02/30/2026', new Date(2026, 2, 2)],
  ['13/45/2026', new Date(2026, 4, 15)],
  ['01/01/1999', new Date(2026, 0, 10)],
  ['', new Date(2026, 4, 15)],
])('the calendar opens at %s, or near it', async (initialValue, value) => {
  // The limits carry hours on purpose: they have to arrive as midnight.
  const range = { firstDate: new Date(2026, 0, 10, 9), lastDate: new Date() };
  render(<VLDatePicker initialValue={initialValue} {...range} />);
  await press('Show calendar');
  expect(pick).toHaveBeenCalledWith({
    mode: 'date',
    value,
    minimumDate: new Date(2026, 0, 10),
    maximumDate: new Date(2026, 4, 15),
  });
});

test('a chosen date is written as typed ones are; a closed calendar changes nothing', async () => {
  render(
    <VLForm form={form}>
      <VLDatePicker name="date" useCurrentDate initialValue="01/02/2003" />
    </VLForm>,
  );
  // The picker still answers undefined here, so today's date stays; it has also won over
  // initialValue.
  await press('Show calendar');
  expect(form.getFieldValue('date')).toBe('05/15/2026');
  pick.mockResolvedValue(new Date(2026, 6, 4));
  await press('Show calendar');
  expect(form.getFieldValue('date')).toBe('07/04/2026');
});

test.each([
  ['12:15 AM', 0, '12:15 AM'],
  ['12:15 PM', 12, '12:15 PM'],
  ['1:05 PM', 13, '1:05 PM'],
  ['9:30 pm', 21, '9:30 PM'],
  ['', 14, '2:30 PM'],
])('the clock opens at %s and writes a time with its half of the day', async (initialValue, hour, written) => {
  // Answers with the moment it was opened at, so the written text shows how the typed one was
  // read.
  pick.mockImplementation(async ({ value }) => value);
  render(
    <VLForm form={form}>
      <VLTimePicker name={`time at ${hour}`} initialValue={initialValue} />
    </VLForm>,
  );
  await press('Show time picker');
  expect(pick.mock.lastCall![0].value.getHours()).toBe(hour);
  expect(form.getFieldValue(`time at ${hour}`)).toBe(written);
});
