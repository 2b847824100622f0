import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

const DEDUCTION_SUMMARY = 'DeductionSummary';

/** Whether the deduction summary lay below when the caller was first drawn. */
export const useRedirectedFromDeductionSummary = (): boolean => {
  const navigation = useNavigation();
  const [isRedirected] = useState(() =>
    Boolean(navigation.getState()?.routes.some(({ name }) => name === DEDUCTION_SUMMARY)),
  );
  return isRedirected;
};
