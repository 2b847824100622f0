/*
 * Reports a saved expense to analytics. Two of the sources first log a click event of their own,
 * then an info event with the source follows in each case.
 */
import { MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import type { ManualExpenseParams } from './sources';

const { MEDICAL_FLOW, RECOMMENDATION_FLOW } = MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE;
const type = CLICK_EVENT_TYPE.PRIMARY;

export const logSavedExpense = (params: ManualExpenseParams) => {
  const { source, defaultMerchant, defaultCategory } = params;
  if (source === MEDICAL_FLOW)
    logClickEvent({ short_desc: 'MedicalPaidInCash', text: 'Save', type });
  // A merchant takes precedence over the category: "Gym" gives "Gym_recurring_expenses", while the
  // category "Rent" without a merchant gives "Rent_missing_category".
  if (source === RECOMMENDATION_FLOW)
    logClickEvent({
      short_desc: defaultMerchant
        ? `${defaultMerchant}_recurring_expenses`
        : `${defaultCategory}_missing_category`,
      type,
      text: 'Submit',
      screen: 'add_expense',
    });
  logInfoEvent({ short_desc: 'ManualExpenseAddedSuccessfully', extraParams: { source } });
};
