/*
 * Creates the personal deductions editor with `plannedEditor` and one sentence.
 */
import { plannedEditor } from '../shared';

export const EditPersonalDeductionDetails = plannedEditor(
  'You will choose your personal deductions here.',
);
