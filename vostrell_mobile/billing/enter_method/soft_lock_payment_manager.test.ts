/*
 * Checks the lock through the record that SoftLockPaymentManager keeps in the preferences:
 * declines count per customer, the third one blocks, and a success or the passing of time lifts
 * the block. The clock is faked and the record emptied before each test, so stamps and counts can
 * be foretold.
 */
import { preferences } from '../../../platform/storage/preferences';
import { SoftLockPaymentManager } from './soft_lock_payment_manager';

const { countDecline, allowsBankAccount: mayTry, clearCount } = SoftLockPaymentManager;
const key = 'softLockPaymentManagerKey';

async function decline(ecn: string, times: number) {
  // One at a time: each decline reads the stored list and writes it back, so parallel calls could
  // lose counts.
  for (let count = 0; count < times; count++) await countDecline(ecn);
}

beforeEach(() => {
  jest.useFakeTimers({ now: 5000 });
  return preferences.write(key, undefined);
});
afterEach(() => jest.restoreAllMocks());

test('the third decline locks that customer alone, for twenty minutes', async () => {
  await decline('1', 2);
  expect(await mayTry('1')).toBe(true);
  await decline('1', 1);
  expect(await preferences.read(key)).toBe('[{"userEcn":"1","lockedTimeStamp":5000,"attemptsCount":3}]');

  jest.advanceTimersByTime(1_200_000);
  // Exactly 1,200,000 ms after the lock it still holds, because expiry needs more than the period.
  expect([await mayTry('1'), await mayTry('2')]).toEqual([false, true]);
  jest.advanceTimersByTime(1);
  expect([await mayTry('1'), await preferences.read(key)]).toEqual([true, undefined]);
});

test('a success clears the count of its customer alone', async () => {
  await decline('1', 2);
  await decline('2', 2);
  await clearCount('1');
  await decline('1', 1);
  await decline('2', 1);
  expect([await mayTry('1'), await mayTry('2')]).toEqual([true, false]);
});

test.each(['[{"userEcn":', '{}', '[7]'])('the record %j counts as none', async stored => {
  await preferences.write(key, stored);
  expect(await mayTry('1')).toBe(true);
  await decline('1', 3);
  expect(await mayTry('1')).toBe(false);
});

test('a record that cannot be written fails no caller', async () => {
  jest.spyOn(preferences, 'write').mockRejectedValue(new Error('The disk is full'));
  await expect(clearCount('1')).resolves.toBeUndefined();
});
