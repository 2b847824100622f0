import { REDUX_STATUS } from '@/constants/loadStatus';
import { isYearSummedUp } from '@/store/slices/transactionsData';
import { useSelector } from '@/store/useSelector';

const ON_ITS_WAY = { isLoading: true };
const UNKNOWN = { answer: '-' };

/** What a field shows instead of its amount as long as the year's deductions have never come. */
export const useMissingAmount = (appYear: number) =>
  useSelector(({ transactionsData }) => {
    if (isYearSummedUp(transactionsData, appYear)) return undefined;
    const hasFailed = transactionsData.itemizedStatus[appYear] === REDUX_STATUS.FAILED;
    return hasFailed ? UNKNOWN : ON_ITS_WAY;
  });
