/*
 * Holds the flags and times of the current run, with creators for most of its actions. Some
 * actions carry a value and can switch a field either way; the others carry none and only ever
 * raise a flag or take the current time. The reducer copies the state for its own actions and
 * returns the same object for the rest, so readers comparing references see no change.
 */
import { APP_FLOWS } from '@/constants/routeNames';
import {
  DISABLE_NATIVE_RATE_POP_UP,
  DISABLE_RATE_US_FLOW_FOR_CURRENT_SESSION,
  SET_APP_FOREGROUND_ATLEAST_ONCE,
  SET_CODEPUSH_ALLOW_RESTART,
  SET_FILE_TAX_HOME_SCREEN_INTRO_SHOWN,
  SET_GO_TO_ONBOARDING_QUESTIONS_IN_WEBVIEW,
  SET_LAST_APP_STATE_CHANGE_TIME,
  SET_PLAID_ACTIVE_APP_FLOW,
  SET_SESSION_ENDED,
} from '../actionTypes';

/** Facts about the running process; none of them outlives it. */
export type AppState = {
  /**
   * Once true it stays so, as no action here lowers it; the same goes for the native pop-up, the
   * intro and the foreground flag.
   */
  rateUsFlowDisabledForThisSession: boolean;
  disableRateNativePopUp: boolean;
  /** The flow that opened the bank link, and to which its end returns. */
  plaidActiveAppFlow: string;
  /** Whether an installed update may restart the app now. */
  codepushAllowRestart: boolean;
  fileTaxHomeScreenIntroShown: boolean;
  /** In milliseconds. */
  lastAppStateChangeTime: number;
  appInForegroundAtleastOnce: boolean;
  /**
   * Set from a payload, so unlike the flags above it can be withdrawn again.
   */
  goToOnboardingQuestionsInWebview: boolean;
  /** Nobody logged out: the session ended by itself, so the app opens at the login and says why. */
  hasSessionEnded: boolean;
};

/**
 * Date.now() runs once, when the module is loaded. Until the first change is reported, the time is
 * therefore that of loading, never 0 or null. Restarts are allowed from the outset, so whoever
 * needs to hold one back has to send false first.
 */
export const initialState: AppState = {
  rateUsFlowDisabledForThisSession: false,
  disableRateNativePopUp: false,
  plaidActiveAppFlow: APP_FLOWS.OnboardingQuestions,
  codepushAllowRestart: true,
  fileTaxHomeScreenIntroShown: false,
  lastAppStateChangeTime: Date.now(),
  appInForegroundAtleastOnce: false,
  goToOnboardingQuestionsInWebview: false,
  hasSessionEnded: false,
};

/**
 * A payload appears only where the sender has a choice to make; the remaining actions say
 * everything by their type.
 */
export type AppAction =
  | { type: typeof DISABLE_RATE_US_FLOW_FOR_CURRENT_SESSION }
  | { type: typeof DISABLE_NATIVE_RATE_POP_UP }
  | { type: typeof SET_PLAID_ACTIVE_APP_FLOW; payload: string }
  | { type: typeof SET_CODEPUSH_ALLOW_RESTART; payload: boolean }
  | { type: typeof SET_FILE_TAX_HOME_SCREEN_INTRO_SHOWN }
  | { type: typeof SET_LAST_APP_STATE_CHANGE_TIME }
  | { type: typeof SET_APP_FOREGROUND_ATLEAST_ONCE }
  | { type: typeof SET_GO_TO_ONBOARDING_QUESTIONS_IN_WEBVIEW; payload: boolean }
  | { type: typeof SET_SESSION_ENDED };

export const app = (state = initialState, action: AppAction): AppState => {
  switch (action.type) {
    case DISABLE_RATE_US_FLOW_FOR_CURRENT_SESSION:
      return { ...state, rateUsFlowDisabledForThisSession: true };
    case DISABLE_NATIVE_RATE_POP_UP:
      return { ...state, disableRateNativePopUp: true };
    case SET_PLAID_ACTIVE_APP_FLOW:
      return { ...state, plaidActiveAppFlow: action.payload };
    case SET_CODEPUSH_ALLOW_RESTART:
      return { ...state, codepushAllowRestart: action.payload };
    case SET_FILE_TAX_HOME_SCREEN_INTRO_SHOWN:
      return { ...state, fileTaxHomeScreenIntroShown: true };
    case SET_LAST_APP_STATE_CHANGE_TIME:
      // The clock is read here and not in the creator, so the stored time is that of the
      // reduction, and replaying the same action yields a different one.
      return { ...state, lastAppStateChangeTime: Date.now() };
    case SET_APP_FOREGROUND_ATLEAST_ONCE:
      return { ...state, appInForegroundAtleastOnce: true };
    case SET_GO_TO_ONBOARDING_QUESTIONS_IN_WEBVIEW:
      return { ...state, goToOnboardingQuestionsInWebview: action.payload };
    case SET_SESSION_ENDED:
      // No action here sets this back to false, so a later login doesn't clear it through this
      // reducer.
      return { ...state, hasSessionEnded: true };
    default:
      return state;
  }
};

export const disableRateUsFlowForThisSession = (): AppAction => ({
  type: DISABLE_RATE_US_FLOW_FOR_CURRENT_SESSION,
});
export const disableRateNativePopUpForCurrentSession = (): AppAction => ({
  type: DISABLE_NATIVE_RATE_POP_UP,
});
export const setPlaidActiveAppFlow = (flowName: string): AppAction => ({
  type: SET_PLAID_ACTIVE_APP_FLOW,
  payload: flowName,
});
/**
 * Takes both values: false holds a restart back, and a later true is needed to permit it again.
 */
export const setCodepushAllowRestart = (isAllowed: boolean): AppAction => ({
  type: SET_CODEPUSH_ALLOW_RESTART,
  payload: isAllowed,
});
export const setFileTaxHomeScreenIntroShown = (): AppAction => ({
  type: SET_FILE_TAX_HOME_SCREEN_INTRO_SHOWN,
});
/**
 * Carries no time; the reducer supplies it.
 */
export const setLastAppStateChangeTime = (): AppAction => ({
  type: SET_LAST_APP_STATE_CHANGE_TIME,
});
export const setAppForegroundAtleastOnce = (): AppAction => ({
  type: SET_APP_FOREGROUND_ATLEAST_ONCE,
});
export const setGoToOnboardingQuestionsInWebview = (isWanted: boolean): AppAction => ({
  type: SET_GO_TO_ONBOARDING_QUESTIONS_IN_WEBVIEW,
  payload: isWanted,
});
