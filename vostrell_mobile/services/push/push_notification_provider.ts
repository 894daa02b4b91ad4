import { pushMessaging } from '../../../platform/outside_services/push_messaging';
import { deviceIdentifier } from '../../../platform/phone/device_identifier';
import { AccountsProvider, type NotificationDeviceResponse } from '../accounts/accounts_provider';
import { AppSettingsProvider } from '../app_settings';
import { isOutcomeUnknown } from '../client/exceptions';
import type { User } from '../identity/user';

const { getValue, saveValue } = AppSettingsProvider;

/** The service knows a device by the end of its token. */
const keyOf = ({ ecn = '', token }: { ecn?: string; token: string }) => ({ ecn, deviceIdentifier: token.slice(-64) });

type Outcome = 'done' | 'refused' | 'unconfirmed';
const failureOf = (response: NotificationDeviceResponse) => (isOutcomeUnknown(response) ? 'unconfirmed' : 'refused');

/** Ties this device to the customer's account, so that push messages reach it. */
export const PushNotificationProvider = {
  async isPushEnabled(): Promise<boolean> {
    return Boolean(await getValue('pushDeviceToken')) && (await getValue('notificationStatus')) === 'true';
  },

  /** They are, until the customer switches them off. */
  isWanted: async () => (await getValue('notificationStatus')) !== 'false',

  /** A device without a token has nothing to register. */
  async switchOn(user: User | undefined): Promise<Outcome> {
    const response = (await getValue('pushDeviceToken')) ? undefined : await this.registerDevice(user);
    if (response && response.statusCode !== 202) return failureOf(response);
    await saveValue('notificationStatus', 'true');
    return 'done';
  },

  async switchOff(user: User | undefined): Promise<Outcome> {
    const token = await getValue('pushDeviceToken');
    if (token) {
      const response = await AccountsProvider.unregisterDevice(keyOf({ ecn: user?.ecn, token }));
      if (response.statusCode !== 204) return failureOf(response);
      await saveValue('pushDeviceToken', '');
    }
    await saveValue('notificationStatus', 'false');
    return 'done';
  },

  async registerDevice(user: User | undefined): Promise<NotificationDeviceResponse | undefined> {
    const ecn = user?.ecn;
    const token = ecn && (await retrieveFcmToken(ecn));
    if (!ecn || !token) return undefined;
    if (!(await getValue('notificationStatus'))) await saveValue('notificationStatus', 'true');
    const { platform, identifier } = await deviceIdentifier();
    const body = { channelType: 'GCM', token, platform, deviceIdentifier: identifier };
    const response = await AccountsProvider.registerDevice(keyOf({ ecn, token }), body);
    // The stored token says that the service knows this device.
    if (response.statusCode === 202) await saveValue('pushDeviceToken', token);
    return response;
  },
};

/** A replaced token is taken off the account. */
async function retrieveFcmToken(ecn: string): Promise<string | undefined> {
  const token = await pushMessaging.getToken();
  const known = await getValue('pushDeviceToken');
  if (known && known !== token) {
    await AccountsProvider.unregisterDevice(keyOf({ ecn, token: known }));
    await saveValue('pushDeviceToken', undefined);
  }
  return token;
}
