/** Tests run with the phone's facilities in memory. */
jest.mock('./platform/storage/secure_storage', () => {
  const values = new Map<string, string>();
  return {
    secureStorage: {
      read: async (key: string) => values.get(key),
      write: async (key: string, value: string | undefined) =>
        void (value === undefined ? values.delete(key) : values.set(key, value)),
    },
  };
});
jest.mock('./platform/outside_services/firebase', () => ({ hasFirebase: () => false }));
jest.mock('./platform/phone/package_info', () => ({
  packageInfo: () => ({ version: '1.2.3', buildNumber: '45' }),
  hasOwnUserAgent: true,
}));
jest.mock('./platform/phone/device_print', () => ({ getDevicePrint: async () => '{"DeviceName":"Test phone"}' }));
jest.mock('./platform/outside_services/analytics', () => ({
  analytics: { logEvent: async () => {}, setUserProperty: async () => {}, setCurrentScreen: async () => {} },
}));
jest.mock('./platform/outside_services/crash_reporting', () => ({
  startCrashReporting: async () => {},
  reportError: jest.fn(),
}));
jest.mock('./platform/outside_services/push_messaging', () => ({
  pushMessaging: {
    getToken: async () => 'push-token-of-the-test-phone'.padEnd(80, '0'),
    receive: async () => {},
    isPermitted: async () => true,
    askForPermission: async () => {},
  },
}));
jest.mock('./platform/storage/preferences', () => {
  const values = new Map<string, unknown>();
  return {
    preferences: {
      read: async (key: string) => values.get(key),
      write: async (key: string, value: unknown) => void values.set(key, value),
    },
  };
});
jest.mock('./platform/phone/biometrics', () => ({
  biometrics: { kinds: async () => [], mayAskAtOnce: false, confirm: async () => false },
}));
jest.mock('./platform/outside_services/remote_config', () => ({
  remoteConfig: { refresh: async () => {}, getString: () => '' },
}));
jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs')); // Jest would take the browser's, which has no network here
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-share', () => ({ open: jest.fn() }));
jest.mock('@expo/vector-icons/MaterialIcons', () => 'Icon');
/** Whatever moves in the kit has arrived. */
jest.mock('./vostrell_ui/motion', () => {
  const { Animated } = jest.requireActual('react-native');
  return { useMotion: (target: number) => new Animated.Value(target), useRun: () => new Animated.Value(1) };
});
/** Native views that a phone draws and Jest can't load. */
jest.mock('./platform/screen/map', () => ({ Map: 'Map' }));
jest.mock('./platform/documents/pdf_view', () => ({ PdfView: 'PdfView' }));
jest.mock('./platform/screen/web_view', () => ({ WebView: 'WebView' }));
