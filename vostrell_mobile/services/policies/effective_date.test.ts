/*
 * Checks which date a policy change gets by environment, before the policy begins and without any
 * details.
 */
import { EffectiveDateUtility } from './effective_date';

test('a change counts from today, in test environments from the day that the service offers', () => {
  // Months count from zero, so 4 is May; this late in the day, a date taken in UTC could already
  // be the 16th.
  jest.useFakeTimers({ now: new Date(2026, 4, 15, 23) });
  const date = (activeEnvironment: string) =>
    EffectiveDateUtility.getEffectiveDate({ activeEnvironment, policyChangeEffectiveDate: '2026-01-01' });
  expect(['prod', 'beta', 'test'].map(date)).toEqual(['2026-05-15', '2026-05-15', '2026-01-01']);
  const notBegun = { activeEnvironment: 'prod', policySummary: { policyStartDate: '2026-06-01T00:00:00Z' } };
  expect(EffectiveDateUtility.getEffectiveDate(notBegun)).toBe('2026-06-01');
  expect(EffectiveDateUtility.getEffectiveDate(undefined)).toBeUndefined();
  jest.useRealTimers();
});
