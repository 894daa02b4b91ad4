/*
 * Runs the secure storage against a phone held in memory, which refuses some keys and long values,
 * notes what would enter backups and can end the app after a given number of changes. Before each
 * test it is emptied and that limit lifted.
 */
import * as secureStore from 'expo-secure-store';

jest.mock('expo-secure-store');
const thisPhoneOnly = 6;
// Has to come before the module is loaded, which puts the constant into its options at that
// moment.
jest.replaceProperty(secureStore, 'WHEN_UNLOCKED_THIS_DEVICE_ONLY', thisPhoneOnly);
const { secureStorage } = jest.requireActual<typeof import('./secure_storage')>('./secure_storage');

/** What the phone holds; it refuses what some phones refuse. */
const held = new Map<string, string>();
/** What an iPhone backs up. A new text under a held key changes nothing about that. */
const inBackups = new Set<string>();
/** How many more changes the phone makes before the app is ended. */
let changesLeft: number;
const change = (act: () => void) => {
  // With 2 changes left, two go through and the third throws. Deleting an absent key counts as a
  // change, too.
  if (changesLeft-- <= 0) throw new Error('The app was ended');
  act();
};
beforeEach(() => {
  held.clear();
  inBackups.clear();
  changesLeft = Infinity;
  jest.mocked(secureStore.getItemAsync).mockImplementation(async key => held.get(key) ?? null);
  jest
    .mocked(secureStore.deleteItemAsync)
    .mockImplementation(async key => change(() => void (held.delete(key) && inBackups.delete(key))));
  jest.mocked(secureStore.setItemAsync).mockImplementation(async (key, value, { keychainAccessible } = {}) => {
    if (!/^[\w.-]+$/.test(key) || value.length > 2048) throw new Error('The phone refuses the value');
    change(() => {
      if (!held.has(key) && keychainAccessible !== thisPhoneOnly) inBackups.add(key);
      held.set(key, value);
    });
  });
});

/**
 * The emoji is the 1800th character but takes two code units, so a cut by units would split it.
 * The pieces have 1801, 1800, 1800 and 400 units, each with its mark on top.
 */
const long = 'a'.repeat(1799) + '😀' + 'b'.repeat(4000);
const another = long.toUpperCase();

test.each(['', 'true', 'x'.repeat(1800), long])('a value comes back as it was written', async value => {
  await secureStorage.write('tokens', value);
  expect(await secureStorage.read('tokens')).toBe(value);
});

test('nothing of a long value stays behind when a shorter one or none takes its place', async () => {
  await secureStorage.write('tokens', long);
  await secureStorage.write('tokens', 'short');
  expect(await secureStorage.read('tokens')).toBe('short');
  expect(held.size).toBe(1);
  await secureStorage.write('tokens', long);
  await secureStorage.write('tokens', undefined);
  expect(held.size).toBe(0);
});

test('an interrupted write leaves one of the two values or none, and no piece that the next one does not remove', async () => {
  // Replacing one value of four pieces by another takes eight changes, four deletions and four
  // writes: 0 to 7 stop it on the way, and 8 lets it finish.
  for (let changes = 0; changes <= 8; changes++) {
    await secureStorage.write('tokens', long);
    changesLeft = changes;
    await secureStorage.write('tokens', another).catch(() => {});
    expect([undefined, long, another]).toContain(await secureStorage.read('tokens'));
    changesLeft = Infinity;
    await secureStorage.write('tokens', undefined);
    expect(held.size).toBe(0);
  }
});

test('what is written stays out of backups, also where an earlier version kept it', async () => {
  // Written without the option, so it counts as backed up until the key is deleted.
  await secureStore.setItemAsync('bioAuthDataPassword', '.old');
  await secureStorage.write('bioAuthDataPassword', long);
  expect([...inBackups]).toEqual([]);
});
