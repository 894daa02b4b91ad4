/*
 * Sends the page's uncaught errors and unhandled rejections to the local log.
 */
import { logToService } from './service_log.web';

export async function startCrashReporting(): Promise<void> {
  // Some error events carry no error object, only a message.
  addEventListener('error', event => reportError(event.error ?? event.message));
  addEventListener('unhandledrejection', event => reportError(event.reason));
}

export function reportError(error: unknown): void {
  console.warn(String(error));
  // As JSON an Error would be "{}", so its text is sent.
  logToService('crash', { error: String(error) });
}
