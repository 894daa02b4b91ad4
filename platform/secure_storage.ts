import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Some phones refuse longer values. */
const longest = 1800;
const pieceKey = (key: string, index: number) => (index === 0 ? key : `${key}.${index}`);

/** Encrypted by the phone. A long value stands in pieces, each but the last marked as going on. */
export const secureStorage = {
  async read(key: string): Promise<string | undefined> {
    let value = '';
    for (let index = 0; ; index++) {
      const piece = await getItemAsync(pieceKey(key, index));
      if (piece === null) return undefined;
      value += piece.slice(1);
      if (piece[0] !== '+') return value;
    }
  },

  async write(key: string, value: string | undefined): Promise<void> {
    const pieces = value === undefined ? [] : (value.match(new RegExp(`[^]{1,${longest}}`, 'g')) ?? ['']);
    // The first piece goes last: until it is written the earlier value or none is read, never a mixture.
    await deleteItemAsync(key);
    for (let index = pieces.length - 1; index >= 0; index--) {
      const goesOn = index < pieces.length - 1 ? '+' : '.';
      await setItemAsync(pieceKey(key, index), goesOn + pieces[index]);
    }
  },
};
