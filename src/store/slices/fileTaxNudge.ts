/*
 * Records what matters for a nudge to file taxes: a scheduled CPA call, exported data, a submitted
 * tax profile, and how often the nudge and the home screen were seen. Three actions overwrite a
 * flag with their payload. The other three carry no payload; they set a count and take the time
 * from toTimeText. The nudge count only grows here, while the visit count can start again.
 */
import { toTimeText } from '@/constants/helpers/dates';
import {
  RESET_HOME_SCREEN_VISIT,
  SET_HOME_SCREEN_VISIT,
  SET_IS_CPA_CALL_SCHEDULE,
  SET_LAST_NUDGE_SHOWN_AT,
  SET_TAX_PROFILE_SUBMITTED,
  SET_USER_HAS_EXPORTED_DATA,
} from '../actionTypes';

export type FileTaxNudgeState = {
  isCPACallScheduled: boolean;
  hasUserExportedData: boolean;
  isTaxProfileSubmitted: boolean;
  nudgeData: { nudgeCount: number; lastNudgeShownAt: string | null };
  /** Visits since the app last came to the foreground. */
  homeScreenVisit: { count: number; lastHomeScreenVisitAt: string | null };
};

export const initialState: FileTaxNudgeState = {
  isCPACallScheduled: false,
  hasUserExportedData: false,
  isTaxProfileSubmitted: false,
  nudgeData: { nudgeCount: 0, lastNudgeShownAt: null },
  homeScreenVisit: { count: 0, lastHomeScreenVisitAt: null },
};

/**
 * Writes count and time together, so that the time belongs to the visit counted last. The caller
 * works out the count.
 */
const homeScreenVisited = (state: FileTaxNudgeState, count: number): FileTaxNudgeState => ({
  ...state,
  homeScreenVisit: { count, lastHomeScreenVisitAt: toTimeText() },
});

/**
 * The payloads differ in shape: two wrap their boolean in an object, and SET_TAX_PROFILE_SUBMITTED
 * sends it bare.
 */
export type FileTaxNudgeAction =
  | { type: typeof SET_IS_CPA_CALL_SCHEDULE; payload: { response: boolean } }
  | { type: typeof SET_USER_HAS_EXPORTED_DATA; payload: { hasUserExportedData: boolean } }
  | { type: typeof SET_TAX_PROFILE_SUBMITTED; payload: boolean }
  | { type: typeof SET_LAST_NUDGE_SHOWN_AT }
  | { type: typeof SET_HOME_SCREEN_VISIT }
  | { type: typeof RESET_HOME_SCREEN_VISIT };

export const fileTaxNudge = (
  state = initialState,
  action: FileTaxNudgeAction,
): FileTaxNudgeState => {
  switch (action.type) {
    case SET_IS_CPA_CALL_SCHEDULE:
      return { ...state, isCPACallScheduled: action.payload.response };
    case SET_USER_HAS_EXPORTED_DATA:
      return { ...state, hasUserExportedData: action.payload.hasUserExportedData };
    case SET_TAX_PROFILE_SUBMITTED:
      return { ...state, isTaxProfileSubmitted: action.payload };
    case SET_LAST_NUDGE_SHOWN_AT:
      // The first showing turns a count of 0 with a null time into 1 with a time, so null goes
      // with "never shown".
      return {
        ...state,
        nudgeData: { nudgeCount: state.nudgeData.nudgeCount + 1, lastNudgeShownAt: toTimeText() },
      };
    case SET_HOME_SCREEN_VISIT:
      // In a fresh state this gives 1; after a reset, which leaves 1, it gives 2.
      return homeScreenVisited(state, state.homeScreenVisit.count + 1);
    case RESET_HOME_SCREEN_VISIT:
      // Coming back to the app is itself the first visit.
      return homeScreenVisited(state, 1);
    default:
      return state;
  }
};
