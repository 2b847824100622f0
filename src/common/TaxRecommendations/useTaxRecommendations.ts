/*
 * Supplies the recommendations to show for one bucket, each with its banner and card texts, and
 * the count of blacklisted ones, which is 0 when absent. The selector picks the records, and the
 * texts are added afterwards, outside the store.
 */
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { oncePer } from '@/services/transactions/memo';
import { getRecommendationsToShowSelector } from '@/services/transactions/recommendations';
import { useSelector } from '@/store/useSelector';
import { bannerTexts, cardTexts } from './texts';
import type { ShownRecommendation } from './types';

/**
 * Builds a new object, so the record in the store stays as it is. This wrapper and the next are
 * made once for the module and shared by all callers of the hook.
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
export const useTaxRecommendations = (bucket: RecommendationRecord['bucket']) => ({
  recommendationsToShow: allWithTexts(
    useSelector((state) => getRecommendationsToShowSelector(state, bucket)),
  ),
  blackListedRecommendationsCount: useSelector(
    ({ transactionsData }) =>
      transactionsData.recommendationsData.blacklisted_recommendations_count ?? 0,
  ),
});
