import { applicationId } from 'expo-application';
import { requestReview } from 'expo-store-review';
import { Linking, Platform } from 'react-native';

export const storeReview = {
  /** The store that the app comes from. */
  store: Platform.OS as 'ios' | 'android' | undefined,

  /** On iPhones the system asks inside the app, elsewhere the store opens. */
  async request(): Promise<void> {
    if (Platform.OS === 'ios') await requestReview();
    else await Linking.openURL(`market://details?id=${applicationId}`);
  },
};
