/*
 * Supplies components with the recommendations of one bucket, each extended by its banner and card
 * texts, and with the number of blacklisted ones. The store's records are filtered first and given
 * their texts afterwards.
 */
import { useMemo } from 'react';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { oncePer } from '@/services/transactions/memo';
import {
  getRecommendationsToShow,
  getRecommendationsToShowSelector,
} from '@/services/transactions/recommendations';
import { useSelector } from '@/store/useSelector';
import { bannerTexts, cardTexts } from './texts';
import type { ShownRecommendation } from './types';

/**
 * Copies the record and leaves the stored one untouched. The wrapper sits at module level, so all
 * users of the hook share it.
 */
const withTexts = oncePer(
  (recommendation: RecommendationRecord): ShownRecommendation => ({
    ...recommendation,
    BANNER: bannerTexts(recommendation),
    CARD: cardTexts(recommendation),
  }),
);

const allWithTexts = oncePer((recommendations: RecommendationRecord[]) =>
  recommendations.map(withTexts),
);

/** The recommendations of a pile that are to be shown, with their texts. */
export const useTaxRecommendations = (
  bucket: RecommendationRecord['bucket'],
  /** Only what concerns these, however many there are. */
  expenseCategories?: readonly string[],
) => {
  const recommendationsData = useSelector(
    ({ transactionsData }) => transactionsData.recommendationsData,
  );
  const shownFirst = useSelector((state) => getRecommendationsToShowSelector(state, bucket));
  // An empty list of categories still counts as a filter; just a missing one selects shownFirst.
  // The list is compared by reference, so an array created during render causes a new filtering
  // each time.
  const shown = useMemo(
    () =>
      expenseCategories
        ? getRecommendationsToShow({ recommendationsData, bucket, expenseCategories })
        : shownFirst,
    [recommendationsData, bucket, expenseCategories, shownFirst],
  );
  // The blacklisted count covers all the data, whatever the bucket or categories, and is 0 when
  // absent.
  return {
    recommendationsToShow: allWithTexts(shown),
    blackListedRecommendationsCount: recommendationsData.blacklisted_recommendations_count ?? 0,
  };
};
