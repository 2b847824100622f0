/*
 * Maps each route name to its component. Both review routes share one, which tells them apart by
 * classificationStatus.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { BucketComplete } from './BucketComplete';
import { ReviewTransactions } from './ReviewTransactions';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  ReviewTransactionsDeductions: ReviewTransactions,
  ReviewTransactionsNonDeductions: ReviewTransactions,
  BucketComplete,
};
