import {
  getNonSensitiveErrStringForLogging,
  isAuthTokenExpectedToBePresent,
} from '@/constants/helpers/shared';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getAuthToken } from '@/services/storage/authToken';
import { getState } from '@/store/storeRef';

/** Whether somebody is signed in. A token that should be there but cannot be read is reported. */
export const hasSessionToken = async (errorName: string): Promise<boolean> => {
  const { userType } = getState().profile;
  try {
    return Boolean(await getAuthToken(userType));
  } catch (error) {
    if (isAuthTokenExpectedToBePresent(userType)) {
      captureSentryException(error, errorName);
      logDebugEvent({
        short_desc: errorName,
        extraParams: { error: getNonSensitiveErrStringForLogging(error) },
      });
    }
    return false;
  }
};
