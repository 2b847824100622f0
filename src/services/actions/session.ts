import { APP_CURR_YEAR, SUPPORTED_YEARS } from '@/constants/years';
import { restartOtherTabs } from '@/platform/otherTabs';
import { resetSupportUser } from '@/platform/supportChat';
import { logInfoEvent } from '@/services/analytics/events';
import { amplitudeLogout, captureSentryEvent, webengageLogout } from '@/services/analytics/sinks';
import { countLogout } from '@/services/api/logoutCount';
import { removeAuthToken } from '@/services/storage/authToken';
import { UNSENT_ANSWERS_KEY } from '@/services/storage/unsentAnswers';
import { SAVED_DECISIONS_KEY } from '@/services/transactions/savedDecisions';
import { UNSAVED_CHANGES_KEY } from '@/services/transactions/unsavedChanges';
import {
  RESET_UNDO_STACK_CARD,
  SAVED_STATE_DROPPED,
  SET_CURRENT_YEAR,
  SET_SESSION_ENDED,
  USER_LOGOUT,
} from '@/store/actionTypes';
import { setAppForegroundAtleastOnce } from '@/store/slices/app';
import { setInitialPreSignupQuestion } from '@/store/slices/initialOnboardingQuestions';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { setInitialPostPlaidQuestion } from '@/store/slices/taxInfoRTOnboardingQuestions';
import type { Action, Thunk } from '@/store/storeRef';
import { setMachineRestartTime } from './bookkeeping';
import { setProfileMultipleFields } from './profile';
import { endYearLook } from './yearLook';

const FLAGS_OF_THE_DEVICE = [
  PERSIST_REDUX_PATHS.isAppFirstOpened,
  PERSIST_REDUX_PATHS.isQtcReengagementPopupShown,
  PERSIST_REDUX_PATHS.dynamicDeeplinkWebViewPopUpVersion,
  PERSIST_REDUX_PATHS.lookedAtYear,
] as const;

/** What is kept names its person, who may come back only after others. */
const WAITING_FOR_SIGN_IN = [UNSAVED_CHANGES_KEY, SAVED_DECISIONS_KEY, UNSENT_ANSWERS_KEY];

/** Ends the session: replies to calls that are still on their way no longer reach the store. */
export const userLogout = (): Action => {
  countLogout();
  restartOtherTabs();
  removeAuthToken();
  resetSupportUser().catch(() => undefined);
  return { type: USER_LOGOUT, keptValues: WAITING_FOR_SIGN_IN };
};

/** At once and without a question: what a person presses is `logOut`. */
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

/** For a session that is no longer valid: the login opens and says so. */
export const endSession = (): Thunk<void> => (dispatch) => {
  logInfoEvent({ short_desc: 'SessionEnded' });
  dispatch(logoutUserAndSetInitialValues());
  dispatch({ type: SET_SESSION_ENDED });
  dispatch(setMachineRestartTime());
};

/** For a saved state with which the app cannot start: all of it goes but who is signed in. */
export const dropSavedState = (): Thunk<void> => (dispatch, getState) => {
  const { id, email }: { id?: unknown; email?: unknown } = getState().profile;
  dispatch({ type: SAVED_STATE_DROPPED });
  if (typeof id === 'string' && typeof email === 'string')
    dispatch(setProfileMultipleFields({ id, email }));
  else if (id) dispatch(endSession());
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
    if (selected === APP_CURR_YEAR) void dispatch(endYearLook());
  };
