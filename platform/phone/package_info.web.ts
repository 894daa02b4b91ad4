/*
 * Reports the version in the Expo configuration and a fixed build number.
 */
import Constants from 'expo-constants';

export const packageInfo = () => ({ version: Constants.expoConfig?.version ?? '', buildNumber: '0' });

export const hasOwnUserAgent = false;
