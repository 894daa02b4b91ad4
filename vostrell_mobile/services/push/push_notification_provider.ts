import { pushMessaging } from '../../../platform/outside_services/push_messaging';
import { deviceIdentifier } from '../../../platform/phone/device_identifier';
import { AccountsProvider, type NotificationDeviceResponse } from '../accounts/accounts_provider';
import { AppSettingsProvider } from '../app_settings';
import type { User } from '../identity/user';

const { getValue, saveValue } = AppSettingsProvider;

/** The service knows a device by the end of its token. */
const idOf = (token: string) => token.slice(-64);

/** Ties this device to the customer's account, so that push messages reach it. */
export const PushNotificationProvider = {
  async isPushEnabled(): Promise<boolean> {
    return Boolean(await getValue('pushDeviceToken')) && (await getValue('notificationStatus')) === 'true';
  },

  async registerDevice(user: User | undefined): Promise<NotificationDeviceResponse | undefined> {
    const ecn = user?.ecn;
    const token = ecn && (await retrieveFcmToken(ecn));
    if (!ecn || !token) return undefined;
    if (!(await getValue('notificationStatus'))) await saveValue('notificationStatus', 'true');
    const { platform, identifier } = await deviceIdentifier();
    const body = { channelType: 'GCM', token, platform, deviceIdentifier: identifier };
    return AccountsProvider.registerDevice(body, ecn, idOf(token));
  },
};

/** A replaced token is taken off the account. */
async function retrieveFcmToken(ecn: string): Promise<string | undefined> {
  const token = await pushMessaging.getToken();
  const known = await getValue('pushDeviceToken');
  if (token === known) return token;
  if (known) await AccountsProvider.unregisterDevice(idOf(known), ecn);
  await saveValue('pushDeviceToken', token);
  return token;
}
