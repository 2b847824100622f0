import { isAuthTokenExpectedToBePresent } from '@/constants/helpers/season';
import { createTurns } from '@/constants/helpers/turns';
import { currentAppState } from '@/platform/appState';
import { credentialStore } from '@/platform/credentialStore';
import { fileStore } from '@/platform/fileStore';
import { keyValueStore } from '@/platform/keyValueStore';
import { keepOtherTabsWaiting } from '@/platform/otherTabs';
import { captureSentryException } from '@/services/analytics/sinks';
import { SNAPSHOT_KEY } from '@/store/snapshot';

const SERVICE = 'velmor-auth-4c1e9d7-a2f0-4b6e-9c35-7d18e0b3f6a4';
const PLACEHOLDER = 'token';
const LONGEST_INVALID_TEXT = 10;

/** The parser's own message quotes what it read, and this text would end up in reports. */
const parseToken = (text: string): string => {
  try {
    return JSON.parse(text);
  } catch {
    throw new SyntaxError('The stored auth token is not JSON');
  }
};

// A removal must never overtake the write before it.
const { inTurn, settled } = createTurns();

const removeEntry = async () => {
  try {
    await credentialStore.remove(SERVICE);
  } catch (error) {
    captureSentryException(error, 'removeAuthTokenError');
  }
};

/** Gives whether the token is stored. After a failure no older token is left to act under. */
export const setAuthToken = (token: string): Promise<boolean> =>
  inTurn(async () => {
    try {
      await credentialStore.set(SERVICE, JSON.stringify(token), PLACEHOLDER);
      return true;
    } catch (error) {
      captureSentryException(error, 'setAuthTokenToKeychainError');
      await removeEntry();
      return false;
    }
  });

export const getAuthToken = async (userType: string | null = 'none'): Promise<string | null> => {
  try {
    await settled();
    const stored = (await credentialStore.get(SERVICE))?.username;
    if (stored && stored.length > LONGEST_INVALID_TEXT) return parseToken(stored);
    // The stored text may be a token, so it stays out of the message.
    const found = stored === undefined ? 'false' : '';
    throw new Error(`invalid auth token found: ${found} appstate: ${currentAppState()}`);
  } catch (error) {
    if (isAuthTokenExpectedToBePresent(userType)) throw error;
    return null;
  }
};

/** Unlike one that cannot be read now, a token that is not there will not come back. */
export const isAuthTokenMissing = async (): Promise<boolean> => {
  await settled();
  const entry = await credentialStore.get(SERVICE).catch(() => undefined);
  if (entry === undefined) return false;
  return entry === null || entry.username.length <= LONGEST_INVALID_TEXT;
};

export const removeAuthToken = (): void => {
  void keepOtherTabsWaiting(inTurn(removeEntry));
};

/** Nothing was stored yet. A storage that cannot be read, as on a locked phone, may hold a lot. */
const isFirstStart = async () => {
  try {
    const keys = await keyValueStore.getAllKeys();
    return keys.length === 0 && (await fileStore.getItem(SNAPSHOT_KEY)) === null;
  } catch {
    return false;
  }
};

/**
 * iPhones keep the token when the app is deleted, and whoever installs it again may be somebody else.
 * To be called before anything is stored; whoever asks for the token afterwards waits for this.
 */
export const forgetDeletedInstallation = (): Promise<void> =>
  inTurn(async () => {
    if (await isFirstStart()) await removeEntry();
  });
