import { isOutdated } from '../otherTabs/index.web';
import { memoryCredentials } from './memory';
import type { Credential, CredentialStore } from './types';

export type { Credential, CredentialStore } from './types';

const DATABASE = 'velmor-credentials';
const KEYS = 'keys';
const ENTRIES = 'entries';
const KEY_ID = 'main';

type Sealed = { iv: Uint8Array<ArrayBuffer>; sealed: ArrayBuffer };

const result = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const open = (): Promise<IDBDatabase> => {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(KEYS);
    request.result.createObjectStore(ENTRIES);
  };
  return result(request);
};

const withDatabase = async <T>(use: (database: IDBDatabase) => Promise<T>): Promise<T> => {
  const database = await open();
  try {
    return await use(database);
  } finally {
    database.close();
  }
};

/** A write counts only once its transaction is complete, not when the request has succeeded. */
const write = (database: IDBDatabase, store: string, change: (to: IDBObjectStore) => void) =>
  new Promise<void>((resolve, reject) => {
    // By now the entry may be that of the next user.
    if (isOutdated()) return resolve();
    const transaction = database.transaction(store, 'readwrite');
    transaction.oncomplete = () => resolve();
    transaction.onerror = () => reject(transaction.error);
    transaction.onabort = () => reject(transaction.error);
    change(transaction.objectStore(store));
  });

const read = <T>(database: IDBDatabase, store: string, id: string): Promise<T | undefined> =>
  result(database.transaction(store).objectStore(store).get(id));

const ensureKey = async (database: IDBDatabase): Promise<CryptoKey> => {
  const existing = await read<CryptoKey>(database, KEYS, KEY_ID);
  if (existing) return existing;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been quicker: `add` keeps its key, and both tabs go on with that one.
  await write(database, KEYS, (keys) => {
    keys.add(fresh, KEY_ID).onerror = (event) => {
      event.preventDefault();
      event.stopPropagation();
    };
  });
  return (await read<CryptoKey>(database, KEYS, KEY_ID)) ?? fresh;
};

const encryptedStore: CredentialStore = {
  set: (service, username, password) =>
    withDatabase(async (database) => {
      const key = await ensureKey(database);
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const text = new TextEncoder().encode(JSON.stringify({ username, password }));
      const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
      await write(database, ENTRIES, (entries) => entries.put({ iv, sealed }, service));
    }),
  get: (service) =>
    withDatabase(async (database) => {
      const entry = await read<Sealed>(database, ENTRIES, service);
      const key = await read<CryptoKey>(database, KEYS, KEY_ID);
      if (!entry || !key) return null;
      const text = await crypto.subtle.decrypt(
        { name: 'AES-GCM', iv: entry.iv },
        key,
        entry.sealed,
      );
      return JSON.parse(new TextDecoder().decode(text)) as Credential;
    }),
  remove: (service) =>
    withDatabase((database) => write(database, ENTRIES, (entries) => entries.delete(service))),
};

// Browsers offer WebCrypto only over https or on this machine. Elsewhere the entry lives as long
// as the page does, rather than being written in the clear.
export const credentialStore: CredentialStore = globalThis.crypto?.subtle
  ? encryptedStore
  : memoryCredentials();
