/** Tests run with the phone's facilities in memory. */
jest.mock('./platform/secure_storage', () => {
  const values = new Map<string, string>();
  return {
    secureStorage: {
      read: async (key: string) => values.get(key),
      write: async (key: string, value: string | undefined) =>
        void (value === undefined ? values.delete(key) : values.set(key, value)),
    },
  };
});
jest.mock('./platform/firebase', () => ({ hasFirebase: () => false }));
jest.mock('./platform/package_info', () => ({ packageInfo: () => ({ version: '1.2.3', buildNumber: '45' }) }));
jest.mock('./platform/device_print', () => ({ getDevicePrint: async () => '{"DeviceName":"Test phone"}' }));
jest.mock('./platform/analytics', () => ({
  analytics: { logEvent: async () => {}, setUserProperty: async () => {}, setCurrentScreen: async () => {} },
}));
jest.mock('./platform/crash_reporting', () => ({ startCrashReporting: async () => {}, reportError: jest.fn() }));
