/*
 * Builds the actions that record which overlays, tutorials and hints the user has seen. Nothing
 * changes until the result is dispatched. Most of them carry only a type, so the new value has to
 * be worked out from the stored one by whatever handles the action.
 */
import * as types from '@/store/actionTypes';
import type { Action } from '@/store/storeRef';

/** The only way to change what the user has been shown already. */
export const decreaseShowTotalCounter = (): Action => ({ type: types.DECREASE_SHOW_TOTAL_COUNTER });
export const decreaseShowRewardCounter = (): Action => ({
  type: types.DECREASE_SHOW_REWARD_COUNTER,
});
export const decreaseLearnDetailsOverlayCounter = (): Action => ({
  type: types.DECREASE_LEARN_DETAILS_OVERLAY_COUNTER,
});
export const decreaseShowYearChangeCounter = (): Action => ({
  type: types.DECREASE_SHOW_YEAR_CHANGE_COUNTER,
});
export const markSwipeTutorialAsShown = (): Action => ({ type: types.MARK_SWIPE_TUTORIAL_SHOWN });
/**
 * Takes its value from the caller, so it can switch the flag off as well as on.
 */
export const setImageRewardValue = (payload: boolean): Action => ({
  type: types.SET_IMAGE_REWARD_VALUE,
  payload,
});
export const dontShowLinkMoreAccountsOverlay = (): Action => ({
  type: types.DONT_SHOW_LINK_MORE_ACCOUNTS_OVERLAY,
});
export const hidePossibleCardIntroOverlay = (): Action => ({
  type: types.DECREASE_POSSIBLE_CARD_INTRO_OVERLAY,
});
export const setSetupDeductionShown = (): Action => ({ type: types.SET_SETUP_DEDUCTION });
export const setSetupNonDeductionShown = (): Action => ({ type: types.SET_SETUP_NON_DEDUCTION });
export const setMerchantWiseListTutorialSeen = (): Action => ({
  type: types.SET_SEEN_MERCHANT_WISE_LIST_TUTORIAL,
});
/**
 * The id alone is not enough: for 7 and 'DOC' the payload is { id: 7, key: 'DOC' }, apart from the
 * same id with 'INFO'.
 */
export const setInfoMismatchQuerySeen = (id: number, key: 'DOC' | 'INFO'): Action => ({
  type: types.SET_SEEN_INFO_MISMATCH_CTA_QUERY,
  payload: { id, key },
});
