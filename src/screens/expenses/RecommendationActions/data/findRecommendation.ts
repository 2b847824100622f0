/*
 * Looks into the store at the moment of the call, outside React, so a later change reaches no
 * caller by itself.
 */
import type { RecommendationId } from '@/contract/records/recommendations';
import { getState } from '@/store/storeRef';

export const findRecommendation = (id: RecommendationId) =>
  getState().transactionsData.recommendationsData.recommendations?.find((one) => one.id === id);
