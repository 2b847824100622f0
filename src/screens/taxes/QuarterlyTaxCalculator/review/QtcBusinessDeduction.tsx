/*
 * Puts the shared business deduction screen into the QTC flow; on continuing, handleNext gets this
 * screen's name and the navigation, and takes it from there.
 */
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { CommonBusinessDeduction } from '@/shared/ExpenseSummary';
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
