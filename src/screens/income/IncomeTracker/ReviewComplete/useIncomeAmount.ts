/*
 * Loads the totals of the selected year and turns the reply and the state of the store into one
 * amount with its loading flags. The screen can show the amount once isReady holds, and reLoad
 * asks again after a failure.
 */
import { BREAKDOWN_CLASSIFICATION_STATUS } from '@/constants/classification';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { useQuery } from '@/kit/hooks';
import { fetchTxnsTotalSummary } from '@/services/transactions/loads';
import { allChangesAnswered } from '@/services/transactions/saveTurns';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/** The year's accepted income, the latest decision included. */
export const useIncomeAmount = () => {
  const appYear = useSelector((state) => state.appYear);
  const { data, status } = useSelector((state) => state.txnsTotalSummary);
  const { isLoading, error, reLoad } = useQuery(
    {
      queryFn: async () => {
        // Totals asked for before the last decision is saved could leave it out.
        await allChangesAnswered();
        const reply = await dispatch(fetchTxnsTotalSummary(appYear));
        // An empty reply has to become an error, or the query would count as done.
        if (!reply) throw new Error('The totals did not come');
        return reply;
      },
    },
    [appYear],
  );
  const hasFailed = !isLoading && (error !== undefined || status === REDUX_STATUS.FAILED);
  return {
    amount: Math.abs(data[0]?.breakdown?.[BREAKDOWN_CLASSIFICATION_STATUS.INCOME]?.total ?? 0),
    hasFailed,
    // Another request for the totals may have followed.
    isReady: !isLoading && !hasFailed && status !== REDUX_STATUS.PENDING,
    reLoad,
  };
};
