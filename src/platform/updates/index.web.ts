import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import type { UpdateCheck, UpdateStatus } from './types';

export type { UpdateCheck, UpdateStatus } from './types';

const PARAMETER = 'update';

/** For developers: with /?update=mandatory in its address, the page has such an update waiting. */
const isUpdateWaiting = () =>
  environmentConfig.environment === ENVIRONMENTS.DEV &&
  new URLSearchParams(window.location.search).get(PARAMETER) === 'mandatory';

/** A browser loads the newest script with the page. */
export const checkForUpdate = async (
  _report?: (status: UpdateStatus) => void,
): Promise<UpdateCheck> =>
  isUpdateWaiting()
    ? { status: 'UPDATE_INSTALLED', isMandatory: true }
    : { status: 'UP_TO_DATE', isMandatory: false };

export const restartApp = async () => {
  const url = new URL(window.location.href);
  url.searchParams.delete(PARAMETER);
  if (url.href === window.location.href) window.location.reload();
  else window.location.replace(url);
};
export const getUpdateLabel = (): string => '';
