/*
 * Runs the clean-up against a secret left in the storage, once with a working deletion and once
 * with one that does nothing. Before each test the mark is removed and the secret written, as
 * after a reinstallation.
 */
import { forgetEarlierInstallation } from './earlier_installation';
import { preferences } from './preferences';
import { secureStorage } from './secure_storage';

const key = 'bioAuthDataPassword';
const start = () => forgetEarlierInstallation(['ecn', key]);

beforeEach(async () => {
  await preferences.write('installed', undefined); // an iPhone deletes an app's files with it
  await secureStorage.write(key, 'of an earlier owner');
});

test('a new installation begins without the secrets of a deleted one, and then keeps its own', async () => {
  await start();
  expect(await secureStorage.read(key)).toBeUndefined();
  await secureStorage.write(key, 'own');
  await start();
  expect(await secureStorage.read(key)).toBe('own');
});

test('a deletion that failed without a word is made up for at the next start', async () => {
  // Resolves without deleting, so the check that follows still finds the secret: start rejects and
  // leaves the mark unwritten.
  const write = jest.spyOn(secureStorage, 'write').mockResolvedValue(undefined);
  await expect(start()).rejects.toThrow(key);
  write.mockRestore();
  await start();
  expect(await secureStorage.read(key)).toBeUndefined();
});
