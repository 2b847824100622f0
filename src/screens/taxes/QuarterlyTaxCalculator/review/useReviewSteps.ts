/*
 * Turns a press of Next into navigation: the first pile that still has expenses decides the
 * screen, and with none left onDone is called. Each of those screens gets a callback that leads
 * back to the review.
 */
import { BUCKET } from '@/constants/classification';
import { CPAQuestionType } from '@/constants/cpa';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { getExpenseStats } from '@/services/transactions/selectors';
import { getState } from '@/store/storeRef';
import { getNextBucket } from './reviewProgress';

/** Opens the pile that is reviewed next, and comes back here once it is empty. */
export const useReviewSteps = (onDone: () => void) => {
  const navigation = useAppNavigation();
  const onDoneReview = () => goTo(navigation, 'QtcFlow', { screen: 'QtcFinishReview' });
  return () => {
    // Read at the press and not at render, so expenses decided in the meantime count, and an
    // emptied pile is not opened again.
    const { transactionsData, appYear } = getState();
    switch (getNextBucket(getExpenseStats(transactionsData.allYearsExpenses[appYear]))) {
      case BUCKET.NORMAL:
        return navigation.navigate('PossibleCards', { onDoneReview });
      case BUCKET.LATER:
        return navigation.navigate('LaterScreen', { onDoneReview });
      case BUCKET.CPA:
        return navigation.navigate('CPAQueries', {
          screen: 'CPAQueries',
          params: { type: CPAQuestionType.TXN_RELATED, onDoneReview },
        });
      default:
        return onDone();
    }
  };
};
