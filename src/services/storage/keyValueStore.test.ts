/*
 * Uses the key-value functions with the platform store mocked, then searches all that the recorder
 * has collected: a failure has to be reported by its name, and the stored value must not appear
 * there.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import '@/store';

import { expectReports } from '@/platform/crashReporting/testing';
import { getItemFromKeyValueStore, setItemToKeyValueStore } from './keyValueStore';

beforeEach(forgetRecordedCalls);
afterEach(() => jest.restoreAllMocks());

const everythingReported = () => JSON.stringify(recordedCalls());

// Only the last text is handed back unparsed and with a report; the empty one and null return
// before the parser is reached.
test.each([
  ['{"a":1}', { a: 1 }],
  ['', ''],
  [null, null],
  ['my secret', 'my secret'],
])('the stored text %p reads as %p', async (text, expected) => {
  expectReports('KeyValueStoreErrorGetItem1');
  jest.spyOn(keyValueStore, 'getItem').mockResolvedValue(text);
  expect(await getItemFromKeyValueStore('key')).toEqual(expected);
  expect(everythingReported().includes('KeyValueStoreErrorGetItem1')).toBe(text === 'my secret');
  expect(everythingReported()).not.toContain('secret');
});

test('a full device is reported with the key but not the value', async () => {
  expectReports('KeyValueStoreErrorSetItem');
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('full'));
  await setItemToKeyValueStore('key', 'my secret');
  expect(everythingReported()).toContain('KeyValueStoreErrorSetItem');
  expect(everythingReported()).not.toContain('secret');
});
