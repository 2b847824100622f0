import { isMajorMinorVersionGreater } from '@/constants/helpers/versions';
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { Reply } from '@/contract/endpoints';
import { setLastTransactionUpdationTime } from '@/services/actions/bookkeeping';
import { getShouldTransactionsUpdate } from '@/services/api/transactions';
import {
  fetchPossibleTxns,
  fetchTransactions,
  setItemizedObsolete,
} from '@/services/transactions/loads';
import { store } from '@/store';
import { dispatch, getState } from '@/store/storeRef';

type ServerState = Reply<'GET /transaction/last_updated_at/'>;

const isNewer = ({ last_updated_at, taxonomy_version }: ServerState) => {
  const { transactionUpdateTime, categoryTaxonomy } = getState();
  return (
    last_updated_at > transactionUpdateTime.lastUpdatedEpochTime ||
    (taxonomy_version !== undefined &&
      isMajorMinorVersionGreater(taxonomy_version, categoryTaxonomy.version))
  );
};

const { PENDING, SUCCEEDED } = REDUX_STATUS;

/** Whether the load that has just begun brings the transactions. */
const haveTransactionsArrived = () =>
  new Promise<boolean>((resolve) => {
    const unsubscribe = store.subscribe(() => {
      const { status } = getState().transactionsData;
      if (status === PENDING) return;
      unsubscribe();
      resolve(status === SUCCEEDED);
    });
  });

/**
 * Loads the transactions again when the backend has others. Its time is kept only once they are
 * here: after a failure the next return to the app tries again.
 */
export const refreshChangedTransactions = async () => {
  try {
    const { data } = await getShouldTransactionsUpdate();
    if (!isNewer(data)) return;
    dispatch(fetchTransactions());
    const arrival = haveTransactionsArrived();
    dispatch(fetchPossibleTxns());
    if (!(await arrival)) return;
    dispatch(setLastTransactionUpdationTime(data.last_updated_at));
    // Another device has decided something, so this year's deductions are others too.
    dispatch(setItemizedObsolete());
  } catch {
    // The next return asks again.
  }
};
