import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  requestPermission,
} from '@react-native-firebase/messaging';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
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
    await request();
  },

  isPermitted,

  /** A phone asks its customer only once or twice; after that the app's page in its settings is the only way. */
  async askForPermission(): Promise<void> {
    await request();
    if (!(await isPermitted())) await Linking.openSettings();
  },
};

/** Whether the phone shows the app's notifications. A build without Firebase has nothing to ask for. */
async function isPermitted(): Promise<boolean> {
  return !hasFirebase() || (await hasPermission(getMessaging())) >= AuthorizationStatus.AUTHORIZED;
}

const request = () =>
  Platform.OS === 'ios'
    ? requestPermission(getMessaging())
    : PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
