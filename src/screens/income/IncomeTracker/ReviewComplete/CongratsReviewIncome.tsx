import { useIsInTransition } from '@/kit/navigation/useIsInTransition';
import { IncomeReviewComplete } from './IncomeReviewComplete';

/** Closes the review of income that was added by hand. */
export const CongratsReviewIncome = () => (
  <IncomeReviewComplete screen="manualincomesuccess" isInTransition={useIsInTransition()} />
);
