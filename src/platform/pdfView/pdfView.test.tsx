/*
 * Runs PdfView against a file system, a digest and a viewer that live in memory. A test opens the
 * view, ends the latest download by hand, then looks at which files are left, what the callbacks
 * were told and which props the viewer got. The mocks and the tests share the same set and lists,
 * which are emptied before each test.
 */
import { act, render } from '@testing-library/react-native';
import type { PdfProps } from 'react-native-pdf';
import { PdfView, type PdfViewProps } from '.';

type Options = { signal: AbortSignal; onProgress: (data: object) => void };
type Download = Options & { url: string; end: (error?: Error) => void };

/**
 * Uris of the files that exist. Jest lets a mock factory use outside variables only when their
 * names begin with "mock".
 */
const mockFiles = new Set<string>();
const mockDownloads: Download[] = [];
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(folder: { uri: string }, name: string) {
      this.uri = `${folder.uri}/${name}`;
    }
    static downloadFileAsync = (url: string, file: File, options: Options) =>
      new Promise<void>((resolve, reject) => {
        const end = (error?: Error) => {
          // Even a failed download leaves a file, so the test of failures can see whether it gets
          // removed.
          mockFiles.add(file.uri);
          if (error) reject(error);
          else resolve();
        };
        mockDownloads.push({ url, end, ...options });
      });
    get exists() {
      return mockFiles.has(this.uri);
    }
    delete() {
      // Strict on purpose of the tests: deleting a file twice, or one that never came, throws.
      if (!mockFiles.delete(this.uri)) throw new Error('No such file');
    }
    async move(target: File) {
      this.delete();
      mockFiles.add(target.uri);
    }
  }
  class Directory {
    uri: string;
    constructor(parent: string, name: string) {
      this.uri = `${parent}/${name}`;
    }
    create() {}
    delete() {
      // Files have no link to their folder here; they belong to it when their uri begins with its
      // uri.
      for (const file of mockFiles) if (file.startsWith(this.uri)) mockFiles.delete(file);
    }
  }
  return { File, Directory, Paths: { cache: 'file:///cache' } };
});
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: {},
  // The same address gives the same name, which is all that keeping needs. Two addresses of equal
  // length would share one.
  digestStringAsync: async (_: string, text: string) => `digest-${text.length}`,
  // Counts the downloads begun so far, so the first file is id-0.
  randomUUID: () => `id-${mockDownloads.length}`,
}));
/**
 * The props of the latest render of the viewer; undefined means that it was not shown.
 */
let mockPage: PdfProps | undefined;
jest.mock('react-native-pdf', () => ({
  __esModule: true,
  default: (props: PdfProps) => {
    mockPage = props;
    return null;
  },
}));

const URL = 'https://files.velmor.test/return.pdf';
const told: unknown[][] = [];
const open = async (props: Partial<PdfViewProps> = {}) => {
  const tell =
    (name: string) =>
    (...args: unknown[]) =>
      told.push([name, ...args]);
  const view = render(
    <PdfView
      url={URL}
      onProgress={tell('progress')}
      onLoad={tell('load')}
      onError={tell('error')}
      {...props}
    />,
  );
  // Lets waiting promises run, such as the digest of a kept file, so that the download has begun
  // before last() is read.
  await act(async () => {});
  return view;
};
const last = () => mockDownloads[mockDownloads.length - 1];
const finish = (error?: Error) => act(async () => last().end(error));

beforeEach(() => {
  mockFiles.clear();
  mockDownloads.length = 0;
  told.length = 0;
  mockPage = undefined;
});

test('a file is fetched, shown, and gone from the device with its view', async () => {
  const { unmount } = await open();
  // A total of -1 stands for an unknown length and must tell nothing; the next call tells 10 / 40
  // = 0.25.
  last().onProgress({ bytesWritten: 10, totalBytes: -1 });
  last().onProgress({ bytesWritten: 10, totalBytes: 40 });
  expect(mockPage).toBeUndefined();
  await finish();
  expect([{ uri: [...mockFiles][0] }]).toEqual([mockPage?.source]);
  mockPage?.onLoadComplete?.(3, '', { width: 1, height: 1 });
  expect(told).toEqual([['progress', 0.25], ['load']]);
  unmount();
  expect(mockFiles.size).toBe(0);
});

test('one that arrives after its view was closed leaves nothing behind', async () => {
  const { unmount } = await open();
  unmount();
  expect(last().signal.aborted).toBe(true);
  // This download succeeds despite the abort, so its file does arrive and has to be removed
  // without a word to the callbacks.
  await finish();
  expect(mockFiles.size).toBe(0);
  expect(told).toEqual([]);
});

test('what fails is told, on its way and in the viewer', async () => {
  await open();
  const lost = new Error('lost');
  await finish(lost);
  expect(mockFiles.size).toBe(0);
  await open();
  await finish();
  // The viewer is made to send bare text, while onError must get an Error with that message.
  mockPage?.onError?.('no PDF file' as never);
  expect(told).toEqual([
    ['error', lost],
    ['error', new Error('no PDF file')],
  ]);
});

test('one that can be kept is fetched once', async () => {
  const first = await open({ canBeKept: true });
  await finish();
  first.unmount();
  // Cleared so that only the second view can set it again.
  mockPage = undefined;
  await open({ canBeKept: true });
  expect(mockPage).toBeDefined();
  expect(mockDownloads).toHaveLength(1);
});
