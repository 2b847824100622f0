/*
 * Wraps the income editor with sectionEditor; the import alias frees the name for the export.
 */
import { sectionEditor } from '../shared';
import { EditIncomeDetails as Editor } from './EditIncomeDetails';

export const EditIncomeDetails = sectionEditor(Editor);
