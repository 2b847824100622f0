import { SUPPORTED_YEARS } from '@/constants/years';
import { resetSupportUser } from '@/platform/supportChat';
import { amplitudeLogout, captureSentryEvent, webengageLogout } from '@/services/analytics/sinks';
import { countLogout } from '@/services/api/logoutCount';
import { removeAuthToken } from '@/services/storage/authToken';
import { RESET_UNDO_STACK_CARD, SET_CURRENT_YEAR, USER_LOGOUT } from '@/store/actionTypes';
import { setAppForegroundAtleastOnce } from '@/store/slices/shell/app';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/shell/persistedUserData';
import { setInitialPreSignupQuestion } from '@/store/slices/user/initialOnboardingQuestions';
import { setInitialPostPlaidQuestion } from '@/store/slices/user/taxInfoRTOnboardingQuestions';
import type { Action, Thunk } from '@/store/storeRef';

const FLAGS_OF_THE_DEVICE = [
  PERSIST_REDUX_PATHS.isAppFirstOpened,
  PERSIST_REDUX_PATHS.isQtcReengagementPopupShown,
  PERSIST_REDUX_PATHS.dynamicDeeplinkWebViewPopUpVersion,
] as const;

/** Ends the session: replies to calls that are still on their way no longer reach the store. */
export const userLogout = (): Action => {
  countLogout();
  removeAuthToken();
  resetSupportUser().catch(() => undefined);
  return { type: USER_LOGOUT };
};

export const logoutUserAndSetInitialValues = (): Thunk<void> => (dispatch, getState) => {
  const { bucketInfo, persistedUserData } = getState();
  const { preSignupBucketId, postPlaidBucketId } = bucketInfo;

  dispatch(userLogout());
  dispatch(setInitialPreSignupQuestion(preSignupBucketId));
  dispatch(setInitialPostPlaidQuestion(postPlaidBucketId));
  dispatch(setAppForegroundAtleastOnce());
  for (const flag of FLAGS_OF_THE_DEVICE)
    dispatch(savePersistedData(flag, persistedUserData[flag]));
  webengageLogout();
  amplitudeLogout();
};

export const setCurrentYear =
  (year: number | string): Thunk<void> =>
  (dispatch) => {
    const selected = Number(year);
    if (!SUPPORTED_YEARS.includes(selected)) {
      captureSentryEvent('YEAR_NOT_SUPPORTED', {
        year,
        SUPPORTED_YEARS: JSON.stringify(SUPPORTED_YEARS),
      });
    }
    dispatch({ type: RESET_UNDO_STACK_CARD });
    dispatch({ type: SET_CURRENT_YEAR, payload: selected });
  };
