import { remoteConfig } from '../../platform/outside_services/remote_config';

/** What `read` makes of a JSON value of the remote configuration; nothing where it is missing or has another shape. */
export function remoteSetting<T>(key: string, read: (value: any) => T): T | undefined {
  try {
    return read(JSON.parse(remoteConfig.getString(key)));
  } catch {
    return undefined;
  }
}
