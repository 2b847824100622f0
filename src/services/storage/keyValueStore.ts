/*
 * Stores values as JSON text and reads them back, turning failures of reading and writing into
 * reports instead of rejections. A report carries the key and the error, but not the value.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';

/** Errors hold their text in fields that JSON leaves out. */
const errorAsJson = (error: unknown) =>
  JSON.stringify(error instanceof Error ? { name: error.name, message: error.message } : error);

const report = (name: string, storageKey: string, error: unknown) => {
  const key = JSON.stringify(storageKey);
  logDebugEvent({ short_desc: name, extraParams: { error: errorAsJson(error), key } });
  captureSentryException(error, name, { key });
};

export const setItemToKeyValueStore = async (key: string, value: unknown): Promise<void> => {
  try {
    // Inside the try, so that a value JSON cannot write, such as a circular one, is reported as
    // well.
    await keyValueStore.setItem(key, JSON.stringify(value));
  } catch (error) {
    report('KeyValueStoreErrorSetItem', key, error);
  }
};

export const getItemFromKeyValueStore = async (key: string): Promise<unknown> => {
  let text: string | null;
  try {
    text = await keyValueStore.getItem(key);
  } catch (error) {
    report('KeyValueStoreErrorGetItem2', key, error);
    return null;
  }
  // Null means that nothing is stored; the empty text is no JSON and would fail in the parser.
  if (!text) return text;
  try {
    return JSON.parse(text);
  } catch {
    // The parser quotes what it could not read, and stored values stay out of reports.
    report('KeyValueStoreErrorGetItem1', key, new SyntaxError('The stored text is not JSON'));
    return text;
  }
};

/**
 * Unlike the two above, this rejects when the store does, so callers have to catch it.
 */
export const removeItemFromKeyValueStore = (key: string): Promise<void> =>
  keyValueStore.removeItem(key);

export const getKeysOfKeyValueStore = async (start: string): Promise<string[]> => {
  // A store that cannot list its keys looks like an empty one.
  const keys = await keyValueStore.getAllKeys().catch(() => []);
  return keys.filter((key) => key.startsWith(start));
};
