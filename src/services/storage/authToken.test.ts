/*
 * Checks the auth token functions against the platform's stores, with single store calls made slow
 * or failing through Jest spies. Writes, removals and the check for a deleted installation share
 * one queue, and a read waits for what was queued before it, so several calls here are not
 * awaited. The outcome is then read back through getAuthToken.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { credentialStore } from '@/platform/credentialStore';
import { fileStore } from '@/platform/fileStore';
import { keyValueStore } from '@/platform/keyValueStore';
import { SNAPSHOT_KEY } from '@/store/snapshot';
import {
  forgetDeletedInstallation,
  getAuthToken,
  removeAuthToken,
  setAuthToken,
} from './authToken';

afterEach(() => jest.restoreAllMocks());

/**
 * Twenty microtask turns give a call that does not wait its turn time to overtake. The work passed
 * in is the spy itself, as spyOn runs before the argument is read; its one-time behaviour is used
 * up by then, so the second call reaches the real store.
 */
const slowly =
  <A extends unknown[], R>(work: (...args: A) => Promise<R>) =>
  async (...args: A) => {
    for (let turn = 0; turn < 20; turn++) await Promise.resolve();
    return work(...args);
  };

test('a removal never overtakes the write before it, nor a write the removal', async () => {
  jest.spyOn(credentialStore, 'set').mockImplementationOnce(slowly(credentialStore.set));
  void setAuthToken('first-token');
  removeAuthToken();
  expect(await getAuthToken()).toBeNull();

  jest.spyOn(credentialStore, 'remove').mockImplementationOnce(slowly(credentialStore.remove));
  removeAuthToken();
  expect(await setAuthToken('second-token')).toBe(true);
  expect(await getAuthToken('real')).toBe('second-token');
});

test('a failed write says so and leaves no older token', async () => {
  expectReports('setAuthTokenToKeychainError');
  // Without an older token in the store, the null below would prove nothing.
  await setAuthToken('token-of-the-last-user');
  jest.spyOn(credentialStore, 'set').mockRejectedValueOnce(new Error('locked'));
  expect(await setAuthToken('new-token')).toBe(false);
  expect(await getAuthToken()).toBeNull();
});

// The token is stored as JSON, and the quotes count: eight digits make 10 characters, which is
// still invalid, nine make 11. The two blanks in the message stand around the empty text used for
// an entry that exists.
test.each([
  ['12345678', 'none', null],
  ['12345678', 'real', 'invalid auth token found:  appstate: active'],
  ['123456789', 'real', '123456789'],
])('the token %p read for the user type %p gives %p', async (token, userType, expected) => {
  await setAuthToken(token);
  const found = await getAuthToken(userType).catch((error: Error) => error.message);
  expect(found).toBe(expected);
});

test('a damaged entry fails without its text in the message', async () => {
  jest
    .spyOn(credentialStore, 'get')
    .mockResolvedValue({ username: 'secret-but-not-json', password: '' });
  // At 19 characters the text passes the length check and reaches the parser.
  const message = await getAuthToken('real').catch((error: Error) => error.message);
  expect(message).not.toContain('secret');
  expect(await getAuthToken('none')).toBeNull();
});

const locked = () => Promise.reject(new Error('locked'));

test.each<[string, () => unknown, string | null]>([
  ['has stored nothing yet', () => {}, null],
  ['has a saved state', () => fileStore.setItem(SNAPSHOT_KEY, '{}'), 'token-in-the-keychain'],
  ['has an older copy of it', () => keyValueStore.setItem('root', '{}'), 'token-in-the-keychain'],
  [
    'cannot read its files now',
    () => jest.spyOn(fileStore, 'getItem').mockImplementation(locked),
    'token-in-the-keychain',
  ],
  [
    'cannot read its values now',
    () => jest.spyOn(keyValueStore, 'getAllKeys').mockImplementation(locked),
    'token-in-the-keychain',
  ],
])('an installation that %s starts with the token %s', async (_, prepare, expected) => {
  await keyValueStore.removeItem('root');
  await fileStore.clear();
  await setAuthToken('token-in-the-keychain');
  await prepare();
  // The read below has to wait for this by itself.
  void forgetDeletedInstallation();
  expect(await getAuthToken()).toBe(expected);
});
