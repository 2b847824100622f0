/*
 * Remembers when certain pop-ups were last dealt with, how often the custom notification one came
 * up, and how the user answered about notifications. Times are kept as text made by toTimeText,
 * and the reducer takes them at the moment an action is handled, not from the action itself.
 * Whether a pop-up is due is not decided here; this state only supplies the facts.
 */
import { subDays } from 'date-fns';
import { NOTIF_STATUS } from '@/constants/environment';
import { toTimeText } from '@/constants/helpers/dates';
import {
  CUSTOM_IOS_NOTIF_POPUP_TIME_AND_COUNT,
  RESET_BATCH_CLASSIFICATION_POPUP_TIME,
  SET_BATCH_CLASSIFICATION_POPUP_TIME,
  SET_BATCH_CLASSIFICATION_STATUS,
  SET_LAST_UPDATED_YEAR_POPUP_TIME,
  SET_NATIVE_IOS_NOTIF_POPUP_SHOWN,
  SET_RELINK_POPUP_TIME,
  SET_USER_NOTIF_RESPONSE,
} from '../actionTypes';

export type PopUpDetailsState = {
  lastUpdatedBatchPopUpTime: string;
  lastUpdatedRelinkPopUpTime: string;
  /**
   * Unlike the batch and relink times, this one starts with a real date, so a comparison works
   * before the first pop-up.
   */
  lastUpdatedYearPopUpTime: string;
  lastCardBatchClassificationDone: boolean;
  /** When the app's own notification pop-up was last answered. */
  popupShownAt: string | null;
  /**
   * Goes from false to true and has no action that takes it back.
   */
  nativeIosNotifPopupShown: boolean;
  customIosNotifPopupCount: number;
  userNotificationResponse: (typeof NOTIF_STATUS)[keyof typeof NOTIF_STATUS];
};

export const initialState: PopUpDetailsState = {
  lastUpdatedBatchPopUpTime: '',
  lastUpdatedRelinkPopUpTime: '',
  lastUpdatedYearPopUpTime: toTimeText(new Date(2020, 11, 1)),
  lastCardBatchClassificationDone: false,
  popupShownAt: null,
  nativeIosNotifPopupShown: false,
  customIosNotifPopupCount: 0,
  userNotificationResponse: NOTIF_STATUS.UNKNOWN,
};

export type PopUpDetailsAction =
  | { type: typeof CUSTOM_IOS_NOTIF_POPUP_TIME_AND_COUNT }
  | { type: typeof SET_NATIVE_IOS_NOTIF_POPUP_SHOWN }
  | {
      type: typeof SET_USER_NOTIF_RESPONSE;
      payload: PopUpDetailsState['userNotificationResponse'];
    }
  | { type: typeof SET_BATCH_CLASSIFICATION_POPUP_TIME }
  | { type: typeof RESET_BATCH_CLASSIFICATION_POPUP_TIME }
  | { type: typeof SET_RELINK_POPUP_TIME }
  | { type: typeof SET_LAST_UPDATED_YEAR_POPUP_TIME }
  | { type: typeof SET_BATCH_CLASSIFICATION_STATUS; payload: boolean };

/**
 * Reads the clock in several cases, so replaying the same actions later gives other times, and a
 * test has to fix the clock to compare states.
 */
export const popUpDetails = (
  state = initialState,
  action: PopUpDetailsAction,
): PopUpDetailsState => {
  switch (action.type) {
    case CUSTOM_IOS_NOTIF_POPUP_TIME_AND_COUNT:
      // Time and count change in one step, so that the count always belongs to the stored time;
      // with a count of 2, the next action stores 3 and a fresh time.
      return {
        ...state,
        popupShownAt: toTimeText(),
        customIosNotifPopupCount: state.customIosNotifPopupCount + 1,
      };
    case SET_NATIVE_IOS_NOTIF_POPUP_SHOWN:
      return { ...state, nativeIosNotifPopupShown: true };
    case SET_USER_NOTIF_RESPONSE:
      return { ...state, userNotificationResponse: action.payload };
    case SET_BATCH_CLASSIFICATION_POPUP_TIME:
      return { ...state, lastUpdatedBatchPopUpTime: toTimeText() };
    case RESET_BATCH_CLASSIFICATION_POPUP_TIME:
      // Resetting does not clear the time but sets it two days back: on 12 March at 09:00 it
      // becomes 10 March at 09:00. The field thus still holds a proper date for readers that
      // measure the time since.
      return { ...state, lastUpdatedBatchPopUpTime: toTimeText(subDays(new Date(), 2)) };
    case SET_RELINK_POPUP_TIME:
      return { ...state, lastUpdatedRelinkPopUpTime: toTimeText() };
    case SET_LAST_UPDATED_YEAR_POPUP_TIME:
      return { ...state, lastUpdatedYearPopUpTime: toTimeText() };
    case SET_BATCH_CLASSIFICATION_STATUS:
      // The payload can set this flag either way, unlike the native pop-up flag.
      return { ...state, lastCardBatchClassificationDone: action.payload };
    default:
      return state;
  }
};
