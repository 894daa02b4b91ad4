import { DateFormatter } from './date_formatter';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 15, 16, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2026-05-15', new Date(2026, 4, 15)],
  ['20260515', new Date(2026, 4, 15)],
  ['2026-05-15T00:00:00.000Z', new Date(2026, 4, 15)],
  ['2026-05-15T00:00:00Z00', new Date(2026, 4, 15)],
  ['2026-05-15 23:59:00+0530', new Date(2026, 4, 15)],
  ['05/15/2026', new Date(2026, 4, 15)],
  ['02/29/2024', new Date(2024, 1, 29)],
  ['02/29/2023', undefined],
  ['2026-13-01', undefined],
  ['March 4', undefined],
  ['05/15', undefined],
  ['', undefined],
  [undefined, undefined],
])('reads %s', (text, date) => expect(DateFormatter.parseToDate(text)).toEqual(date));

test('writes the forms of the screens and of the service', () => {
  expect(DateFormatter.longDate('2021-03-04')).toBe('March 4, 2021');
  expect(DateFormatter.toUSDate('2021-03-04T10:00:00Z')).toBe('03/04/2021');
  expect(DateFormatter.toUSDate('2021-03-04', 'EEEE, MMM d')).toBe('Thursday, Mar 4');
  expect(DateFormatter.toyMdDate('03/04/2021')).toBe('2021-03-04');
  expect(DateFormatter.toMMddDate('2021-03-04')).toBe('03/04');
  expect(DateFormatter.longDate('soon')).toBe('soon');
  expect(DateFormatter.toYYYYMMDD('03/04/2021')).toBe('2021-03-04');
  expect(DateFormatter.toYYYYMMDD('soon')).toBeUndefined();
});

test.each([
  ['2026-05-14', 'Yesterday'],
  ['2026-05-15', 'Today'],
  ['2026-05-16', 'Tomorrow'],
  [new Date(2026, 4, 16, 23), 'Tomorrow'],
  ['2026-05-17', 'May 17'],
  ['01/02/2027', 'January 2, 2027'],
  ['soon', 'soon'],
  ['', ''],
  [undefined, ''],
])('shows %s as %s', (value, shown) => expect(DateFormatter.appDate(value)).toBe(shown));

test.each([
  ['2026-06-01', '2026-12-01', 'June 1 to December 1'],
  ['2026-06-01', '2027-06-01', 'June 1, 2026 to June 1, 2027'],
  ['2026-05-16', '2026-11-16', 'May 16 to November 16'],
  ['2026-01-01', '2026-07-01', 'July 1'],
  ['2025-05-16', '2026-05-16', 'Tomorrow'],
  ['2026-01-01', '2027-01-01', 'January 1, 2027'],
  ['2026-05-15', '2026-11-15', 'November 15'],
  [undefined, '2026-11-15', ''],
  ['soon', '2026-11-15', ''],
])('shows the term from %s to %s', (start, end, shown) =>
  expect(DateFormatter.effectiveThroughDate(start, end)).toBe(shown),
);

test('checks typed dates and times', () => {
  for (const date of ['02/29/2024', '12/31/1999'])
    expect([date, DateFormatter.isValidDate(date)]).toEqual([date, true]);
  for (const date of ['02/29/2023', '2/29/2024', '13/01/2024', '2024-02-29', '1/15/20245', 'abcdefghij', '', undefined])
    expect([date, DateFormatter.isValidDate(date)]).toEqual([date, false]);
  for (const time of ['9:05 AM', '12:30pm', '23:59 P'])
    expect([time, DateFormatter.isValidTime(time)]).toEqual([time, true]);
  for (const time of ['24:00 AM', '9:5 AM', '9:05', undefined])
    expect([time, DateFormatter.isValidTime(time)]).toEqual([time, false]);
});

test('counts from today, also over a change of the clock', () => {
  jest.setSystemTime(new Date(2026, 2, 7, 23, 30)); // the night before the clocks go forward
  expect(DateFormatter.daysFromToday(new Date(2026, 2, 9))).toBe(2);
  expect(DateFormatter.getFutureDaysDateFromToday()).toEqual(new Date(2026, 3, 6));
  expect(DateFormatter.getPastDaysDateFromToday()).toEqual(new Date(2026, 1, 5));
  jest.setSystemTime(new Date(2025, 4, 31, 12));
  expect(DateFormatter.getPastMonthsDateFromToday()).toEqual(new Date(2024, 2, 2));
  expect(DateFormatter.getCurrentYearPrefix()).toBe('20');
});
