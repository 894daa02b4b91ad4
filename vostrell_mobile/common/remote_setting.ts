import { remoteConfig } from '../../platform/outside_services/remote_config';

let refreshed = Promise.resolve();

/** Where the server does not answer, the values held before go on. */
export const refreshRemoteSettings = (maxAge: number) => (refreshed = remoteConfig.refresh(maxAge).catch(() => {}));

/** Resolves when the latest refresh is over; on a weak network the pages are there before that. */
export const whenRemoteSettingsRefreshed = () => refreshed;

/** What `read` makes of a JSON value of the remote configuration; nothing where it is missing or has another shape. */
export function remoteSetting<T>(key: string, read: (value: any) => T): T | undefined {
  try {
    return read(JSON.parse(remoteConfig.getString(key)));
  } catch {
    return undefined;
  }
}
