/*
 * Logs only that attribution started; both arguments stay unused.
 */
import { logToService } from './service_log.web';

export const attribution = {
  async start(_developerKey: string, _appStoreId: string): Promise<void> {
    logToService('attribution', { started: true });
  },
};
