/*
 * Shows the shared summary of business deductions within the filing flow, with its QTC variant
 * switched off, and turns its continue callback into this step's primary button event.
 */
import { CommonBusinessDeduction } from '@/shared/ExpenseSummary';
import { SCREEN_EVENT } from './data/vocabulary';
import { useFileTaxReturnContext } from './FileTaxReturnContext';
import type { StepProps } from './flow';

export const FileTaxBusinessDeduction = ({ navigation }: StepProps<'FileTaxBusinessDeduction'>) => {
  const { useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxBusinessDeduction');
  return (
    <CommonBusinessDeduction
      navigation={navigation}
      isQtcFlow={false}
      onContinue={() => sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK)}
    />
  );
};
