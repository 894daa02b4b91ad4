/*
 * Encrypts values with AES-GCM and keeps them in the browser's database, as it does the key. The
 * first use finds or makes that key, and later ones share it through theKey.
 */
import { database } from './database.web';

const algorithm = 'AES-GCM';

/** The key can encrypt and decrypt, but no script of the page can read it out. */
async function encryptionKey(): Promise<CryptoKey> {
  const held = await database.read<CryptoKey>('encryption-key');
  if (held) return held;
  const made = await crypto.subtle.generateKey({ name: algorithm, length: 256 }, false, ['encrypt', 'decrypt']);
  await database.write('encryption-key', made);
  return made;
}

let key: Promise<CryptoKey> | undefined;
/**
 * Sharing the promise keeps two simultaneous first uses from making two keys, one of which would
 * be overwritten and its values lost.
 */
const theKey = () => (key ??= encryptionKey());

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

export const secureStorage = {
  async read(name: string): Promise<string | undefined> {
    const sealed = await database.read<Sealed>(`secure.${name}`);
    if (!sealed) return undefined;
    return new TextDecoder().decode(
      await crypto.subtle.decrypt({ name: algorithm, iv: sealed.iv }, await theKey(), sealed.data),
    );
  },

  async write(name: string, value: string | undefined): Promise<void> {
    if (value === undefined) return database.write(`secure.${name}`, undefined);
    // New for each write, since AES-GCM must not repeat one under the same key. Decryption needs
    // it again, so it is stored beside the data.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name: algorithm, iv }, await theKey(), new TextEncoder().encode(value));
    await database.write(`secure.${name}`, { iv, data });
  },
};
