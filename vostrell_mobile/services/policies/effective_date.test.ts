import { EffectiveDateUtility } from './effective_date';

test('a change counts from today, in test environments from the day that the service offers', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 15, 23) });
  const date = (activeEnvironment: string) =>
    EffectiveDateUtility.getEffectiveDate({ activeEnvironment, policyChangeEffectiveDate: '2026-01-01' });
  expect(['prod', 'beta', 'test'].map(date)).toEqual(['2026-05-15', '2026-05-15', '2026-01-01']);
  expect(EffectiveDateUtility.getEffectiveDate(undefined)).toBeUndefined();
  jest.useRealTimers();
});
