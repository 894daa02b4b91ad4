import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

export const packageInfo = () => ({ version: nativeApplicationVersion ?? '', buildNumber: nativeBuildVersion ?? '' });

/** Whether the app can tell a service what it is; a browser tells what the browser is. */
export const hasOwnUserAgent = true;
