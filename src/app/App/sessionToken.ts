import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { isAuthTokenExpectedToBePresent } from '@/constants/helpers/season';
import { endSession } from '@/services/actions/session';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getAuthToken, isAuthTokenMissing } from '@/services/storage/authToken';
import { dispatch, getState } from '@/store/storeRef';

export const isSignedIn = () => Boolean(getState().profile.id);

/** Without a token a signed-in user could do nothing any more, not even log out. */
export const endSessionWithoutToken = async (): Promise<void> => {
  if (isSignedIn() && (await isAuthTokenMissing()) && isSignedIn()) dispatch(endSession());
};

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
