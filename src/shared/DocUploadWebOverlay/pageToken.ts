/*
 * Reads the stored auth token for the current user type and gives back its second word. A failed
 * read is reported and ends in the same empty text as a missing token, so the caller has one case
 * to handle.
 */
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getAuthToken } from '@/services/storage/authToken';
import { getState } from '@/store/storeRef';

const FAILURE = 'DocUploadAuthTokenFetchError';

/** What signs the person in on the page; an empty text without a session. */
export const readPageToken = async (): Promise<string> => {
  try {
    // Of a stored "Scheme abc" this takes "abc"; with nothing stored, or no space in it, the
    // default applies. The await keeps a rejected read inside the try.
    const [, token = ''] = (await getAuthToken(getState().profile.userType))?.split(' ') ?? [];
    if (token) logInfoEvent({ short_desc: 'TODU_landing_app', screen: 'TODU_landing_app' });
    return token;
  } catch (error) {
    captureSentryException(error, FAILURE);
    logDebugEvent({
      short_desc: FAILURE,
      extraParams: { error: getNonSensitiveErrStringForLogging(error) },
    });
    return '';
  }
};
