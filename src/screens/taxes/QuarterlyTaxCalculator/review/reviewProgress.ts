/*
 * Works out from the counts of undecided expenses which pile comes next, whether one has just been
 * emptied, and what prompt to show. Nothing is kept here; callers pass the counts in.
 */
import type { ImageSourcePropType } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUCKET, type Bucket } from '@/constants/classification';
import type { PossibleBucketStats } from '@/services/transactions/selectors';

/**
 * The first pile with a count above zero wins, so LATER waits for NORMAL, and CPA for both.
 */
const ORDER: readonly Bucket[] = [BUCKET.NORMAL, BUCKET.LATER, BUCKET.CPA];

/** The pile that is reviewed next. */
export const getNextBucket = (stats: PossibleBucketStats): Bucket | undefined =>
  ORDER.find((bucket) => stats[bucket].count > 0);

/**
 * Counts of 2, 1, 0 followed by 0, 1, 0 give true; going from 2 to 1 does not, nor does a pile
 * that was empty before.
 */
export const didExpenseBucketComplete = (
  before: PossibleBucketStats,
  stats: PossibleBucketStats,
): boolean => ORDER.some((bucket) => before[bucket].count > 0 && stats[bucket].count === 0);

type BucketView = { image?: ImageSourcePropType; text: string };

export const getBucketView = (stats: PossibleBucketStats, appYear: number): BucketView => {
  switch (getNextBucket(stats)) {
    case BUCKET.NORMAL:
      return {
        image: assetIndex.reviewExpenses,
        text: `Review your remaining ${appYear} expenses`,
      };
    case BUCKET.LATER:
      return { image: assetIndex.markedLater, text: 'Review expenses marked for later' };
    case BUCKET.CPA:
      return { image: assetIndex.markedCpa, text: 'Review your CPA questions' };
    // Reached when all three piles are empty.
    default:
      return { text: '' };
  }
};
