/*
 * Writes one entry to the local log for each call, with a key that tells which call it was. The
 * page itself is not recorded.
 */
import { logToService } from './service_log.web';

const log = (entry: object) => logToService('session-recording', entry);

export const sessionRecording = {
  // The app key stays out of the entry.
  start: (_appKey: string): void => log({ started: true }),
  tagScreenName: (name: string): void => log({ screen: name }),
  logEvent: (name: string, parameters?: object): void => log({ event: name, parameters }),
  setUserProperty: (name: string, value: string): void => log({ userProperty: name, value }),
  setUserIdentity: (identity: string): void => log({ userIdentity: identity }),
  // Only notes the wish; nothing on the page is covered.
  occludeSensitiveScreen: (hide: boolean): void => log({ hidden: hide }),
};
