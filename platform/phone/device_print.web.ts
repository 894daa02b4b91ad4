/** A browser has no device-risk plug-in; this says what a page can see. */
export const getDevicePrint = async (_settings: { googleAPIKey: string }): Promise<string | undefined> =>
  JSON.stringify({
    DeviceSystemName: 'Browser',
    DeviceModel: navigator.platform,
    DeviceName: 'Browser',
    ScreenSize: `${screen.width}x${screen.height}`,
    Languages: navigator.language,
    Emulator: 0,
    Compromised: 0,
    TIMESTAMP: new Date().toISOString(),
  });
