/*
 * Makes the small actions by which the app notes facts about its own state, such as the network,
 * notifications and popups to resume. Three factories build nearly all of them: fact for a bare
 * type, factWith for a type with a payload, and resumeValue for a flag that belongs to a year. The
 * creators only return actions; nothing changes until the caller dispatches them.
 */
import {
  CUSTOM_IOS_NOTIF_POPUP_TIME_AND_COUNT,
  RESET_HOME_SCREEN_VISIT,
  SET_ANIMATION_STATUS,
  SET_APP_VERSION,
  SET_EXPENSE_ACTION_TIME,
  SET_HOME_SCREEN_VISIT,
  SET_LAST_RESPONSE_TIME,
  SET_LEVEL_REACHED,
  SET_MACHINE_RESTART_TIME,
  SET_NATIVE_IOS_NOTIF_POPUP_SHOWN,
  SET_NETWORK_STATUS,
  SET_PRE_LOGIN_LEVEL,
  SET_SHOW_RESUME_EXPORT_POPUP_VALUE,
  SET_SHOW_RESUME_FILE_TAX_VALUE,
  SET_SHOW_RESUME_QTC_POPUP_VALUE,
  SET_SHOW_RESUME_TAX_REPORT_VALUE,
  SET_TRANSACTIONS_LAST_UPDATE_TIME,
  SET_USER_HAS_EXPORTED_DATA,
  SET_USER_NOTIF_RESPONSE,
} from '@/store/actionTypes';
import type { ResumeActionPopUpAction } from '@/store/slices/resumeActionPopUp';
import type { Action } from '@/store/storeRef';

/**
 * The intersection drops the members of Action that have another type, so what remains is the
 * payload of the matching action. The optional payload lets the lookup compile for actions that
 * have none.
 */
type PayloadOf<Type extends Action['type']> = (Action & {
  type: Type;
  payload?: unknown;
})['payload'];

/**
 * Keeps the exact type of the action instead of widening it to a string, so the result can still
 * be dispatched as that one action.
 */
const fact =
  <Type extends Action['type']>(type: Type) =>
  () => ({ type });

/**
 * The payload is checked against the given type, so a creator made here refuses a value meant for
 * another action.
 */
const factWith =
  <Type extends Action['type']>(type: Type) =>
  (payload: PayloadOf<Type>) => ({ type, payload });

/**
 * The type is fixed first, value and year come with each call: setShowResumeExportPopUpValue(true,
 * 2024) gives the payload { value: true, year: 2024 }.
 */
const resumeValue =
  (type: ResumeActionPopUpAction['type']) =>
  (value: boolean, year: number): Action => ({ type, payload: { value, year } });

/** The label of the installed script update, or 0 when there is none. */
export const setAppVersion = factWith(SET_APP_VERSION);
export const setNetworkStatus = factWith(SET_NETWORK_STATUS);
/** Builds the onboarding machine anew. */
export const setMachineRestartTime = fact(SET_MACHINE_RESTART_TIME);
export const setLevelReached = factWith(SET_LEVEL_REACHED);
export const setPreLoginLevels = factWith(SET_PRE_LOGIN_LEVEL);

/** Whether the icon of the support chat moves. */
export const setFreshChatIconStatus = factWith(SET_ANIMATION_STATUS);
export const setUserNotifResponse = factWith(SET_USER_NOTIF_RESPONSE);
export const setNativeIosNotifPopupShown = fact(SET_NATIVE_IOS_NOTIF_POPUP_SHOWN);
export const customIosNotifPopupTimeAndCount = fact(CUSTOM_IOS_NOTIF_POPUP_TIME_AND_COUNT);

export const setExpenseActionTime = fact(SET_EXPENSE_ACTION_TIME);
export const setLastTransactionUpdationTime = factWith(SET_TRANSACTIONS_LAST_UPDATE_TIME);
export const setLastResponseTime = fact(SET_LAST_RESPONSE_TIME);
export const setHomeScreenVisit = fact(SET_HOME_SCREEN_VISIT);
export const resetHomeScreenVisit = fact(RESET_HOME_SCREEN_VISIT);

export const setShowResumeExportPopUpValue = resumeValue(SET_SHOW_RESUME_EXPORT_POPUP_VALUE);
export const setShowResumeFileTaxValue = resumeValue(SET_SHOW_RESUME_FILE_TAX_VALUE);
export const setShowResumeQTCPopUpValue = resumeValue(SET_SHOW_RESUME_QTC_POPUP_VALUE);
export const setShowResumeTaxReportValue = resumeValue(SET_SHOW_RESUME_TAX_REPORT_VALUE);
/**
 * Written out because the flag is wrapped in an object, whereas factWith would pass its argument
 * on as the payload itself.
 */
export const setUserHasExportedData = (hasUserExportedData: boolean): Action => ({
  type: SET_USER_HAS_EXPORTED_DATA,
  payload: { hasUserExportedData },
});
