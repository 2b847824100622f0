import { useEffect } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { fetchTaxProfileDetails } from '@/taxProfile/backendActions';

const ASK_AGAIN_MS = 5000;

/** The tax profile decides which year the person works on, so a failed load of it is repeated. */
export const useTaxYear = (isFocused: boolean) => {
  const hasFailed = useSelector((state) => state.taxProfile.status === REDUX_STATUS.FAILED);
  useEffect(() => {
    if (!isFocused || !hasFailed) return;
    const timer = setTimeout(() => dispatch(fetchTaxProfileDetails()), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isFocused, hasFailed]);
};
