import type {
  RecommendationId,
  RecommendationRecord,
  RecommendationsData,
} from '@/contract/records/recommendations';
import { replaceWhere } from '../changes';

/** NORMAL: to act on now. LATER: set aside by the user. */
export const RECOMMENDATION_BUCKETS = { NORMAL: 'NORMAL', LATER: 'LATER' } as const;

const MOST_SHOWN_AT_ONCE = 5;

const illustrationsOf = (entry: RecommendationRecord): string[] =>
  entry.illustration_url
    ? [
        entry.illustration_url,
        entry.illustration_card_url_v2,
        entry.illustration_banner_url_v2,
      ].filter((address): address is string => !!address)
    : [];

const countedOf = (data: RecommendationsData) =>
  (data.recommendations ?? []).slice(0, Math.max(data.count ?? 0, 0));

const shownFirstOf = (data: RecommendationsData) =>
  countedOf(data)
    .filter((entry) => entry.bucket === RECOMMENDATION_BUCKETS.NORMAL && entry.can_show === true)
    .slice(0, MOST_SHOWN_AT_ONCE);

export const illustrationsShownFirst = (data: RecommendationsData) =>
  shownFirstOf(data).flatMap(illustrationsOf);

/** Keeps the entries that count and picks those that are shown first. */
export const receiveRecommendations = (data: RecommendationsData) => ({
  recommendationsData: {
    ...data,
    recommendations: countedOf(data).map((entry) => ({ ...entry, exitAnimation: false })),
  },
  topFiveRecommendations: new Set(shownFirstOf(data).map((entry) => entry.id)),
});

export type Removal = {
  id: RecommendationId;
  exitAnimation?: boolean;
  bucket?: string;
};

/** Sets a recommendation aside for later or hides it; the same data when there is no such entry. */
export const removeRecommendation = (
  data: RecommendationsData,
  { id, exitAnimation = false, bucket }: Removal,
): RecommendationsData => {
  const before = data.recommendations ?? [];
  const recommendations = replaceWhere(
    before,
    (entry) => entry.id === id,
    (entry) =>
      bucket === RECOMMENDATION_BUCKETS.LATER
        ? { ...entry, exitAnimation, bucket }
        : { ...entry, exitAnimation, can_show: false },
  );
  return recommendations === before
    ? data
    : { ...data, recommendations, count: (data.count ?? 0) - 1 };
};
