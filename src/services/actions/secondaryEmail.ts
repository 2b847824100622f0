/*
 * Saves a second email address at the backend first and in the store only after that succeeded,
 * and turns the outcome into one of three words instead of an error.
 */
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import type { ApiError } from '@/services/api/http';
import { updateUserDetails } from '@/services/api/users';
import type { Thunk } from '@/store/storeRef';
import { setSecondaryEmail } from './profile';

/** Tells whether the address is saved, or belongs to another account. */
export const saveSecondaryEmail =
  (address: string): Thunk<Promise<'saved' | 'taken' | 'failed'>> =>
  async (dispatch, getState) => {
    try {
      await updateUserDetails({ secondary_email: address }, getState().profile.id ?? '');
    } catch (error) {
      logDebugEvent({ short_desc: 'updateSecondaryEmailError' });
      // An expected answer about the address and not a malfunction, so it is logged as a debug
      // event but kept out of Sentry.
      if ((error as ApiError).response?.status === 422) return 'taken';
      captureSentryException(error, 'updateSecondaryEmailError');
      return 'failed';
    }
    logDebugEvent({ short_desc: 'updateSecondaryEmailSuccess' });
    dispatch(setSecondaryEmail(address));
    return 'saved';
  };
