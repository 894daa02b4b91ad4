/*
 * Checks the window of days and the day filled in, with all dates counted from today so that the
 * results do not age. One table covers the production rules, and a separate test covers an
 * environment without them.
 */
import { inDays, iso, slashed } from '../../../sandbox/data/days';
import { AutoPolicyDetails } from '../../services/policy_details/auto_policy_details';
import { effectiveDates } from './effective_dates';

const day = (days: number) => slashed(inDays(days));

/**
 * The three numbers are days from today, in the order start, last change, end. The service's own
 * day is fixed at 3 and shows up only outside production.
 */
const datesOf = (activeEnvironment: string, [start, effective, end]: number[]) =>
  effectiveDates(
    AutoPolicyDetails.fromJson({
      activeEnvironment,
      policyChangeEffectiveDate: iso(inDays(3)),
      policySummary: {
        policyStartDate: iso(inDays(start)),
        effectiveDate: iso(inDays(effective)),
        policyEndDate: iso(inDays(end)),
      },
    }),
  );

// In the last row the policy starts in 45 days, past the usual 30, so the window shrinks to that
// one day.
test.each([
  { term: [-90, -90, 90], first: -30, last: 30, filledIn: 0 },
  { term: [-10, -90, 10], first: -10, last: 10, filledIn: 0 },
  { term: [-20, -5, 90], first: -5, last: 30, filledIn: 0 },
  { term: [-20, 5, 90], first: 5, last: 30, filledIn: 5 },
  { term: [45, 45, 410], first: 45, last: 45, filledIn: 45 },
])('with start, last change and end at $term days, a change takes effect from $first to $last', row => {
  const { validator, initialValue } = datesOf('prod', row.term);
  const refusal = `Please choose ${row.filledIn ? day(row.filledIn) : 'today'} or other valid date`;
  // Tries both edges and the day just outside each.
  const verdicts = [row.first - 1, row.first, row.last, row.last + 1].map(days => validator(day(days)));
  expect(verdicts).toEqual([refusal, undefined, undefined, refusal]);
  expect(initialValue).toBe(day(row.filledIn));
});

test('a test environment starts at the day that the service names, and takes any day of the calendar', () => {
  const { validator, initialValue } = datesOf('test', [-10, -10, 10]);
  expect(initialValue).toBe(day(3));
  // Day 31 lies outside the window yet passes; February 30 fails because it does not exist.
  expect([validator(day(31)), validator('02/30/2027')]).toEqual([undefined, 'Please enter valid date']);
});
