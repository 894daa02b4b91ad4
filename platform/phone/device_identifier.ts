import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

/** What the phone is known by to this app's maker. */
export const deviceIdentifier = async () => ({
  platform: Platform.OS === 'android' ? 'Android' : 'IOS',
  identifier: Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? ''),
});
