/*
 * Loads the mortgages together with the itemized deductions, which hold the year's interest. The
 * list comes back as the query's reply, while the deductions land in the store, from where
 * `totalInterest` is selected; it therefore follows store changes without a new query.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import { itemizedDeductions } from '@/constants/taxProfileVocabulary';
import { useOnReturn, useQuery } from '@/kit/hooks';
import { getMortgages } from '@/services/api/accounts';
import { fetchItemizedDataIfOutdated } from '@/services/transactions/outdatedItemizedData';
import { getSchACategoryData } from '@/services/transactions/selectors';
import { getItemizedStatus, isYearSummedUp } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const getMortgageDetails = async () => {
  // Both run side by side, and only the reply with the mortgages is kept.
  const [reply] = await Promise.all([getMortgages(), dispatch(fetchItemizedDataIfOutdated())]);
  // Read after the wait, since the load above changes the state.
  const { appYear, transactionsData } = getState();
  const hasFailed = getItemizedStatus(getState()) === REDUX_STATUS.FAILED;
  // Without figures the total would read $0.
  if (hasFailed && !isYearSummedUp(transactionsData, appYear)) throw new Error('No deductions');
  return reply;
};

/** All mortgages and their interest, asked for anew at each visit. */
export const useMortgages = () => {
  const {
    data: mortgages = [],
    error,
    isLoading,
    reLoad,
  } = useQuery({ queryFn: getMortgageDetails });
  // Runs the same query again when the user comes back to the screen.
  useOnReturn(reLoad);
  const totalInterest = useSelector(
    ({ transactionsData, appYear }) =>
      getSchACategoryData(
        transactionsData.itemizedData[appYear],
        itemizedDeductions.MORTGAGE_INTEREST,
      ).amount ?? 0,
  );
  return { mortgages, totalInterest, hasFailed: Boolean(error), isLoading, reLoad };
};
