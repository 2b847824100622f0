/*
 * Declares the income tracker's screens by name, each with the type of its parameters and a
 * screenView name. The components are imported only when load is called, so the names and types
 * can be used without them.
 */
import type { Bucket, SwipeLearnFlow } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { route } from '@/kit/navigation/route';
import type { DepositDetailParams } from './DepositDetail/data/params';

/** What a review does when nothing is left, in the place of its own closing words. */
type ReviewParams = { onDoneReview?: () => void };

/**
 * A key has to be the same in screens.ts, which supplies its component. Where the type includes
 * undefined, the screen must cope with having no parameters.
 */
export const routes = {
  IncomeModuleIntro: route<ReviewParams | undefined>({ screenView: 'Introducingincometrackers' }),
  IncomeTracker: route({ screenView: 'Incometracker' }),
  PossibleIncomeCardsIntro: route<{ flow?: SwipeLearnFlow } | undefined>({
    screenView: 'PossibleIncomeCardsIntro',
  }),
  PossibleIncomeCards: route<(ReviewParams & { bucket?: Bucket }) | undefined>({
    screenView: 'income_review_started',
    isRecorded: true,
  }),
  CongratsReviewIncome: route<ReviewParams | undefined>({ screenView: 'manualincomesuccess' }),
  AddManualIncome: route<{ fromReviewIncome?: boolean } | undefined>({
    screenView: 'Addmanualincome',
  }),
  ReviewAddedIncome: route<{ incomeId?: TransactionId } | undefined>({
    screenView: 'reviewmanualincome',
  }),
  IncomeRemindersList: route<{ notification_id?: string | number } | undefined>({
    screenView: 'IncomeRemindersList',
  }),
  DepositDetail: route<DepositDetailParams | undefined>({ screenView: 'DepositDetail' }),
};

/**
 * Gives a promise; the module is evaluated once, however often this is called.
 */
export const load = () => import('./screens');
