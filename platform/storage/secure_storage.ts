import { WHEN_UNLOCKED_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** An iPhone would copy the values into its backups, and from there to other phones. */
const onThisPhoneOnly = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** Some phones refuse longer values. */
const longest = 1800;
const anyPiece = new RegExp(`[^]{1,${longest}}`, 'gu');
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

  /** An absent value deletes the key. */
  async write(key: string, value: string | undefined): Promise<void> {
    const pieces = value === undefined ? [] : (value.match(anyPiece) ?? ['']);
    // The first piece goes first and comes last: an interruption leaves no value, never a mixture.
    await deleteItemAsync(key);
    await deletePiecesFrom(1, key);
    for (let count = 1; count <= pieces.length; count++) {
      const index = count % pieces.length;
      const mark = index < pieces.length - 1 ? '+' : '.';
      await setItemAsync(pieceKey(key, index), mark + pieces[index], onThisPhoneOnly);
    }
  },
};

/** Takes the last one first, so that the next write finds what an interruption leaves. */
async function deletePiecesFrom(index: number, key: string): Promise<void> {
  const piece = pieceKey(key, index);
  const isThere = await getItemAsync(piece).then(
    held => held !== null,
    () => true, // one that cannot be read any more goes, too
  );
  if (!isThere) return;
  await deletePiecesFrom(index + 1, key);
  await deleteItemAsync(piece);
}
