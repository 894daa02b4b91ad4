import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const iosServices = './GoogleService-Info.plist';
const androidServices = './google-services.json';
/** Without the service files of the insurer's Firebase project the app is built, and runs, without Firebase. */
const hasFirebase = existsSync(iosServices) && existsSync(androidServices);

const config: ExpoConfig = {
  name: 'Vostrell Mobile',
  slug: 'vostrell-mobile',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: 'com.example.vostrell.mobile',
    googleServicesFile: hasFirebase ? iosServices : undefined,
    entitlements: { 'aps-environment': 'production' },
    infoPlist: {
      LSApplicationQueriesSchemes: ['tel', 'mailto', 'maps', 'comgooglemaps'],
      NSLocationWhenInUseUsageDescription: 'Fills in the address where you are, for claims and roadside assistance.',
    },
  },
  android: {
    package: 'com.example.vostrell.mobile',
    googleServicesFile: hasFirebase ? androidServices : undefined,
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [...(hasFirebase ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : [])],
  experiments: { reactCompiler: true },
};

/** Android tells the app whether a call or an e-mail can be opened only when the manifest names them. */
const withCallsAndEmails: ConfigPlugin = app =>
  withAndroidManifest(app, file => {
    file.modResults.manifest.queries.push({
      intent: ['tel', 'mailto'].map(scheme => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    });
    return file;
  });

export default withCallsAndEmails(config);
