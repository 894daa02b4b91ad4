import { getInstallationTimeAsync } from 'expo-application';
import { Platform } from 'react-native';
import { preferences } from './preferences';
import { secureStorage } from './secure_storage';

const mark = 'installed';
/** Installations from before this day were begun by a version that left no mark. */
const firstMarked = new Date('2027-01-01T00:00:00Z');

/**
 * An iPhone keeps the secure storage of a deleted app, and whoever installs it again would find it: the first start
 * deletes these values. An installation without a mark keeps its own, written anew so that they leave the backups.
 */
export async function forgetEarlierInstallation(keys: readonly string[]): Promise<void> {
  if (Platform.OS !== 'ios' || (await preferences.read(mark))) return;
  const isOwn = (await getInstallationTimeAsync()) < firstMarked;
  for (const key of keys) {
    const kept = isOwn ? await secureStorage.read(key) : undefined;
    await secureStorage.write(key, kept);
    // An iPhone does not say when it fails to delete.
    if ((await secureStorage.read(key)) !== kept) throw new Error(`${key} is left of an earlier installation`);
  }
  await preferences.write(mark, 'true');
}
