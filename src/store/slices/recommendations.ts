import type {
  RecommendationId,
  RecommendationRecord,
  RecommendationsData,
} from '@/contract/records/recommendations';
import { captureException, Scope } from '@/platform/crashReporting';
import { preloadImages } from '@/platform/images';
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

/** Keeps the entries that count and picks those that are shown first, with their pictures. */
export const receiveRecommendations = (data: RecommendationsData) => {
  const counted = Math.max(data.count ?? 0, 0);
  const recommendations = (data.recommendations ?? [])
    .slice(0, counted)
    .map((entry) => ({ ...entry, exitAnimation: false }));
  const shownFirst = recommendations
    .filter((entry) => entry.bucket === RECOMMENDATION_BUCKETS.NORMAL && entry.can_show === true)
    .slice(0, MOST_SHOWN_AT_ONCE);
  return {
    recommendationsData: { ...data, recommendations },
    topFiveRecommendations: new Set(shownFirst.map((entry) => entry.id)),
    illustrations: shownFirst.flatMap(illustrationsOf),
  };
};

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

/** A picture that isn't there in time is loaded when it is shown, so nothing waits for these. */
export const preloadIllustrations = (addresses: string[]) => {
  if (addresses.length === 0) return;
  preloadImages(addresses).catch((error) => {
    const scope = new Scope();
    scope.setTag('errorName', 'CatCacheError');
    scope.setLevel('error');
    captureException(error, scope);
  });
};
