import type { BucketKey } from './names';
import { isValueOfBucket } from './table';

const BUCKET_OF_LINK_NAME = new Map<string, BucketKey>([
  ['onbFlow', 'onbBucketId'],
  ['preSignup', 'preSignupBucketId'],
  ['plaid', 'connectStatementBucketId'],
  ['postPlaid', 'postPlaidBucketId'],
]);

/**
 * The buckets that an attribution link sets by a text such as "onbFlow-6|plaid-8". Anyone can write
 * a link, so that unknown names and values are left out.
 */
export const readBucketValuesOfLink = (text: string): { key: BucketKey; value: number }[] =>
  text.split('|').flatMap((part) => {
    const [name, digits = ''] = part.split('-');
    const key = BUCKET_OF_LINK_NAME.get(name);
    const value = /^\d+$/.test(digits) ? Number(digits) : undefined;
    return key && isValueOfBucket(key, value) ? [{ key, value }] : [];
  });
