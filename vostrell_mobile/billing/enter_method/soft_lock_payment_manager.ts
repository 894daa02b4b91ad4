import { Model, number, text } from '../../../base/model';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { preferences } from '../../../platform/storage/preferences';

const key = 'softLockPaymentManagerKey';
const attemptsAllowed = 3;
const lockPeriod = 1_200_000;

type Ecn = string | undefined;

class SoftLockPaymentSnapshot extends Model({
  userEcn: text,
  /** When the last allowed attempt failed, in milliseconds since the epoch. */
  lockedTimeStamp: number,
  attemptsCount: number,
}) {
  get hasExpired() {
    return this.lockedTimeStamp !== undefined && Date.now() - this.lockedTimeStamp > lockPeriod;
  }
  get isLocked() {
    return this.lockedTimeStamp !== undefined && (this.attemptsCount ?? 0) >= attemptsAllowed && !this.hasExpired;
  }
}

/**
 * After three declined bank accounts a customer can enter no other on this device for twenty minutes. The records
 * outlast the sign-out. Trouble with the storage locks nobody out and fails no caller.
 */
export const SoftLockPaymentManager = {
  async countDecline(ecn: Ecn) {
    const record = (await recordOf(ecn)) ?? new SoftLockPaymentSnapshot({ userEcn: ecn });
    const attemptsCount = (record.attemptsCount ?? 0) + 1;
    const lockedTimeStamp = attemptsCount === attemptsAllowed ? Date.now() : undefined;
    await replace(ecn, record.copyWith({ attemptsCount, lockedTimeStamp }));
  },

  async allowsBankAccount(ecn: Ecn): Promise<boolean> {
    await SoftLockPaymentManager.forgetExpiredLock(ecn);
    return !(await recordOf(ecn))?.isLocked;
  },

  clearCount: (ecn: Ecn) => replace(ecn),

  async forgetExpiredLock(ecn: Ecn) {
    if ((await recordOf(ecn))?.hasExpired) await replace(ecn);
  },
};

async function records(): Promise<SoftLockPaymentSnapshot[]> {
  try {
    const stored: unknown[] = JSON.parse((await preferences.read(key)) ?? '[]');
    return stored.map(record => SoftLockPaymentSnapshot.fromJson(record));
  } catch {
    return [];
  }
}

const recordOf = async (ecn: Ecn) => (await records()).find(({ userEcn }) => userEcn === ecn);

async function replace(ecn: Ecn, record?: SoftLockPaymentSnapshot) {
  const others = (await records()).filter(({ userEcn }) => userEcn !== ecn);
  const kept = (record ? [...others, record] : others).map(one => one.toJson());
  await preferences.write(key, kept.length > 0 ? JSON.stringify(kept) : undefined).catch(reportError);
}
