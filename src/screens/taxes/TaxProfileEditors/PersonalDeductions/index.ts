/*
 * Exports the personal deductions editor wrapped by the shared section editor.
 */
import { sectionEditor } from '../shared';
import { EditPersonalDeductionDetails as Editor } from './EditPersonalDeductionDetails';

export const EditPersonalDeductionDetails = sectionEditor(Editor);
