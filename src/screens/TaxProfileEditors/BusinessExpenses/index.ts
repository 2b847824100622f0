/*
 * Gives `plannedEditor` the sentence shown for business expenses.
 */
import { plannedEditor } from '../shared';

export const EditExpenseAndDeductionDetails = plannedEditor(
  'You will describe your business expenses here.',
);
