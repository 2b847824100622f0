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

const readEntry = (service: string) =>
  withDatabase(async (database) => {
    const from = database.transaction([ENTRIES, KEYS]);
    const [entry, key] = await Promise.all([
      result<Sealed | undefined>(from.objectStore(ENTRIES).get(service)),
      result<CryptoKey | undefined>(from.objectStore(KEYS).get(KEY_ID)),
    ]);
    if (!entry || !key) return null;
    const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: entry.iv }, key, entry.sealed);
    return JSON.parse(new TextDecoder().decode(text)) as Credential;
  });

/** Requests that leave together need the same entry. A change makes the next one read anew. */
const running = new Map<string, Promise<Credential | null>>();

const readTogether = (service: string) => {
  const known = running.get(service);
  if (known) return known;
  const reading = readEntry(service);
  const end = () => {
    if (running.get(service) === reading) running.delete(service);
  };
  running.set(service, reading);
  reading.then(end, end);
  return reading;
};

const change = async (service: string, use: (database: IDBDatabase) => Promise<void>) => {
  try {
    await withDatabase(use);
  } finally {
    running.delete(service);
  }
};

const encryptedStore: CredentialStore = {
  set: (service, username, password) =>
    change(service, async (database) => {
      const key = await ensureKey(database);
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const text = new TextEncoder().encode(JSON.stringify({ username, password }));
      const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
      await write(database, ENTRIES, (entries) => entries.put({ iv, sealed }, service));
    }),
  get: readTogether,
  remove: (service) =>
    change(service, (database) => write(database, ENTRIES, (entries) => entries.delete(service))),
};

// Browsers offer WebCrypto only over https or on this machine. Elsewhere the entry lives as long
// as the page does, rather than being written in the clear.
export const credentialStore: CredentialStore = globalThis.crypto?.subtle
  ? encryptedStore
  : memoryCredentials();
