import { BREAKDOWN_CLASSIFICATION_STATUS } from '@/constants/classification';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { useSelector } from '@/store/useSelector';

const { INCOME, NOT_INCOME, DEDUCTION, NON_DEDUCTION } = BREAKDOWN_CLASSIFICATION_STATUS;

/** True once the tracker has been opened. */
export const useIsFinancialTrackerSetupDone = () =>
  useSelector(({ userVisitedScreens }) =>
    userVisitedScreens.data.has(VISITED_SCREEN_NAMES_IN_BACKEND.FINANCIAL_TRACKER),
  );

/** Whether the user has decided about a deposit. Totals of deposits are negative. */
export const useIsUserUsingIncomeFeature = () =>
  useSelector(({ txnsTotalSummary }) => {
    const breakdown = txnsTotalSummary.data[0]?.breakdown;
    return [INCOME, NOT_INCOME].some((key) => (breakdown?.[key]?.total ?? 0) < 0);
  });

/** Whether the user has decided about an expense. */
export const useIsUserUsingExpenseFeature = () =>
  useSelector(({ txnsTotalSummary }) => {
    const breakdown = txnsTotalSummary.data[0]?.breakdown;
    return [DEDUCTION, NON_DEDUCTION].some((key) => (breakdown?.[key]?.total ?? 0) > 0);
  });
