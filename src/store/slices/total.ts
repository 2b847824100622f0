/*
 * Decides how often hints and overlays may still appear. The counters start at their allowance and
 * only go down. The flags start true and no action here turns them back on, except
 * showImageReward, which its action sets either way. The mismatch lists grow by one id with each
 * action, under the key it names.
 */
import * as types from '../actionTypes';

/** What the user has been shown already. */
export type TotalState = {
  showTotalCount: number;
  showRewardCount: number;
  showLearnDetailsOverlayCount: number;
  showYearChangeOverlayCount: number;
  showSwipeTutorial: boolean;
  showImageReward: boolean;
  showLinkMoreAccountOverlay: boolean;
  showPossibleCardIntroOverlay: boolean;
  showDeductionSetup: boolean;
  showNonDeductionSetup: boolean;
  showMerchantWiseListOverlay: boolean;
  /** How the user may answer an information mismatch to the CPA questions that offered it. */
  infoMismatchCTAShownIdsList: Record<string, number[]>;
};

/**
 * Returns new lists on every call, so no two states share them.
 */
export const createInitialState = (): TotalState => ({
  showTotalCount: 3,
  showRewardCount: 2,
  showLearnDetailsOverlayCount: 1,
  showYearChangeOverlayCount: 1,
  showSwipeTutorial: true,
  showImageReward: false,
  showLinkMoreAccountOverlay: true,
  showPossibleCardIntroOverlay: true,
  showDeductionSetup: true,
  showNonDeductionSetup: true,
  showMerchantWiseListOverlay: true,
  infoMismatchCTAShownIdsList: { DOC: [], INFO: [] },
});

/** Unlike the total's counter these go one below zero, which tells "used up" from "last time". */
const countDown = (count: number) => (count >= 0 ? count - 1 : -1);

export type TotalAction =
  | { type: typeof types.DECREASE_SHOW_TOTAL_COUNTER }
  | { type: typeof types.DECREASE_SHOW_REWARD_COUNTER }
  | { type: typeof types.DECREASE_SHOW_YEAR_CHANGE_COUNTER }
  | { type: typeof types.DECREASE_LEARN_DETAILS_OVERLAY_COUNTER }
  | { type: typeof types.MARK_SWIPE_TUTORIAL_SHOWN }
  | { type: typeof types.DONT_SHOW_LINK_MORE_ACCOUNTS_OVERLAY }
  | { type: typeof types.SET_IMAGE_REWARD_VALUE; payload: boolean }
  | { type: typeof types.DECREASE_POSSIBLE_CARD_INTRO_OVERLAY }
  | { type: typeof types.SET_SETUP_DEDUCTION }
  | { type: typeof types.SET_SETUP_NON_DEDUCTION }
  | { type: typeof types.SET_SEEN_MERCHANT_WISE_LIST_TUTORIAL }
  | {
      type: typeof types.SET_SEEN_INFO_MISMATCH_CTA_QUERY;
      payload: { id: number; key: string };
    };

export const total = (
  state: TotalState = createInitialState(),
  action: TotalAction,
): TotalState => {
  switch (action.type) {
    case types.DECREASE_SHOW_TOTAL_COUNTER:
      // Three actions take the starting 3 down to 0, and further ones leave it there.
      return {
        ...state,
        showTotalCount: state.showTotalCount === 0 ? 0 : state.showTotalCount - 1,
      };
    case types.DECREASE_SHOW_REWARD_COUNTER:
      // The starting 2 goes to 1, 0 and then -1, where it stays.
      return { ...state, showRewardCount: countDown(state.showRewardCount) };
    // With a start of 1, the first action gives 0 and the second -1.
    case types.DECREASE_SHOW_YEAR_CHANGE_COUNTER:
      return { ...state, showYearChangeOverlayCount: countDown(state.showYearChangeOverlayCount) };
    case types.DECREASE_LEARN_DETAILS_OVERLAY_COUNTER:
      return {
        ...state,
        showLearnDetailsOverlayCount: countDown(state.showLearnDetailsOverlayCount),
      };
    case types.MARK_SWIPE_TUTORIAL_SHOWN:
      return { ...state, showSwipeTutorial: false };
    case types.DONT_SHOW_LINK_MORE_ACCOUNTS_OVERLAY:
      return { ...state, showLinkMoreAccountOverlay: false };
    case types.SET_IMAGE_REWARD_VALUE:
      return { ...state, showImageReward: action.payload };
    // The action type speaks of decreasing, but the field is a flag: a single action turns it off.
    case types.DECREASE_POSSIBLE_CARD_INTRO_OVERLAY:
      return { ...state, showPossibleCardIntroOverlay: false };
    case types.SET_SETUP_DEDUCTION:
      return { ...state, showDeductionSetup: false };
    case types.SET_SETUP_NON_DEDUCTION:
      return { ...state, showNonDeductionSetup: false };
    case types.SET_SEEN_MERCHANT_WISE_LIST_TUTORIAL:
      return { ...state, showMerchantWiseListOverlay: false };
    case types.SET_SEEN_INFO_MISMATCH_CTA_QUERY: {
      const { key, id } = action.payload;
      const lists = state.infoMismatchCTAShownIdsList;
      // The key is any string here, so only the object's own lists count. A plain lookup of
      // 'toString' would find the inherited function, and spreading that into an array would
      // throw. An unknown key starts with an empty list.
      const shown = Object.hasOwn(lists, key) ? lists[key] : [];
      // Ids are appended in order without a check for repeats, so an id sent twice is listed twice
      // and the length counts actions, not distinct ids.
      return { ...state, infoMismatchCTAShownIdsList: { ...lists, [key]: [...shown, id] } };
    }
    default:
      return state;
  }
};
