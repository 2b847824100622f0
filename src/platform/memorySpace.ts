/*
 * Keeps texts in a `Map` that belongs to one call, so two spaces share nothing and their content
 * ends with them. It serves both store types at once.
 */
import type { FileStore } from './fileStore/types';
import type { KeyValueStore } from './keyValueStore/types';

/** Stands in for the device's storage in tests. */
export const memorySpace = (): KeyValueStore & FileStore => {
  const entries = new Map<string, string>();
  return {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => {
      entries.set(key, value);
    },
    removeItem: async (key) => {
      entries.delete(key);
    },
    // A copy: later changes do not alter a list already handed out.
    getAllKeys: async () => [...entries.keys()],
    multiRemove: async (keys) => {
      for (const key of keys) entries.delete(key);
    },
    clear: async () => entries.clear(),
  };
};
