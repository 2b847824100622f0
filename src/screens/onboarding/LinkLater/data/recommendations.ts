/*
 * Fetches the recommendation cards of this mode, puts them in the store and selects the ones to
 * draw. The fetching thunk logs and dispatches the answer, the removing thunk only dispatches, and
 * the selector reads the result from `linkAccountLater`. Both thunks report their errors to Sentry
 * instead of passing them to the caller.
 */
import type { LinkLaterRecommendationsData } from '@/contract/records/recommendations';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getLinkLaterRecommendations } from '@/services/api/recommendations';
import { oncePer } from '@/services/transactions/memo';
import {
  LINK_LATER_RECOMMENDATION_REMOVED,
  LINK_LATER_RECOMMENDATIONS_RECEIVED,
  LINK_LATER_RESET_RECOMMENDATION_EXIT_ANIMATION,
} from '@/store/actionTypes';
import type { RootState } from '@/store/rootState';
import type { Action, Thunk } from '@/store/storeRef';

const linkLaterRecommendationsReceived = (
  recommendationsData: LinkLaterRecommendationsData,
): Action => ({ type: LINK_LATER_RECOMMENDATIONS_RECEIVED, recommendationsData });

const linkLaterRecommendationRemoved = (id: number, exitAnimation: boolean): Action => ({
  type: LINK_LATER_RECOMMENDATION_REMOVED,
  id,
  exitAnimation,
});

export const linkLaterResetRecommendationExitAnimation = (): Action => ({
  type: LINK_LATER_RESET_RECOMMENDATION_EXIT_ANIMATION,
});

/**
 * The promise also resolves when the request fails, so a caller learns the outcome from the
 * callbacks and not from a rejection.
 */
export const fetchLinkLaterRecommendations =
  (onSuccess?: () => void, onError?: () => void): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const { data } = await getLinkLaterRecommendations({ expense_data: '{}' });
      // Only a missing list is an error. An empty array is truthy, so it passes, is logged with
      // `total_cards` 0 and reaches the store.
      if (!data.recommendations) throw new Error('The answer has no recommendations');
      // Cards with the ids 4 and 9 are logged as '4,9' with a total of 2.
      logInfoEvent({
        short_desc: 'link_later_rec_cards_shown',
        extraParams: {
          card_list: data.recommendations.map(({ id }) => id).join(','),
          total_cards: data.recommendations.length,
        },
      });
      dispatch(linkLaterRecommendationsReceived(data));
      // Runs after the dispatch, so the callback finds the new cards in the store. It is still
      // inside the `try`: if it throws, `onError` is called too.
      onSuccess?.();
    } catch (error) {
      captureSentryException(error, 'linkLaterFetchRecomm_ER');
      onError?.();
    }
  };

/** Known to this device only. */
export const linkLaterRemoveRecommendation =
  (id: number, exitAnimation: boolean): Thunk<void> =>
  (dispatch) => {
    try {
      dispatch(linkLaterRecommendationRemoved(id, exitAnimation));
    } catch (error) {
      captureSentryException(error, 'linkLaterRemoveRecommendation_ER');
    }
  };

/** A removed card stays in the list until it has moved out. */
const shownOf = oncePer(({ recommendations = [] }: LinkLaterRecommendationsData) =>
  recommendations.filter(({ can_show, exitAnimation }) => can_show || exitAnimation),
);

export const getLinkLaterRecommendationsToShow = ({
  linkAccountLater,
}: Pick<RootState, 'linkAccountLater'>) => shownOf(linkAccountLater.recommendationsData);
