/*
 * Checks that an unhandled rejection reaches the service and that a failing service does not make
 * reporting fail. The engine's tracker is a mock, whose registered handler the first test calls
 * itself.
 */
import { getCrashlytics, recordError } from '@react-native-firebase/crashlytics';

// A plain function, because resetAllMocks would take the result from a jest.fn.
jest.mock('./firebase', () => ({ hasFirebase: () => true }));
jest.mock('@react-native-firebase/crashlytics', () => ({
  getCrashlytics: jest.fn(),
  recordError: jest.fn(),
  setCrashlyticsCollectionEnabled: jest.fn(),
}));
const { reportError, startCrashReporting } =
  jest.requireActual<typeof import('./crash_reporting')>('./crash_reporting');

const enablePromiseRejectionTracker = jest.fn();
beforeEach(() => {
  jest.resetAllMocks();
  // In development the tracker would not be registered, and the first test would find no call.
  Object.assign(globalThis, { __DEV__: false, HermesInternal: { enablePromiseRejectionTracker } });
});

test('a released app reports a failed promise that nobody waits for', async () => {
  await startCrashReporting();
  const error = new Error('Could not launch');
  const [{ onUnhandled }] = enablePromiseRejectionTracker.mock.lastCall;
  onUnhandled(1, error);
  expect(jest.mocked(recordError).mock.lastCall?.[1]).toBe(error);
});

test('reporting that the service failed to start does not fail in its turn', async () => {
  jest.mocked(getCrashlytics).mockImplementation(() => {
    throw new Error('The native module is missing');
  });
  // getCrashlytics throws twice: the first error rejects the start, and the second is caught
  // within reportError.
  await expect(startCrashReporting().catch(reportError)).resolves.toBeUndefined();
});
