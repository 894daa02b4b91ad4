import { getCrashlytics, recordError, setCrashlyticsCollectionEnabled } from '@react-native-firebase/crashlytics';
import { hasFirebase } from './firebase';

/** From here on the service sends the reports that still wait, and hears of uncaught errors by itself. */
export async function startCrashReporting(): Promise<void> {
  if (hasFirebase()) await setCrashlyticsCollectionEnabled(getCrashlytics(), true);
}

export function reportError(error: unknown): void {
  if (__DEV__) console.warn(String(error));
  if (hasFirebase()) recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)));
}
