import { Platform } from 'react-native';
import { preferences } from './preferences';
import { secureStorage } from './secure_storage';

const mark = 'installed';

/**
 * An iPhone keeps the secure storage of a deleted app, and whoever installs it again would find it: the first start
 * deletes these values.
 */
export async function forgetEarlierInstallation(keys: readonly string[]): Promise<void> {
  if (Platform.OS !== 'ios' || (await preferences.read(mark))) return;
  for (const key of keys) {
    await secureStorage.write(key, undefined);
    // An iPhone does not say when it fails to delete.
    if (await secureStorage.read(key)) throw new Error(`${key} is left of an earlier installation`);
  }
  await preferences.write(mark, 'true');
}
