import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStable } from '@/kit/hooks/useStable';
import { useToast } from '@/kit/ToastBar';
import { setCurrentYear } from '@/services/actions/session';
import { yearSwitched } from '@/shared/YearSwitcher';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { findYearOf } from '../data/questionActions';

/** Selects the year of a question that is not of the selected one. */
export const useQuestionYear = () => {
  const { showToast } = useToast();
  const appYear = useSelector((state) => state.appYear);
  const isFocused = useIsFocused();
  const [year, setYear] = useState<number>();

  // Where the link starts the app, a tax profile that comes later selects the year people work on.
  useEffect(() => {
    if (isFocused && year !== undefined && year !== appYear) dispatch(setCurrentYear(year));
  }, [isFocused, year, appYear]);

  return useStable({
    /** Gives whether it is another year. */
    selectYearOf: async (id: number) => {
      const found = await findYearOf(id);
      if (found === undefined || found === getState().appYear) return false;
      dispatch(setCurrentYear(found));
      setYear(found);
      showToast(yearSwitched(found));
      return true;
    },
  });
};
