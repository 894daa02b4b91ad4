import { secureStorage } from '../../platform/storage/secure_storage';

/** Everything that the app keeps in the device's secure storage. */
export type SettingKey =
  | 'tokens'
  | 'ecn'
  | 'guid'
  | 'userName'
  | 'rememberUsername'
  | 'deviceToken'
  | 'bioAuthEnabled'
  | 'bioAuthRegistered'
  | 'shouldShowEnrollScreen'
  | 'bioAuthDataUsername'
  | 'bioAuthDataPassword'
  | 'pushDeviceToken'
  | 'notificationStatus'
  | 'onboarding_skipped'
  | 'challenge_skipped'
  | 'dateOfLastReview';

export const AppSettingsProvider = {
  getValue: (key: SettingKey): Promise<string | undefined> => secureStorage.read(key),

  /** An absent value deletes the key. */
  saveValue: (key: SettingKey, value: string | undefined): Promise<void> => secureStorage.write(key, value),

  /** Who signed in here last, when both numbers are known. */
  async signalMap(): Promise<{ ecn: string; guid: string } | undefined> {
    const ecn = await this.getValue('ecn');
    const guid = await this.getValue('guid');
    return ecn && guid ? { ecn, guid } : undefined;
  },
};
