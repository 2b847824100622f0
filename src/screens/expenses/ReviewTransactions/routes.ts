import { BUCKET_ID } from '@/constants/taxProfileVocabulary';
import { route } from '@/kit/navigation/route';

/** What is reviewed; deductions unless it says otherwise. */
type ReviewParams = { classificationStatus?: string } | undefined;

type BucketCompleteParams =
  | {
      /** The bucket that was just finished. */
      current?: string;
      /** The others: those with nothing left to review, and those that still hold work. */
      past?: readonly string[];
      future?: readonly string[];
    }
  | undefined;

export const routes = {
  ReviewTransactionsDeductions: route<ReviewParams>({
    screenView: 'ReviewTransactionsDeductions',
    initialParams: { classificationStatus: BUCKET_ID.DE },
  }),
  ReviewTransactionsNonDeductions: route<ReviewParams>({
    screenView: 'ReviewTransactionsNonDeductions',
    initialParams: { classificationStatus: BUCKET_ID.ND },
  }),
  BucketComplete: route<BucketCompleteParams>({ screenView: 'BucketCompleteScreen' }),
};

export const load = () => import('./screens');
