/*
 * Turns the statistics of undecided expenses into the rows of the review list, and the expenses of
 * a year into a percentage of accepted ones. Empty buckets are dropped, so an empty result means
 * that nothing is left to review. As for the percentage, 3 accepted expenses out of 12 give 25.
 */
import { BUCKET, type Bucket, TXN_STATE } from '@/constants/classification';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { countOf } from '@/constants/helpers/texts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';
import type { PossibleBucketStats } from '@/services/transactions/selectors';

export type ReviewBucketRow = { title: string; bucket: Bucket; subTitle: string; count: number };

/**
 * The order counts beyond the display: useFinishReview opens the first remaining row when the user
 * agrees to review.
 */
const BUCKETS = [
  { title: 'Possible', bucket: BUCKET.NORMAL },
  { title: 'CPA', bucket: BUCKET.CPA },
  { title: 'Later', bucket: BUCKET.LATER },
];

/**
 * Only the NORMAL bucket speaks of money; the other two speak of their count.
 */
const subTitleOf = (bucket: Bucket, { count, amount }: PossibleBucketStats[Bucket]) => {
  if (bucket === BUCKET.NORMAL)
    return `Potential deductions worth ${CurrencyNumberFormatNoDec(amount)}`;
  return `Classify ${countOf(count, 'expense')} marked for ${bucket === BUCKET.CPA ? 'CPA' : 'Later'}`;
};

/** The piles that still hold undecided expenses. */
export const getReviewBucketData = (stats: PossibleBucketStats): ReviewBucketRow[] =>
  BUCKETS.filter(({ bucket }) => stats[bucket].count > 0).map(({ title, bucket }) => ({
    title,
    bucket,
    subTitle: subTitleOf(bucket, stats[bucket]),
    count: stats[bucket].count,
  }));

/** How many of a year's expenses the user has decided, in percent; not a number for an empty year. */
export const getUserAcceptedPct = oncePer(
  (expenses: readonly TransactionRecord[]) =>
    (expenses.filter(({ state }) => state === TXN_STATE.USER_ACCEPTED).length * 100) /
    expenses.length,
);
