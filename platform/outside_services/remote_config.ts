import { fetchAndActivate, getRemoteConfig, getValue } from '@react-native-firebase/remote-config';
import { hasFirebase } from './firebase';

export const remoteConfig = {
  /** Takes over the values of the server unless those held are younger than `maxAge` seconds. */
  async refresh(maxAge: number): Promise<void> {
    if (!hasFirebase()) return;
    getRemoteConfig().settings = { minimumFetchIntervalMillis: maxAge * 1000, fetchTimeoutMillis: 5000 };
    await fetchAndActivate(getRemoteConfig());
  },
  getString: (key: string): string => (hasFirebase() ? getValue(getRemoteConfig(), key).asString() : ''),
};
