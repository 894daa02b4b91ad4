import { reportError } from '../../platform/outside_services/crash_reporting';
import { secureStorage } from '../../platform/storage/secure_storage';

/** What the device's secure storage keeps from one start of the app to the next. */
export const lastingSettings = [
  'ecn',
  'guid',
  'userName',
  'rememberUsername',
  'deviceToken',
  'bioAuthEnabled',
  'bioAuthRegistered',
  'shouldShowEnrollScreen',
  'bioAuthDataUsername',
  'bioAuthDataPassword',
  'pushDeviceToken',
  'notificationStatus',
  'onboarding_skipped',
  'challenge_skipped',
  'dateOfLastReview',
] as const;
export type SettingKey = (typeof lastingSettings)[number] | 'tokens';

export const AppSettingsProvider = {
  /** A value that the device cannot read counts as absent: none of them is needed to use the app. */
  async getValue(key: SettingKey): Promise<string | undefined> {
    try {
      return await secureStorage.read(key);
    } catch (error) {
      reportError(error);
    }
  },

  /** An absent value deletes the key. */
  saveValue: (key: SettingKey, value: string | undefined): Promise<void> => secureStorage.write(key, value),

  /** Who signed in here last, when both numbers are known. */
  async lastCustomer(): Promise<{ ecn: string; guid: string } | undefined> {
    const ecn = await this.getValue('ecn');
    const guid = await this.getValue('guid');
    return ecn && guid ? { ecn, guid } : undefined;
  },
};
