import type { UpdateCheck, UpdateStatus } from './types';

export type { UpdateCheck, UpdateStatus } from './types';

/** A browser loads the newest script with the page. */
export const checkForUpdate = async (
  _report?: (status: UpdateStatus) => void,
): Promise<UpdateCheck> => ({ status: 'UP_TO_DATE', isMandatory: false });

export const restartApp = async () => window.location.reload();
export const getUpdateLabel = (): string => '';
