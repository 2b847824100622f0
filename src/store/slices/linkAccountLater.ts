/*
 * Keeps the recommendations for linking an account later and which cards were removed. A removed
 * card stays in the list with can_show false, and that is how the next fetch knows to keep it
 * hidden. All changes go through one helper that maps over the cards. A removal may ask for an
 * exit animation, which the reset action or the next fetch clears.
 */
import type {
  LinkLaterRecommendation,
  LinkLaterRecommendationsData,
} from '@/contract/records/recommendations';
import {
  LINK_LATER_RECOMMENDATION_REMOVED,
  LINK_LATER_RECOMMENDATIONS_RECEIVED,
  LINK_LATER_RESET_RECOMMENDATION_EXIT_ANIMATION,
} from '../actionTypes';

export type LinkAccountLaterState = { recommendationsData: LinkLaterRecommendationsData };

export const initialState: LinkAccountLaterState = { recommendationsData: {} };

/**
 * Cards are replaced one for one, so their number and order stay. Data without a list passes
 * through as it is.
 */
const updateCards = (
  data: LinkLaterRecommendationsData,
  update: (card: LinkLaterRecommendation) => LinkLaterRecommendation,
): LinkAccountLaterState => ({
  recommendationsData: data.recommendations
    ? { ...data, recommendations: data.recommendations.map(update) }
    : data,
});

const received = (
  stored: LinkLaterRecommendationsData,
  data: LinkLaterRecommendationsData,
): LinkAccountLaterState => {
  // A card that the user removed stays removed when the list is fetched again.
  const removed = new Set(
    (stored.recommendations ?? []).filter(({ can_show }) => !can_show).map(({ id }) => id),
  );
  // If card 2 is stored as hidden and cards 1, 2 and 3 arrive as shown, 1 and 3 are shown and 2
  // stays hidden.
  return updateCards(data, (card) => ({
    ...card,
    can_show: removed.has(card.id) ? false : card.can_show,
    exitAnimation: false,
  }));
};

export type LinkAccountLaterAction =
  | {
      type: typeof LINK_LATER_RECOMMENDATIONS_RECEIVED;
      recommendationsData?: LinkLaterRecommendationsData;
    }
  | { type: typeof LINK_LATER_RECOMMENDATION_REMOVED; id: number; exitAnimation?: boolean }
  | { type: typeof LINK_LATER_RESET_RECOMMENDATION_EXIT_ANIMATION };

export const linkAccountLater = (
  state = initialState,
  action: LinkAccountLaterAction,
): LinkAccountLaterState => {
  const { recommendationsData } = state;
  switch (action.type) {
    case LINK_LATER_RECOMMENDATIONS_RECEIVED:
      // An action without data counts as an empty answer and clears the stored list.
      return received(recommendationsData, action.recommendationsData ?? {});
    case LINK_LATER_RECOMMENDATION_REMOVED:
      return updateCards(recommendationsData, (card) =>
        card.id === action.id
          ? { ...card, can_show: false, exitAnimation: action.exitAnimation ?? false }
          : card,
      );
    case LINK_LATER_RESET_RECOMMENDATION_EXIT_ANIMATION:
      return updateCards(recommendationsData, (card) => ({ ...card, exitAnimation: false }));
    default:
      return state;
  }
};
