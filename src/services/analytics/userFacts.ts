import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { isInternalUser } from '@/constants/helpers/formats';
import { getState } from '@/store/storeRef';

/** The store's state, or nothing while the app is still creating the store. */
export const currentState = (): Partial<ReturnType<typeof getState>> => {
  try {
    return getState();
  } catch {
    return {};
  }
};

/** Staff are not tracked in production. Without an address, the signed-in user's counts. */
export const isUntrackedStaff = (email?: string | null): boolean =>
  environmentConfig.environment === ENVIRONMENTS.PROD &&
  isInternalUser(email || currentState().profile?.email);
