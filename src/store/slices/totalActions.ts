/*
 * Builds the plain action objects that the `total` reducer answers to. Nothing is dispatched here,
 * so calling one of these functions changes no state until its result is dispatched. The declared
 * return type lets the compiler check each type and payload against the union that the reducer
 * handles.
 */
import * as types from '../actionTypes';
import type { TotalAction } from './total';

/** The only way to change what the user has been shown already. */
export const decreaseShowTotalCounter = (): TotalAction => ({
  type: types.DECREASE_SHOW_TOTAL_COUNTER,
});
export const decreaseShowRewardCounter = (): TotalAction => ({
  type: types.DECREASE_SHOW_REWARD_COUNTER,
});
export const decreaseLearnDetailsOverlayCounter = (): TotalAction => ({
  type: types.DECREASE_LEARN_DETAILS_OVERLAY_COUNTER,
});
export const decreaseShowYearChangeCounter = (): TotalAction => ({
  type: types.DECREASE_SHOW_YEAR_CHANGE_COUNTER,
});
export const markSwipeTutorialAsShown = (): TotalAction => ({
  type: types.MARK_SWIPE_TUTORIAL_SHOWN,
});
/**
 * The one flag that can be switched both ways, hence the value from the caller.
 */
export const setImageRewardValue = (payload: boolean): TotalAction => ({
  type: types.SET_IMAGE_REWARD_VALUE,
  payload,
});
export const dontShowLinkMoreAccountsOverlay = (): TotalAction => ({
  type: types.DONT_SHOW_LINK_MORE_ACCOUNTS_OVERLAY,
});
export const hidePossibleCardIntroOverlay = (): TotalAction => ({
  type: types.DECREASE_POSSIBLE_CARD_INTRO_OVERLAY,
});
export const setSetupDeductionShown = (): TotalAction => ({ type: types.SET_SETUP_DEDUCTION });
export const setSetupNonDeductionShown = (): TotalAction => ({
  type: types.SET_SETUP_NON_DEDUCTION,
});
export const setMerchantWiseListTutorialSeen = (): TotalAction => ({
  type: types.SET_SEEN_MERCHANT_WISE_LIST_TUTORIAL,
});
/**
 * Stricter than the action's own string key: callers can name only the two lists that the initial
 * state already holds.
 */
export const setInfoMismatchQuerySeen = (id: number, key: 'DOC' | 'INFO'): TotalAction => ({
  type: types.SET_SEEN_INFO_MISMATCH_CTA_QUERY,
  payload: { id, key },
});
