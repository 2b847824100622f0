/*
 * Wraps the editor in sectionEditor and exports it under the same name.
 */
import { sectionEditor } from '../shared';
import { EditExpenseAndDeductionDetails as Editor } from './EditExpenseAndDeductionDetails';

export const EditExpenseAndDeductionDetails = sectionEditor(Editor);
