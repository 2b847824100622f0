// Tests the stores for texts: the phone's against a file system kept in a map from path to text,
// the browser's against a plain object in place of `localStorage`. The stores are required inside
// the tests, when these replacements are ready.
jest.unmock('@/platform/fileStore');
jest.unmock('@/platform/keyValueStore');

const mockDisk = new Map<string, string>();

class MockDirectory {
  exists = true;
  path: string;
  constructor(parent: string, name: string) {
    // The closing slash keeps `delete` to this folder: the prefix '/app/store/' does not match
    // '/app/store2/a'.
    this.path = `${parent}/${name}/`;
  }
  create() {}
  delete() {
    for (const path of [...mockDisk.keys()]) if (path.startsWith(this.path)) mockDisk.delete(path);
  }
}

class MockFile {
  path: string;
  constructor(folder: MockDirectory, name: string) {
    this.path = folder.path + name;
  }
  get exists() {
    return mockDisk.has(this.path);
  }
  text = async () => mockDisk.get(this.path);
  write(text: string) {
    mockDisk.set(this.path, text);
  }
  /**
   * Overwrites a target that exists and leaves nothing at the old path.
   */
  async move(target: MockFile) {
    mockDisk.set(target.path, mockDisk.get(this.path) ?? '');
    mockDisk.delete(this.path);
  }
}

jest.mock('expo-file-system', () => ({
  Directory: MockDirectory,
  File: MockFile,
  Paths: { document: '/app', cache: '/cache' },
}));

test('a phone keeps the last whole text, also when a write was cut off', async () => {
  const { fileStore } = require('./fileStore');
  expect(await fileStore.getItem('root')).toBeNull();
  await fileStore.setItem('root', 'first');
  // A draft beside a whole file counts as a write that was cut off, so 'sec' is passed over for
  // 'first'.
  mockDisk.set('/app/store/root.draft', 'sec');
  expect(await fileStore.getItem('root')).toBe('first');

  // Now only the draft is left, and its text must be found.
  mockDisk.delete('/app/store/root.json');
  mockDisk.set('/app/store/root.draft', 'second');
  expect(await fileStore.getItem('root')).toBe('second');

  mockDisk.set('/app/other/root.json', 'not ours');
  // Clearing has to take the chosen documents and pictures in the cache along, but no other folder
  // of the app.
  mockDisk.set('/cache/DocumentPicker/w2.pdf', 'a chosen document');
  mockDisk.set('/cache/Camera/1.jpg', 'a picture');
  await fileStore.clear();
  expect([...mockDisk.keys()]).toEqual(['/app/other/root.json']);
});

test('a browser keeps both spaces apart from each other and from the rest of the page', async () => {
  const page: Record<string, string> = { other: 'not ours' };
  const methods = {
    getItem: (key: string) => page[key] ?? null,
    setItem: (key: string, value: string) => {
      page[key] = value;
    },
    removeItem: (key: string) => delete page[key],
  };
  // Properties defined this way are not enumerable, so `Object.keys(page)` lists the stored texts
  // and not the methods.
  for (const [name, value] of Object.entries(methods)) Object.defineProperty(page, name, { value });
  Object.defineProperty(globalThis, 'localStorage', { value: page, configurable: true });

  const { keyValueStore } = require('./keyValueStore/index.web');
  const { fileStore } = require('./fileStore/index.web');
  await keyValueStore.setItem('a', '1');
  // The same key goes into both spaces, to show that neither overwrites or removes the other's
  // text.
  await keyValueStore.setItem('root', '2');
  await fileStore.setItem('root', '3');
  expect(await keyValueStore.getAllKeys()).toEqual(['a', 'root']);
  await keyValueStore.multiRemove(['a', 'root', 'other']);
  expect(await fileStore.getItem('root')).toBe('3');
  await fileStore.clear();
  expect(Object.keys(page)).toEqual(['other']);
});
