import type { CpaQuery } from '@/contract/records/cpa';
import { getCpaCenterQueries } from '@/services/actions/cpaQuestions';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const keepQuestions = (year: number, questions: CpaQuery[]) =>
  dispatch(getCpaCenterQueries(year, questions));

/** What the screens of the CPA centre share. */
export const useCpaCenter = () => {
  /** Without fields when no call is known. */
  const cpaCallData = useSelector(({ cpaCenter }) => cpaCenter.cpaCallData);
  return { cpaCallData, getCpaCenterQueries: keepQuestions };
};
