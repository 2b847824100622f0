import { useEffect, useMemo, useState } from 'react';
import { getHistoricalTxnsStatus } from '@/services/api/users';
import { fetchTransactions } from '@/services/transactions/loads';
import { dispatch } from '@/store/storeRef';
import { REANALYSING_EXPENSE_STATUS as STATUS } from '@/taxProfile/editorTexts';

const ASK_EVERY_MS = 2000;
const SUCCESS_SHOWS_MS = 5000;

/** Asks until the backend has analysed the expenses; gives how to stop. */
const awaitAnalysis = (onDone: () => void) => {
  let isOver = false;
  const ask = async () => {
    const reply = await getHistoricalTxnsStatus({ get_all_acc_data: true }).catch(() => undefined);
    // Several requests may be under way when the first one tells that it is done.
    if (isOver || reply?.status !== 200) return;
    isOver = true;
    onDone();
  };
  const ticker = setInterval(ask, ASK_EVERY_MS);
  return () => {
    isOver = true;
    clearInterval(ticker);
  };
};

/** Follows the analysis of the expenses that a saved answer has set off. */
export const useTaxProfile = () => {
  const [reanalysingExpenseStatus, setStatus] = useState(STATUS.IDLE);

  useEffect(() => {
    if (reanalysingExpenseStatus === STATUS.IN_PROGRESS)
      return awaitAnalysis(() => {
        dispatch(fetchTransactions());
        setStatus(STATUS.SUCCESS);
      });
    if (reanalysingExpenseStatus === STATUS.SUCCESS) {
      const timer = setTimeout(() => setStatus(STATUS.IDLE), SUCCESS_SHOWS_MS);
      return () => clearTimeout(timer);
    }
    return undefined;
  }, [reanalysingExpenseStatus]);

  return useMemo(
    () => ({
      reanalysingExpenseStatus,
      setShouldFetchReanalysingExpenseStatus: (shouldFetch: boolean) =>
        setStatus(shouldFetch ? STATUS.IN_PROGRESS : STATUS.IDLE),
    }),
    [reanalysingExpenseStatus],
  );
};
