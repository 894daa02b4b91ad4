/*
 * Puts Firebase Crashlytics in front of the global error handler; a build without Firebase keeps
 * its handler as it is.
 */
import {
  checkForUnsentReports,
  getCrashlytics,
  recordError,
  sendUnsentReports,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';
import { hasFirebase } from './firebase';

export async function startCrashReporting(): Promise<void> {
  if (!hasFirebase()) return;
  const crashlytics = getCrashlytics();
  await setCrashlyticsCollectionEnabled(crashlytics, true);
  if (await checkForUnsentReports(crashlytics)) sendUnsentReports(crashlytics);
  const handleBefore = ErrorUtils.getGlobalHandler();
  // The earlier handler still runs after the report, so a fatal error is treated as before.
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    reportError(error);
    handleBefore(error, isFatal);
  });
}

export function reportError(error: unknown): void {
  if (__DEV__) console.warn(String(error));
  // A thrown string is wrapped, since the service takes an Error.
  if (hasFirebase()) recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)));
}
