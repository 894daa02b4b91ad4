import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withPodfile,
  withPodfileProperties,
} from 'expo/config-plugins';

const iosServices = './GoogleService-Info.plist';
const androidServices = './google-services.json';
/** Without the service files of the insurer's Firebase project the app is built, and runs, without Firebase. */
const hasFirebase = existsSync(iosServices) && existsSync(androidServices);

/** Android phones show no map with a wrong key, and end the app without one. */
const googleMapsKey = 'replace-with-the-google-maps-key';

const blue = '#1C57A5';

/** The App Store wants a text for all that a package could ask for, also where the app never does. */
const neverAsked = (what: string) => `Vostrell Mobile does not use your ${what}, and works without this permission.`;

/** What an iPhone says when it asks the customer for a permission. */
const purposes = {
  NSCalendarsUsageDescription: 'Adds your appointment at the repair shop.',
  NSCameraUsageDescription: 'Takes photos of an accident, and reads a VIN or the number of your payment card.',
  NSFaceIDUsageDescription: 'Signs you in without your password.',
  NSLocationWhenInUseUsageDescription: 'Fills in the address where you are, for claims and roadside assistance.',
  NSPhotoLibraryAddUsageDescription: 'Saves your photos of an accident, and the insurance cards that you share.',
  NSPhotoLibraryUsageDescription: 'Saves your photos of an accident.',
};

const config: ExpoConfig = {
  name: 'Vostrell Mobile',
  slug: 'vostrell-mobile',
  version: '1.0.0',
  icon: './assets/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: 'com.example.vostrell.mobile',
    googleServicesFile: hasFirebase ? iosServices : undefined,
    entitlements: { 'aps-environment': 'production' },
    infoPlist: { ...purposes, LSApplicationQueriesSchemes: ['tel', 'mailto', 'maps', 'comgooglemaps'] },
  },
  android: {
    package: 'com.example.vostrell.mobile',
    googleServicesFile: hasFirebase ? androidServices : undefined,
    allowBackup: false, // saved ID cards stay on the phone
    adaptiveIcon: {
      foregroundImage: './assets/adaptive_icon.png',
      monochromeImage: './assets/adaptive_icon.png',
      backgroundColor: blue,
    },
    config: { googleMaps: { apiKey: googleMapsKey } },
    // The calendar's own page saves an appointment.
    blockedPermissions: ['SYSTEM_ALERT_WINDOW', 'READ_CALENDAR', 'WRITE_CALENDAR'].map(
      name => `android.permission.${name}`,
    ),
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    'expo-system-ui', // without it Android ignores the style of the user interface
    'react-native-map-link',
    'expo-secure-store', // its rules keep the app's files out of a move to a new phone, which `allowBackup` does not
    [
      'expo-calendar',
      { calendarPermission: purposes.NSCalendarsUsageDescription, remindersPermission: neverAsked('reminders') },
    ],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 180, backgroundColor: blue }],
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: neverAsked('motion and fitness activity'),
      },
    ],
    ...(hasFirebase ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
  ],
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

/** AppsFlyer's library brings backup settings of its own, and the build stops unless ours are said to hold. */
const withOwnBackupRules: ConfigPlugin = app =>
  withAndroidManifest(app, file => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    application['tools:replace'] = 'android:allowBackup,android:dataExtractionRules,android:fullBackupContent';
    return file;
  });

const podsOnly = '$RNFirebaseDisableSPM = true\n';
/** An iPhone's Firebase links as static frameworks, and those only from its pods. */
const withStaticFirebase: ConfigPlugin = app =>
  withPodfile(
    withPodfileProperties(app, file => {
      file.modResults['ios.useFrameworks'] = 'static';
      return file;
    }),
    file => {
      if (!file.modResults.contents.startsWith(podsOnly))
        file.modResults.contents = podsOnly + file.modResults.contents;
      return file;
    },
  );

export default withStaticFirebase(withOwnBackupRules(withCallsAndEmails(config)));
