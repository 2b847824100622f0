import type { KeyValueStore } from './keyValueStore/types';
import { isOutdated } from './otherTabs/index.web';

/**
 * A space of its own in the page's storage, told apart by a prefix: other keys of the same page are
 * neither listed nor removed. Writing here is finished at once, also while the page is closing.
 */
export const webSpace = (prefix: string): KeyValueStore => {
  const keys = () =>
    Object.keys(localStorage)
      .filter((name) => name.startsWith(prefix))
      .map((name) => name.slice(prefix.length));

  return {
    getItem: async (key) => localStorage.getItem(prefix + key),
    setItem: async (key, value) => {
      if (!isOutdated()) localStorage.setItem(prefix + key, value);
    },
    removeItem: async (key) => {
      if (!isOutdated()) localStorage.removeItem(prefix + key);
    },
    getAllKeys: async () => keys(),
    multiRemove: async (removed) => {
      if (isOutdated()) return;
      for (const key of removed) localStorage.removeItem(prefix + key);
    },
  };
};
