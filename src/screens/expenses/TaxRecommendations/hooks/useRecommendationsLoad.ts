import { useCallback, useEffect, useState } from 'react';
import {
  fetchRecommendations,
  haveRecommendationsArrived,
} from '@/services/transactions/recommendations';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/** A link may open the screen before the list has come, or after it failed to. */
export const useRecommendationsLoad = () => {
  const hasArrived = useSelector(haveRecommendationsArrived);
  const appYear = useSelector((state) => state.appYear);
  const [hasFailed, setHasFailed] = useState(false);
  const load = useCallback(async () => {
    setHasFailed(false);
    setHasFailed(!(await dispatch(fetchRecommendations())));
  }, []);
  useEffect(() => {
    if (!hasArrived) void load();
  }, [hasArrived, appYear, load]);
  return { hasArrived, hasFailed, load };
};
