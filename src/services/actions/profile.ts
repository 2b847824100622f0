/*
 * Holds the actions that change the stored profile and the thunks that keep it in step with the
 * backend. Loads record their outcome in the profile's status, while updates send one field and
 * differ in how they treat failure: the time zone is dropped silently, the phone number is rolled
 * back and the error passed on.
 */
import { getSecondsSinceEpoch, isFresh } from '@/constants/helpers/timing';
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { UserProfile, UserRecord } from '@/contract/records/userProfile';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { getProfile, updateUserDetails } from '@/services/api/users';
import {
  SET_IS_SECONDARY_EMAIL_VERIFIED,
  SET_PROFILE_FULFILLED,
  SET_PROFILE_MULTIPLE_FIELDS,
  SET_PROFILE_PENDING,
  SET_PROFILE_PHONE_NUMBER,
  SET_PROFILE_REJECTED,
  SET_SECONDARY_EMAIL,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

/**
 * Six hours: 6 * 60 * 60.
 */
const FRESH_FOR_SECONDS = 21_600;

export const setProfileFulfilled = (payload: UserRecord): Action => ({
  type: SET_PROFILE_FULFILLED,
  payload,
});
export const setProfilePending = (): Action => ({ type: SET_PROFILE_PENDING });
export const setProfileRejected = (payload?: unknown): Action => ({
  type: SET_PROFILE_REJECTED,
  payload,
});
export const setProfilePhoneNumber = (payload: string | null): Action => ({
  type: SET_PROFILE_PHONE_NUMBER,
  payload,
});
export const setProfileMultipleFields = (
  payload: Partial<Omit<UserProfile, 'id'>> & { id?: string | number | null },
): Action => ({ type: SET_PROFILE_MULTIPLE_FIELDS, payload });
export const setSecondaryEmail = (payload: string | null): Action => ({
  type: SET_SECONDARY_EMAIL,
  payload,
});
export const setIsSecondaryEmailVerified = (payload: boolean): Action => ({
  type: SET_IS_SECONDARY_EMAIL_VERIFIED,
  payload,
});

/**
 * Resolves after a failure too; whether it worked shows only in the profile's status.
 */
export const fetchProfile = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch(setProfilePending());
  try {
    const { data } = await getProfile();
    dispatch(setProfileFulfilled(data));
  } catch (error) {
    dispatch(setProfileRejected(error));
  }
};

export const fetchProfileIfNeeded =
  (): Thunk<Promise<void> | undefined> => (dispatch, getState) => {
    const { status, lastUpdatedAt } = getState().profile;
    const isLoaded = status === REDUX_STATUS.PENDING || status === REDUX_STATUS.SUCCEEDED;
    // Both conditions must hold. A loaded profile is kept at an age of 21,600 seconds and fetched
    // again at 21,601; after a failed load the age does not matter.
    if (isLoaded && isFresh(lastUpdatedAt, FRESH_FOR_SECONDS, getSecondsSinceEpoch()))
      return undefined;
    return dispatch(fetchProfile());
  };

export const setUserTimezoneNameIfNeeded = (): Thunk<void> => (dispatch, getState) => {
  const { id, timeZoneName } = getState().profile;
  if (!id) {
    captureSentryEvent('UserIdNotFound_For_Timezone', { id, timeZoneName });
    return;
  }
  // Only null and undefined count as unset, so a zone once stored is not overwritten when the
  // device moves.
  if (timeZoneName !== null && timeZoneName !== undefined) return;
  const timezone_name = Intl.DateTimeFormat().resolvedOptions().timeZone;
  // Not awaited: the thunk returns at once, and the store changes when the reply arrives.
  updateUserDetails({ timezone_name }, id)
    .then(({ data }) => dispatch(setProfileFulfilled(data)))
    // The next call tries again.
    .catch(() => undefined);
};

export const backendAndReduxSetPhoneNumber =
  (phone_number: string): Thunk<ReturnType<typeof updateUserDetails>> =>
  async (dispatch, getState) => {
    // Taken before the new number is shown, since this is what a failure brings back.
    const { id, phoneNumber: before } = getState().profile;
    dispatch(setProfilePhoneNumber(phone_number));
    try {
      return await updateUserDetails({ phone_number }, id ?? '');
    } catch (error) {
      // A number entered since then, or another user's, must stay.
      const now = getState().profile;
      // If '123' is sent and '456' entered before the refusal, the store holds '456' here and
      // keeps it.
      if (now.id === id && now.phoneNumber === phone_number)
        dispatch(setProfilePhoneNumber(before));
      // The rollback alone would hide the refusal from the caller.
      throw error;
    }
  };
