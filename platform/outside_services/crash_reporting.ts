import { getCrashlytics, recordError, setCrashlyticsCollectionEnabled } from '@react-native-firebase/crashlytics';
import { hasFirebase } from './firebase';

declare const HermesInternal: {
  enablePromiseRejectionTracker(options: { allRejections: true; onUnhandled(id: number, error: unknown): void }): void;
};

/** From here on the service sends the reports that still wait, and hears of uncaught errors. */
export async function startCrashReporting(): Promise<void> {
  if (!hasFirebase()) return;
  // The service watches only a library's promises, and React Native watches the engine's only in development.
  if (!__DEV__) {
    HermesInternal.enablePromiseRejectionTracker({
      allRejections: true,
      onUnhandled: (_, error) => reportError(error),
    });
  }
  await setCrashlyticsCollectionEnabled(getCrashlytics(), true);
}

export function reportError(error: unknown): void {
  if (__DEV__) console.warn(String(error));
  try {
    if (hasFirebase()) recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)));
  } catch {
    // whoever reports is already dealing with a failure, perhaps that of the service itself
  }
}
