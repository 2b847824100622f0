import { useEffect, useRef, useState } from 'react';
import { QTC_SUPPORTED_YEARS } from '@/constants/quarterlyTax';
import { APP_PREV_YEAR } from '@/constants/years';
import { setTaxEngineStaticData } from '@/services/actions/appData';
import { captureSentryException } from '@/services/analytics/sinks';
import { getTaxEngineStaticData } from '@/services/api/taxEngine';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/shell/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { getOpenYear } from './paymentWindows';

const findQtcYear = async (): Promise<number> => {
  const { data } = await getTaxEngineStaticData(QTC_SUPPORTED_YEARS);
  dispatch(setTaxEngineStaticData(data));
  const isPrevFiled = getFiledTaxesAnswerForPrevYear(getState());
  // A year whose return is filed is closed, and its expenses are not there.
  const years = isPrevFiled ? { ...data, [APP_PREV_YEAR]: undefined } : data;
  return getOpenYear(years, new Date()) ?? getState().appYear;
};

/** Decides, each time the calculator opens, for which tax year people pay now. */
export const useQtcYear = () => {
  const qtcYearRef = useRef(getState().appYear);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    findQtcYear()
      .then((year) => {
        qtcYearRef.current = year;
      })
      .catch((error) => captureSentryException(error, 'useQtcFlow'))
      .finally(() => setIsLoading(false));
  }, []);
  return { qtcYearRef, isLoading };
};
