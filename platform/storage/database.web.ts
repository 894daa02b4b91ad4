/**
 * Keeps values by key in one IndexedDB store. Each read or write goes through run, which waits for
 * the shared connection and opens a transaction of its own.
 */
const table = 'values';

/**
 * Holds the promise, not the database, so calls that come while it is still opening share one
 * connection.
 */
let opened: Promise<IDBDatabase> | undefined;
const open = () =>
  (opened ??= new Promise((resolve, reject) => {
    const request = indexedDB.open('vostrell', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(table);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  }));

async function run<T>(mode: IDBTransactionMode, act: (store: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  const transaction = (await open()).transaction(table, mode);
  return new Promise((resolve, reject) => {
    const request = act(transaction.objectStore(table));
    // Waits for the transaction, not just the request: a write whose request succeeded can still
    // be undone by an abort.
    transaction.oncomplete = () => resolve(request.result);
    transaction.onerror = transaction.onabort = () => reject(transaction.error);
  });
}

/** The browser's own store. It takes large values, and keys that cannot be turned into text. */
export const database = {
  read: <T>(key: string) => run<T | undefined>('readonly', store => store.get(key)),
  /** An absent value deletes the key. */
  async write(key: string, value: unknown): Promise<void> {
    if (value === undefined) await run('readwrite', store => store.delete(key));
    else await run('readwrite', store => store.put(value, key));
  },
};
