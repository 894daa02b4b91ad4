import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

export const packageInfo = () => ({ version: nativeApplicationVersion ?? '', buildNumber: nativeBuildVersion ?? '' });
