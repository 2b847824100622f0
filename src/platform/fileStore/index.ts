import { Directory, File, Paths } from 'expo-file-system';
import type { FileStore } from './types';

export type { FileStore } from './types';

const folder = () => new Directory(Paths.document, 'store');
/** The phone's own copies of the documents people chose and the pictures they took. */
const copies = () => ['DocumentPicker', 'Camera'].map((name) => new Directory(Paths.cache, name));
const fileOf = (key: string) => new File(folder(), `${encodeURIComponent(key)}.json`);
const draftOf = (key: string) => new File(folder(), `${encodeURIComponent(key)}.draft`);

export const fileStore: FileStore = {
  getItem: async (key) => {
    // Without the file, a draft is whole: the process ended while the one took the other's place.
    for (const file of [fileOf(key), draftOf(key)]) if (file.exists) return file.text();
    return null;
  },
  setItem: async (key, value) => {
    folder().create({ intermediates: true, idempotent: true });
    const draft = draftOf(key);
    draft.write(value);
    await draft.move(fileOf(key), { overwrite: true });
  },
  removeItem: async (key) => {
    for (const file of [draftOf(key), fileOf(key)]) if (file.exists) file.delete();
  },
  clear: async () => {
    for (const whole of [folder(), ...copies()]) if (whole.exists) whole.delete();
  },
};
