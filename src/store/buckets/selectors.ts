/*
 * Reads the bucket part of the store: whether all buckets are set, and a small record of six of
 * them, cached in this module.
 */
import type { RootState } from '@/store/rootState';
import type { ExperimentBucketSet } from '../slices/bucketInfo';
import { BUCKET_NAME_DATA_MAP } from './table';

const flags = Object.values(BUCKET_NAME_DATA_MAP).map(({ isBucketSetName }) => isBucketSetName);

/**
 * Without a record the answer is no, as it is when a single flag is missing.
 */
export const areAllBucketIdsSet = (bucketInfo: ExperimentBucketSet | undefined): boolean =>
  bucketInfo !== undefined && flags.every((flag) => bucketInfo[flag] === true);

const pickBuckets = ({
  gtsBucketId,
  preSignupBucketId,
  connectStatementBucketId,
  postPlaidBucketId,
  plaidDropOffBucketId,
  possibleFlowExperiment,
}: ExperimentBucketSet) => ({
  gtsBucketId,
  preSignupBucketId,
  connectStatementBucketId,
  postPlaidBucketId,
  plaidDropOffBucketId,
  possibleFlowExperiment,
});

let lastBucketInfo: ExperimentBucketSet | undefined;
let lastPicked: ReturnType<typeof pickBuckets> | undefined;

/** The experiments that sign-in and the onboarding depend on; the same record until one changes. */
export const allBucketIdSelectors = ({ bucketInfo }: Pick<RootState, 'bucketInfo'>) => {
  // Compared by identity: a change to a bucket outside the six also gives a new record, and
  // alternating between two states defeats the cache.
  if (!lastPicked || bucketInfo !== lastBucketInfo) {
    lastBucketInfo = bucketInfo;
    lastPicked = pickBuckets(bucketInfo);
  }
  return lastPicked;
};
