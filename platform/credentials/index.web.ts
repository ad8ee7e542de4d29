/*
 * Keeps credentials in IndexedDB, encrypted with AES-GCM. The key and the sealed values share one
 * object store, and each operation opens its own transaction on the one shared connection.
 */
import type {CredentialStorage} from './types';

const STORE = 'credentials';
const KEY_NAME = 'key';

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

function open() {
  // Calls that come at the same time share this promise, so the database is opened once.
  database ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('quillnest', 1);
    // Runs when the database is first created. The store has no key path, so each `put` must name
    // its key.
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  // Forgets a failed attempt, so the next call tries again. The present caller still gets the
  // error.
  database.catch(() => {
    database = undefined;
  });
  return database;
}

async function entries(mode: IDBTransactionMode) {
  return (await open()).transaction(STORE, mode).objectStore(STORE);
}

/** The key is created in this browser and never leaves it. Scripts can use the key, but not read it. */
async function cryptoKey(): Promise<CryptoKey> {
  const known = await settled((await entries('readonly')).get(KEY_NAME));
  if (known) return known;
  const fresh = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']);
  // Opened only after the key is generated: a transaction ends by itself while it waits for
  // anything but its own requests. The `get` and `put` below share it, so no other tab can write
  // between them.
  const store = await entries('readwrite');
  // Another tab may have stored a key in the meantime. Both must use the first one.
  const winner = await settled(store.get(KEY_NAME));
  if (winner) return winner;
  await settled(store.put(fresh, KEY_NAME));
  return fresh;
}

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

export const credentials: CredentialStorage = {
  async get(key) {
    // The prefix keeps a credential that is named "key" apart from the encryption key.
    const sealed: Sealed | undefined = await settled((await entries('readonly')).get(`value:${key}`));
    if (!sealed) return null;
    const data = await crypto.subtle.decrypt({name: 'AES-GCM', iv: sealed.iv}, await cryptoKey(), sealed.data);
    return new TextDecoder().decode(data);
  },

  async set(key, value) {
    // AES-GCM must not use an iv twice with the same key, so each write draws a new one and stores
    // it for decryption.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({name: 'AES-GCM', iv}, await cryptoKey(), new TextEncoder().encode(value));
    await settled((await entries('readwrite')).put({iv, data} satisfies Sealed, `value:${key}`));
  },

  async remove(key) {
    await settled((await entries('readwrite')).delete(`value:${key}`));
  },
};
