/*
 * Places the shared business deduction screen inside the quarterly tax flow: continuing calls the
 * flow context's handleNext with this screen's navigation object and its own route name.
 */
import { CommonBusinessDeduction } from '@/common/ExpenseSummary';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import type { QtcScreens } from '../flow/flow';
import { useQtcFlowContext } from '../flow/QtcFlowContext';

export const QtcBusinessDeduction = () => {
  const navigation = useAppNavigation<QtcScreens>();
  const { handleNext } = useQtcFlowContext();
  return (
    <CommonBusinessDeduction
      navigation={navigation}
      isQtcFlow
      onContinue={() => handleNext(navigation, 'QtcBusinessDeduction')}
    />
  );
};
