import { BUCKET_NAMES, type BucketKey, isValueOfBucket } from '@/store/buckets';
import type { BucketValues } from './resolution';

const keys: readonly string[] = Object.values(BUCKET_NAMES);

/**
 * What a build sets in place of the testers' overlay: "default", or pairs such as
 * "preSignupBucketId=13,askAI=1" over the defaults. Nothing when the overlay shall ask.
 */
export const readPresetBuckets = (text: string | undefined): BucketValues | undefined => {
  if (!text) return undefined;
  const pairs = text.split(',').map((pair) => pair.split('='));
  return Object.fromEntries(
    pairs
      .map(([key, value]) => [key.trim(), value?.trim() ? Number(value) : undefined] as const)
      .filter(([key, value]) => keys.includes(key) && isValueOfBucket(key as BucketKey, value)),
  );
};

export const presetBuckets = () => readPresetBuckets(process.env.EXPO_PUBLIC_BUCKETS);
