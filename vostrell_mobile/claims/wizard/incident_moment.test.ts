/*
 * Checks how typed times are read, refused and written for sending, and which moments count as
 * still to come, all against a frozen clock.
 */
import { isAfterToday, isLaterToday, timeError, timeOfLossAt } from './incident_moment';

// Months count from zero, so this is March 15, 2021, at 14:05:30.
beforeAll(() => jest.useFakeTimers({ now: new Date(2021, 2, 15, 14, 5, 30) }));
afterAll(() => jest.useRealTimers());

test.each([
  ['12:30 AM', '00:30:00'],
  ['12:05 PM', '12:05:00'],
  ['1:05 pm', '13:05:00'],
  ['09:05am', '09:05:00'],
])('%s is sent as %s', (time, sent) => {
  expect(timeError(time)).toBeUndefined();
  expect(timeOfLossAt({ date: '03/15/2021', time })).toBe(`03/15/2021 ${sent}`);
});

test.each([
  ['9:05', 'Enter valid time with am / pm'],
  ['9:05 P', 'Enter valid time with am / pm'],
  ['0:05 AM', 'Enter valid time with am / pm'],
  ['13:05 PM', 'Enter valid time with am / pm'],
  ['25:00 PM', 'Invalid time'],
  ['9:65 AM', 'Invalid time'],
])('%s is refused: %s', (time, error) => expect(timeError(time)).toBe(error));

// "2:05 PM" becomes 14:05:00, thirty seconds before the frozen clock, and "2:06 PM" becomes
// 14:06:00, thirty seconds after it.
test.each([
  ['03/15/2021', '2:05 PM', true],
  ['03/15/2021', '2:06 PM', false],
  ['03/14/2021', '11:59 PM', true],
  ['03/15/20', '2:06 PM', true],
])('%s %s is acceptable: %s', (date, time, isAcceptable) => {
  expect(isLaterToday({ date, time })).toBe(!isAcceptable);
});

test('the future begins tomorrow', () => {
  expect(['03/14/2021', '03/15/2021', '03/16/2021'].map(isAfterToday)).toEqual([false, false, true]);
});
