import { MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE } from '@/constants/classification';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent } from '@/services/analytics/events';

/** Opens the form for an expense of which no bank knows; it leads to the list of the flow. */
export const useAddCashExpense = () => {
  const navigation = useAppNavigation();
  return (button: { text: string; type: string }) => {
    logClickEvent({ short_desc: 'AddMedicalCashExpenses', ...button });
    navigation.push('velmor.ManualExpense.AddManualExpense', {
      source: MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE.MEDICAL_FLOW,
    });
  };
};
