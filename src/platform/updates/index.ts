import * as Updates from 'expo-updates';
import type { UpdateCheck, UpdateStatus } from './types';

export type { UpdateCheck, UpdateStatus } from './types';

let waiting: UpdateCheck | undefined;

/**
 * Looks for a newer script and downloads it. While a downloaded one waits for its restart the
 * answer stays "UPDATE_INSTALLED", so that nobody takes the old script for the newest.
 */
export const checkForUpdate = async (
  report: (status: UpdateStatus) => void = () => {},
): Promise<UpdateCheck> => {
  if (waiting) return waiting;
  if (!Updates.isEnabled) return { status: 'UP_TO_DATE', isMandatory: false };
  try {
    report('CHECKING_FOR_UPDATE');
    const found = await Updates.checkForUpdateAsync();
    if (!found.isAvailable) return { status: 'UP_TO_DATE', isMandatory: false };
    report('DOWNLOADING_PACKAGE');
    await Updates.fetchUpdateAsync();
    const extra = (found.manifest as { extra?: { mandatory?: boolean } } | undefined)?.extra;
    waiting = { status: 'UPDATE_INSTALLED', isMandatory: extra?.mandatory === true };
    return waiting;
  } catch {
    return { status: 'UNKNOWN_ERROR', isMandatory: false };
  }
};

export const restartApp = () => Updates.reloadAsync();

/** What tells the running script from others of the same app version. */
export const getUpdateLabel = (): string => Updates.updateId ?? '';
