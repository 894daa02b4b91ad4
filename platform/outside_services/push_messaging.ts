import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  requestPermission,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';
import { hasFirebase } from './firebase';

/** Gets a message, and whether it came while the app was in use or was what the customer opened the app with. */
type Receiver = (message: object, inForeground: boolean) => void;

export const pushMessaging = {
  /** The address of this device for push messages; none in a build without Firebase. */
  getToken: async (): Promise<string | undefined> => (hasFirebase() ? getToken(getMessaging()) : undefined),

  /** Hands over what arrives from now on, and asks the customer for the permission if that has not happened yet. */
  async receive(handle: Receiver): Promise<void> {
    if (!hasFirebase()) return;
    const messaging = getMessaging();
    onMessage(messaging, message => handle(message, true));
    onNotificationOpenedApp(messaging, message => handle(message, false));
    const launchMessage = await getInitialNotification(messaging);
    if (launchMessage) handle(launchMessage, false);
    if (Platform.OS === 'ios') await requestPermission(messaging);
    else await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  },
};
