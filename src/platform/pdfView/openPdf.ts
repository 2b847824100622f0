/*
 * Fetches a PDF by its address into the cache folder and hands back its uri with a way to close
 * it. Both kinds of file are downloaded under a random name first; one that can be kept then moves
 * to a name made from its address, where the next call finds it.
 */
import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

type Request = {
  canBeKept?: boolean;
  signal: AbortSignal;
  onProgress: (part: number) => void;
};
export type OpenPdf = { uri: string; close: () => void };

const folder = (name: string) => {
  const directory = new Directory(Paths.cache, name);
  directory.create({ intermediates: true, idempotent: true });
  return directory;
};

/**
 * Holds for the life of the process, so a later call leaves alone the files that are open by then.
 */
let isSwept = false;

/** A process that ended while it showed a file has left it behind. */
const sweep = () => {
  if (!isSwept) folder('open-documents').delete();
  isSwept = true;
};

const download = async (url: string, { signal, onProgress }: Request): Promise<File> => {
  const file = new File(folder('open-documents'), `${randomUUID()}.pdf`);
  try {
    await File.downloadFileAsync(url, file, {
      signal,
      onProgress: ({ bytesWritten, totalBytes }) => {
        // An unknown length reports nothing; 10 of 40 bytes gives 0.25.
        if (totalBytes > 0) onProgress(Math.min(1, bytesWritten / totalBytes));
      },
    });
    return file;
  } catch (error) {
    if (file.exists) file.delete();
    throw error;
  }
};

/** Fetches a file into the app's own space; unless it can be kept, closing it removes it. */
export const openPdf = async (url: string, request: Request): Promise<OpenPdf> => {
  sweep();
  if (!request.canBeKept) {
    const file = await download(url, request);
    return { uri: file.uri, close: () => file.exists && file.delete() };
  }
  const name = await digestStringAsync(CryptoDigestAlgorithm.SHA256, url);
  const kept = new File(folder('kept-documents'), `${name}.pdf`);
  // Moved only when complete, so a broken download never passes for a kept file.
  if (!kept.exists) await (await download(url, request)).move(kept);
  return { uri: kept.uri, close: () => {} };
};
