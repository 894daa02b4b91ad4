/*
 * Turns each call into an entry of the local log, told apart by its keys: event, userProperty or
 * screenName. No call waits for the entry to arrive.
 */
import { logToService } from './service_log.web';

export const analytics = {
  async logEvent(name: string, parameters?: object): Promise<void> {
    logToService('analytics', { event: name, parameters });
  },
  async setUserProperty(name: string, value: string): Promise<void> {
    logToService('analytics', { userProperty: name, value });
  },
  async setCurrentScreen(screenName: string, screenClass: string): Promise<void> {
    logToService('analytics', { screenName, screenClass });
  },
};
