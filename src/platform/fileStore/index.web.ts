/*
 * Keeps the texts in a `webSpace` of their own, which `clear` empties key by key.
 */
import { webSpace } from '../webSpace';
import type { FileStore } from './types';

export type { FileStore } from './types';

const space = webSpace('velmor.files.');

export const fileStore: FileStore = {
  getItem: space.getItem,
  setItem: space.setItem,
  removeItem: space.removeItem,
  clear: async () => space.multiRemove(await space.getAllKeys()),
};
