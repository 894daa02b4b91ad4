import { requireOptionalNativeModule } from 'expo';

interface DevicePrintModule {
  GetDevicePrint(settings: { googleAPIKey: string }): Promise<string | undefined>;
}

/** The device-risk plug-in's answer, a JSON text; nothing when the build has no plug-in. */
export const getDevicePrint = async (settings: { googleAPIKey: string }): Promise<string | undefined> =>
  requireOptionalNativeModule<DevicePrintModule>('DevicePrint')?.GetDevicePrint(settings);
