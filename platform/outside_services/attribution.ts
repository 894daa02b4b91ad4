import { NativeModules, Platform } from 'react-native';

export const attribution = {
  /** A build without the attribution service attributes nothing. */
  async start(developerKey: string, appStoreId: string): Promise<void> {
    if (!NativeModules.RNAppsFlyer) return;
    const { default: appsFlyer } = await import('react-native-appsflyer'); // fails to load in such a build
    await appsFlyer.initSdk({
      devKey: developerKey,
      appId: Platform.OS === 'ios' ? appStoreId : undefined,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: false,
    });
  },
};
