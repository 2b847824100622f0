/*
 * Answers, from the current year's expenses in the store, which buckets still hold work and how
 * far the review has come. Each call reads the store afresh, so results are snapshots and do not
 * update a component by themselves.
 */
import { BUCKET, TXN_STATE } from '@/constants/classification';
import { type LookupTable, lookupTable } from '@/constants/lookupTable';
import { BUCKET_ID, type BucketId } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { getExpensesInReviewState } from '@/services/transactions/selectors';
import { getState } from '@/store/storeRef';

const NAMES: LookupTable<string> = lookupTable({
  [BUCKET_ID.PS]: 'possible',
  [BUCKET_ID.DE]: 'deductions',
  [BUCKET_ID.ND]: 'non-deductions',
});

/**
 * A bucket without an entry in the table yields 'INCORRECT' instead of undefined.
 */
export const getHumanRedableBucketName = (bucket = '') => NAMES[bucket] ?? 'INCORRECT';

const ORDER = [BUCKET_ID.PS, BUCKET_ID.DE, BUCKET_ID.ND];

/**
 * A year without loaded expenses counts as an empty one.
 */
const yearNow = (): TransactionRecord[] => {
  const { transactionsData, appYear } = getState();
  return transactionsData.allYearsExpenses[appYear] ?? [];
};

/** Possible expenses that the user put aside wait elsewhere. */
const getReadyTxnsCountByClassificationStatus = (
  expenses: TransactionRecord[],
  bucket: BucketId,
) => {
  const ready = getExpensesInReviewState(expenses, TXN_STATE.READY, bucket);
  return bucket === BUCKET_ID.PS
    ? ready.filter((expense) => expense.bucket === BUCKET.NORMAL).length
    : ready.length;
};

/** Which of the other buckets are finished, and which still hold work. */
export const getPastAndNextBuckets = (currentBucket: string) => {
  const pastBuckets: BucketId[] = [];
  const nextBuckets: BucketId[] = [];
  const expenses = yearNow();
  // For DE the others are PS and ND, in that order. A name that is not a key of BUCKET_ID gives
  // two empty lists.
  const others = Object.hasOwn(BUCKET_ID, currentBucket)
    ? ORDER.filter((bucket) => bucket !== currentBucket)
    : [];
  for (const bucket of others) {
    const holdsWork = getReadyTxnsCountByClassificationStatus(expenses, bucket) > 0;
    (holdsWork ? nextBuckets : pastBuckets).push(bucket);
  }
  return { pastBuckets, nextBuckets };
};

/** From 60, when nothing is done, to 100. */
export const calculateCurrentProgress = (): number => {
  const expenses = yearNow();
  // Avoids dividing by zero: a year without expenses counts as complete.
  if (expenses.length === 0) return 100;
  const done = expenses.filter(
    ({ state, bucket }) => state === TXN_STATE.USER_ACCEPTED || bucket !== BUCKET.NORMAL,
  );
  // With 4 of 10 expenses done this is 60 + 160 / 10 = 76.
  return Math.round(60 + (40 * done.length) / expenses.length);
};
